using System.Numerics;
using Diorama;
using Diorama.Bodies;
using Diorama.Content;
using Diorama.Drawing;
using Diorama.Scenes;
using Diorama.Tools;

namespace Workshop.Bench;

// Needs a screen.
internal static class DrawBench
{
    private const int Toys = 150;
    private const int Frames = 200;

    public static void RunInside()
    {
        using (App.Start(new AppOptions { Name = "bench" }, () => { }))
            Measure();
        Environment.Exit(0);
    }

    private static void Measure()
    {
        new Node("camera") { Position = new Vector3(0, 120, 0), Angles = new Vector3(90, 0, 0) }.Add(new Camera { FieldOfView = 23, Near = 50, Far = 200 });
        new Node("floor").Add(new Figure { Model = Assets.Now<Model>("models/board/floor"), CastsShadow = false });
        new Node("tray").Add(new Figure { Model = Assets.Now<Model>("models/board/tray") });
        foreach (var solid in HeapBench.Pour(Toys))
            solid.Node.Add(new Figure { Model = ((Form.Hull)solid.Forms[0]).Model });

        DrawMeter.WaitsForGpu = true;
        var (times, work) = (new List<double>(), new List<double>());
        for (var frame = 0; frame < Frames; frame++)
        {
            var start = Environment.CpuUsage.TotalTime;
            App.Step();
            times.Add(DrawMeter.Milliseconds);
            work.Add((Environment.CpuUsage.TotalTime - start).TotalMilliseconds);
        }

        ReleaseGame.Tell("draw_ms_median", BenchCommand.Percentile(times, 0.5));
        // With software GL this work is spread over all cores.
        ReleaseGame.Tell("draw_cpu_ms_median", BenchCommand.Percentile(work, 0.5));
        ReleaseGame.Tell("draw_calls", DrawMeter.Calls);
    }
}
