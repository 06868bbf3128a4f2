using System.Diagnostics;
using Diorama;
using Diorama.Tools;
using Ternalis;
using Workshop.Play;
using Workshop.Tours;

namespace Workshop.Bench;

/// <summary>Measures whole frames of a level, with the mouse on a toy: while all fall into the tray, while one flies to the row, and while they only turn there. Needs a screen.</summary>
internal static class DrawBench
{
    // A third one would complete a group, and nothing would be left to draw.
    private const int Flights = 2;
    private const int FramesOfFall = 60, FramesOfFlight = 20, FramesOfTurns = 60;

    // With software GL, the picture gets finer during these frames.
    private const int FramesToRest = 600;

    // Long frames save time.
    private const double FallTime = 5, FlightTime = 1, LongFrame = 0.05;

    public static void Tall() => Run("tall", 1080, 1920);
    public static void Wide() => Run("wide", 1920, 1080);
    public static void Small() => Run("small", 540, 960);

    private static void Run(string window, int width, int height)
    {
        using (App.Start(new AppOptions { Name = "bench", Seed = 1 }, () => { }))
        {
            Pilot.Resize(width, height);
            DesktopStart.Run();
            SampleGame.UntilPlaying();
            SampleGame.GoHome();
            Player.BackTipBool = true;
            SampleGame.StartLevel();
            DrawMeter.WaitsForGpu = true;
            Tell($"{window}_falling_ms", Measure(FramesOfFall));
            App.Advance(FallTime, LongFrame);
            Tell($"{window}_flying_ms", [.. Enumerable.Range(0, Flights).SelectMany(_ => Fly())]);
            for (var frame = 0; frame < FramesToRest; frame++)
                App.Step();
            Tell($"{window}_turning_ms", Measure(FramesOfTurns));
        }
        Environment.Exit(0);
    }

    private static List<double> Fly()
    {
        Slots.MoveItemToSlot(new Eyes().See().First(static sight => GameControl.I.CleanModelDic.ContainsKey(sight.Kind)).Item);
        var times = Measure(FramesOfFlight);
        App.Advance(FlightTime, LongFrame);
        return times;
    }

    private static List<double> Measure(int frames)
    {
        Pilot.MoveTo(new Eyes().See()[0].Point);
        var times = new List<double>();
        for (var frame = 0; frame < frames; frame++)
        {
            var start = Stopwatch.GetTimestamp();
            App.Step();
            times.Add(Stopwatch.GetElapsedTime(start).TotalMilliseconds);
        }
        return times;
    }

    private static void Tell(string name, List<double> times) => ReleaseGame.Tell(name, BenchCommand.Percentile(times, 0.5));
}
