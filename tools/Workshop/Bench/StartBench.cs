using System.Diagnostics;
using Brevonet;
using Diorama;
using Diorama.Motion;
using Diorama.Scenes;
using Diorama.Tools;
using Ternalis;
using Ternalis.UI.MineGameMain;

namespace Workshop.Bench;

/// <summary>Measures start and memory: for a new player until the first level, for a returning one until the home screen and a later level.</summary>
internal static class StartBench
{
    private const int Starts = 7;
    private const double Megabyte = 1024 * 1024;

    // Whether the last frame was drawn and wasn't empty.
    private static bool IsSeen => DrawMeter.Calls > 0;

    private static UIModule? Windows => GameFrameEntry.HaveModule<UIModule>();

    // Other programs can only slow down a start, so the best of several counts.
    public static void Run()
    {
        var folder = Directory.CreateTempSubdirectory("bench-").FullName;
        Print(_ =>
        {
            Directory.Delete(folder, recursive: true);
            return ReleaseGame.Run(nameof(StartBench), folder);
        });
        // Reuses the folder of the last new player.
        Print(_ => ReleaseGame.Run(nameof(StartBench), folder));
        Directory.Delete(folder, recursive: true);
    }

    private static void Print(Func<int, Dictionary<string, double>> start)
    {
        var starts = Enumerable.Range(0, Starts).Select(start).ToList();
        foreach (var name in starts[0].Keys)
            BenchCommand.Print(name, starts.Min(values => values[name]));
    }

    public static void RunInside() => Pilot.Board(() => Routine.Run(Visit).Ended.Watch());

    private static async Task Visit(CancellationToken stop)
    {
        await Wait.Until(() => MineGameMain.EnterGame, stop);
        if (Player.CurLevel == 1)
        {
            // Its toys are on the board from the start.
            await Wait.Until(() => IsSeen && GameControl.I.GameState == GameState.Gaming && Stage.First<Item>() is not null, stop);
            ReleaseGame.Tell("first_level_ms", Age());
            Player.CurLevel = 2;
            App.Quit();
            return;
        }
        await Wait.Until(() => IsSeen && CanTap<MainMenuUI>("BtnStart"), stop);
        ReleaseGame.Tell("home_ms", Age());

        // Otherwise assets that load in the background at home would be measured with the level.
        await Wait.Seconds(2, stop: stop);
        TellMemory("home_mb");
        Player.AddHp();
        await Pilot.Tap(Windows!.GetUI<MainMenuUI>()!.Get("BtnStart"));
        await Wait.Until(() => CanTap<GameReadyUI>("StartGame"), stop);
        await Wait.Seconds(1, stop: stop);
        var watch = Stopwatch.StartNew();
        await Pilot.Tap(Windows.GetUI<GameReadyUI>()!.Get("StartGame"));
        await Wait.Until(() => Stage.First<Item>() is { Body.Velocity.Y: < 0 } && Windows.GetUI<LodingUI>() is null or { IsClosing: true }, stop);
        await Wait.FrameEnd(stop);
        ReleaseGame.Tell("level_ms", watch.Elapsed.TotalMilliseconds);
        await Wait.Seconds(2, stop: stop);
        TellMemory("memory_mb");
        App.Quit();
    }

    // The memory of the whole process, including libraries. With software GL this includes what a graphics card would store.
    private static void TellMemory(string name) => ReleaseGame.Tell(name, Environment.WorkingSet / Megabyte);

    private static bool CanTap<T>(string button) where T : BaseUI, new() =>
        Windows?.GetUI<T>() is { IsClosing: false } window && window.Await().IsCompleted && Pilot.WhyNotTappable(window.Get(button)) is null;

    private static double Age() => (DateTime.Now - Process.GetCurrentProcess().StartTime).TotalMilliseconds;
}
