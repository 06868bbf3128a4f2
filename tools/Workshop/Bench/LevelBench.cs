/*
 * Measures the start of a level in child processes and the cost of its frames in this one. Run
 * first collects the children's start times and prints their median, then Measure plays the same
 * level and prints frame times, allocations, speed and memory. RunInside writes one start time to
 * the output, in milliseconds.
 */
using System.Diagnostics;
using System.Globalization;
using Diorama;
using Diorama.Scenes;
using Ternalis;
using Workshop.Play;

namespace Workshop.Bench;

/// <summary>How soon a level's objects fall after its start has been tapped, and what a frame of play costs without drawing.</summary>
internal static class LevelBench
{
    public const string Argument = "--level";

    private const int Starts = 5;

    /// <summary>One of the fullest.</summary>
    private const int Level = 100;

    private const int Frames = 3600;

    /// <summary>Seconds between two picks.</summary>
    private const int PickFrames = 45;

    public static void Run()
    {
        // Each start needs a new process, because only the first level of a process is wanted.
        // ToList finishes them all before Measure begins.
        var times = Enumerable.Range(0, Starts).Select(_ => StartBench.RunChild(Argument)).ToList();
        BenchCommand.Print("level_ms", BenchCommand.Percentile(times, 0.5));
        Measure();
    }

    /// <summary>The first level that this process starts, from a home screen that has been open for a while.</summary>
    public static void RunInside()
    {
        using var session = Begin();
        LevelGame.GoHome(Level);
        App.Advance(1);
        // Lets real time pass for work on other threads; the frames after it can take up the
        // results before the watch starts.
        Thread.Sleep(1000);
        App.Advance(1);
        var watch = Stopwatch.StartNew();
        GameControl.I.StartGame();
        // A negative vertical velocity of any item counts as falling. While there is no container,
        // the condition is false.
        App.AdvanceUntil(() => Stage.Find("container")?.All<Item>().Any(item => item.Body.Velocity.Y < 0) == true);
        Console.WriteLine(watch.Elapsed.TotalMilliseconds.ToString(CultureInfo.InvariantCulture));
    }

    private static void Measure()
    {
        using var session = Begin();
        LevelGame.GoHome(Level);
        GameControl.I.StartGame();
        App.Advance(10);
        var (times, bytes) = (new List<double>(), new List<double>());
        var hand = new CarefulHand();
        var watch = Stopwatch.StartNew();
        for (var frame = 0; frame < Frames; frame++)
        {
            // Picks every 45 frames, 0.75 seconds at 60 frames per second, and skips a turn
            // without a tap. The pick itself stays outside the measured time.
            if (frame % PickFrames == 0 && hand.Choose(Eyes.See()).Tap is { } sight)
                Models.Get<SlotItemModel>().MoveItemToSlot(sight.Item);
            var (start, allocated) = (Stopwatch.GetTimestamp(), GC.GetAllocatedBytesForCurrentThread());
            App.Step();
            times.Add(Stopwatch.GetElapsedTime(start).TotalMilliseconds);
            bytes.Add(GC.GetAllocatedBytesForCurrentThread() - allocated);
        }

        BenchCommand.Print("frame_ms_median", BenchCommand.Percentile(times, 0.5));
        BenchCommand.Print("frame_ms_p99", BenchCommand.Percentile(times, 0.99));
        BenchCommand.Print("frame_alloc_bytes", BenchCommand.Percentile(bytes, 0.5));
        // Seconds of play per real second, picks included: 3600 frames are 60 seconds, so 30 real
        // seconds give 2.
        BenchCommand.Print("game_speed", Frames / 60.0 / watch.Elapsed.TotalSeconds);
        BenchCommand.Print("memory_mb", Process.GetCurrentProcess().WorkingSet64 / 1e6);
    }

    private static IDisposable Begin() =>
        App.Start(new AppOptions { Name = "bench", Host = HostKind.Headless, DataFolder = Directory.CreateTempSubdirectory().FullName }, MineGameMain.Boot);
}
