using System.Diagnostics;
using System.Globalization;
using Diorama;

namespace Workshop.Bench;

/// <summary>How long the program takes to its first frame. Each start is a process of its own, for only the first one in a process is a cold one.</summary>
internal static class StartBench
{
    public const string Argument = "--first-frame";

    private const int Starts = 5;

    public static void Run()
    {
        var times = Enumerable.Range(0, Starts).Select(_ => RunChild(Argument)).ToList();
        BenchCommand.Print("first_frame_ms", BenchCommand.Percentile(times, 0.5));
    }

    public static void RunInside()
    {
        using var session = App.Start(new AppOptions { Name = "Ternalis", Host = HostKind.Headless }, () => { });
        App.Step();
        var age = DateTime.Now - Process.GetCurrentProcess().StartTime;
        Console.WriteLine(age.TotalMilliseconds.ToString(CultureInfo.InvariantCulture));
    }

    /// <returns>The number that the process prints last.</returns>
    public static double RunChild(params string[] args)
    {
        var start = new ProcessStartInfo(Environment.ProcessPath!, ["bench", .. args]) { RedirectStandardOutput = true };
        using var process = Process.Start(start)!;
        var lines = process.StandardOutput.ReadToEnd().Split('\n', StringSplitOptions.RemoveEmptyEntries);
        return double.Parse(lines[^1], CultureInfo.InvariantCulture);
    }
}
