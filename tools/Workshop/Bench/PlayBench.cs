/*
 * Measures a headless level inside the game's process: first its speed at rest, then its frames
 * during play. RunInside lets the toys fall before each measurement, and adds more toys between
 * the two. The results go to the workbench through ReleaseGame.Tell.
 */
using Diorama;
using Ternalis;
using Workshop.Play;

namespace Workshop.Bench;

internal static class PlayBench
{
    private const int Objects = 200;

    // One of the fullest levels.
    private const int Level = 100;

    private const int FallTime = 8;
    private const int Frames = 3600;

    // Frames between two picks.
    private const int PickFrames = 45;

    public static void RunInside()
    {
        using (App.Start(new AppOptions { Name = "bench", Host = HostKind.Headless }, MineGameMain.Boot))
        {
            if (!LevelGame.GoTo(Level))
                throw new InvalidOperationException($"Level {Level} does not start.");
            App.Advance(FallTime);
            MeasureSpeed();
            // Counts the toys of the level's config, not those on the stage: 150 there means 50
            // more. A level with 200 or more gets none.
            for (var count = GameControl.I.CurIndentLvConfig.Toys.Sum(toy => toy.Groups * LevelRules.GroupSize); count < Objects; count++)
                ThribleAssetLoad.Instance!.CreateModelsAtPos(Rng.Game.Pick([.. GameControl.I.CleanModelDic.Keys]));
            App.Advance(FallTime);
            MeasureFrames();
        }
        // Ends the process here, as ReleaseGame.RunInside would otherwise start the game.
        Environment.Exit(0);
    }

    // Seconds of game time per second of CPU time while the objects lie still.
    private static void MeasureSpeed()
    {
        const int seconds = 60;
        var start = Environment.CpuUsage.TotalTime;
        App.Advance(seconds);
        // 60 seconds of play in 2 seconds of CPU time give 30.
        ReleaseGame.Tell("game_speed", seconds / (Environment.CpuUsage.TotalTime - start).TotalSeconds);
    }

    // The median of the bytes excludes picks, whose animations allocate some memory.
    private static void MeasureFrames()
    {
        var (eyes, hand) = (new Eyes(), new CarefulHand());
        var (times, bytes) = (new List<double>(), new List<double>());
        // Stops early once the level is no longer being played, so there may be fewer than 3600
        // samples.
        for (var frame = 0; frame < Frames && GameControl.I.GameState == GameState.Gaming; frame++)
        {
            // Takes the first of the chosen taps, or none if the list is empty. This happens
            // before the clock is read, so only the effects of a pick on later steps are measured.
            if (frame % PickFrames == 0 && hand.Choose(eyes.See()).Taps is [var sight, ..])
                Slots.MoveItemToSlot(sight.Item);
            var (start, allocated) = (Environment.CpuUsage.TotalTime, GC.GetAllocatedBytesForCurrentThread());
            App.Step();
            times.Add((Environment.CpuUsage.TotalTime - start).TotalMilliseconds);
            // Covers this thread only, while the CPU time above covers the whole process.
            bytes.Add(GC.GetAllocatedBytesForCurrentThread() - allocated);
        }
        ReleaseGame.Tell("frame_ms_median", BenchCommand.Percentile(times, 0.5));
        ReleaseGame.Tell("frame_ms_p99", BenchCommand.Percentile(times, 0.99));
        ReleaseGame.Tell("frame_alloc_bytes", BenchCommand.Percentile(bytes, 0.5));
    }
}
