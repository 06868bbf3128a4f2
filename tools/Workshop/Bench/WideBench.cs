using Diorama;
using Diorama.Tools;
using Ternalis;
using Workshop.Play;
using Workshop.Tours;

namespace Workshop.Bench;

/// <summary>Measures drawing a level in a wide window while only a toy in the row moves. Needs a screen.</summary>
internal static class WideBench
{
    private const int Width = 1920, Height = 1080;

    // With software GL, the picture gets finer during these frames.
    private const int FramesToRest = 600;
    private const int Frames = 200;

    public static void RunInside()
    {
        using (App.Start(new AppOptions { Name = "bench" }, () => { }))
        {
            Pilot.Resize(Width, Height);
            DesktopStart.Run();
            SampleGame.UntilPlaying();
            SampleGame.GoHome();
            Player.BackTipBool = true;
            SampleGame.StartLevel();
            Slots.MoveItemToSlot(new Eyes().See().First(static sight => GameControl.I.CleanModelDic.ContainsKey(sight.Kind)).Item);
            for (var frame = 0; frame < FramesToRest; frame++)
                App.Step();
            Measure();
        }
        Environment.Exit(0);
    }

    private static void Measure()
    {
        DrawMeter.WaitsForGpu = true;
        var work = new List<double>();
        for (var frame = 0; frame < Frames; frame++)
        {
            var start = Environment.CpuUsage.TotalTime;
            App.Step();
            work.Add((Environment.CpuUsage.TotalTime - start).TotalMilliseconds);
        }
        ReleaseGame.Tell("draw_wide_cpu_ms_median", BenchCommand.Percentile(work, 0.5));
    }
}
