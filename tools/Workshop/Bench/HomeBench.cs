using System.Diagnostics;
using System.Globalization;
using Brevonet;
using Diorama;
using Diorama.Tools;
using Ternalis;
using Ternalis.UI.MineGameMain;

namespace Workshop.Bench;

/// <summary>How long a player who comes back waits for his home screen. Each start is a process of its own, in a window where there is a screen.</summary>
internal static class HomeBench
{
    public const string Argument = "--home";

    private const int Starts = 5;

    public static void Run(bool draw)
    {
        var folder = Directory.CreateTempSubdirectory().FullName;
        StartBench.RunChild(Argument, folder, "prepare");
        var times = Enumerable.Range(0, Starts).Select(_ => StartBench.RunChild(Argument, folder, draw ? "draw" : "")).ToList();
        BenchCommand.Print("home_ms", BenchCommand.Percentile(times, 0.5));
        Directory.Delete(folder, recursive: true);
    }

    public static void RunInside(string folder, string way)
    {
        var host = way == "draw" ? HostKind.Desktop : HostKind.Headless;
        using var session = App.Start(new AppOptions { Name = "Ternalis", Host = host, DataFolder = folder }, MineGameMain.Boot);
        if (way == "prepare")
            Prepare();
        else
            AdvanceUntil(IsUsable);
        Console.WriteLine((DateTime.Now - Process.GetCurrentProcess().StartTime).TotalMilliseconds.ToString(CultureInfo.InvariantCulture));
    }

    private static UIModule? Windows => GameFrameEntry.HaveModule<UIModule>();

    private static bool IsUsable() =>
        Windows?.GetUI<MainMenuUI>() is { IsClosing: false } home && home.Await().IsCompleted && Pilot.WhyNotTappable(home.Get("BtnStart")) is null;

    /// <summary>A player who has won the first level.</summary>
    private static void Prepare()
    {
        AdvanceUntil(() => MineGameMain.EnterGame);
        Models.Get<GameModel>().CurLevel = 2;
        AutoSave.SaveAll();
    }

    /// <summary>At the pace of a window, which waits between frames.</summary>
    private static void AdvanceUntil(Func<bool> done)
    {
        var watch = Stopwatch.StartNew();
        for (var frame = 1; !done(); frame++)
        {
            App.Step();
            Thread.Sleep(TimeSpan.FromSeconds(Math.Max(0, frame / 60.0 - watch.Elapsed.TotalSeconds)));
        }
    }
}
