/*
 * Measures the CPU time of steps while toys drop into a walled tray and come to rest. RunInside
 * settles several heaps, pools their step times and reports median and 99th percentile. Settle
 * opens a headless session for each heap, and Pour builds its walls and toys.
 */
using System.Numerics;
using Diorama;
using Diorama.Bodies;
using Diorama.Content;
using Diorama.Scenes;

namespace Workshop.Bench;

internal static class HeapBench
{
    private const int Bodies = 250;
    private const int Heaps = 4;
    private const double Step = 0.02;
    private const double Limit = 15;

    private static readonly Vector3 Tray = new(21, 60, 28);

    public static void RunInside()
    {
        // The times of this heap are discarded, so that one-time costs of the process don't count.
        Settle(0);
        var times = Enumerable.Range(1, Heaps).SelectMany(Settle).ToList();
        ReleaseGame.Tell("step_ms_median", BenchCommand.Percentile(times, 0.5));
        ReleaseGame.Tell("step_ms_p99", BenchCommand.Percentile(times, 0.99));
        // Without this, ReleaseGame.RunInside would go on to start the game.
        Environment.Exit(0);
    }

    private static List<double> Settle(int heap)
    {
        using var session = App.Start(new AppOptions { Name = "bench", Host = HostKind.Headless, Seed = (ulong)heap + 1 }, () => { });
        var solids = Pour();
        var times = new List<double>();
        // Ends when all toys sleep, or after 15 / 0.02 = 750 steps if some keep moving.
        while (times.Count < Limit / Step && solids.Any(solid => !solid.IsAsleep))
        {
            // Counts the CPU time of all threads in the process, not the time spent waiting.
            var before = Environment.CpuUsage.TotalTime;
            App.Step(Step);
            times.Add((Environment.CpuUsage.TotalTime - before).TotalMilliseconds);
        }
        return times;
    }

    private static List<Solid> Pour()
    {
        Physics.Gravity = new Vector3(0, -20, 0);
        Wall(new Vector3(0, -5, 0), new Vector3(50, 10, 50));
        foreach (var side in (int[])[-1, 1])
        {
            // Half the thickness is added, so the inner face lies on the tray's edge: 21 / 2 + 5 =
            // 15.5, minus 5 is 10.5.
            Wall(new Vector3(side * (Tray.X / 2 + 5), Tray.Y / 2, 0), new Vector3(10, Tray.Y, 50));
            Wall(new Vector3(0, Tray.Y / 2, side * (Tray.Z / 2 + 5)), new Vector3(50, Tray.Y, 10));
        }
        var models = Assets.List("models").Select(path => Assets.Now<Model>(path)!).ToList();
        return [.. Enumerable.Range(0, Bodies).Select(i => Toy(i, Rng.Game.Pick(models)))];
    }

    // Layers of seven rows with five toys each.
    private static Solid Toy(int index, Model model)
    {
        // Index 37 is in column 2, layer 1 and row 0, which gives (0, 7, -12).
        var place = new Vector3(index % 5 * 4 - 8, 3 + index / 35 * 4, index / 5 % 7 * 4 - 12);
        var node = new Node("toy") { Position = place, Angles = new Vector3(Turn(), Turn(), Turn()) };
        return node.Add(new Solid { Forms = [new Form.Hull(model)] });

        static float Turn() => Rng.Game.Next(0f, 360f);
    }

    private static void Wall(Vector3 place, Vector3 size) =>
        new Node("wall") { Position = place }.Add(new Solid { Kind = SolidKind.Fixed, Forms = [new Form.Box(size)] });
}
