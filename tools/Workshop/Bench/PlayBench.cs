using Diorama;
using Ternalis;
using Workshop.Play;

namespace Workshop.Bench;

/// <summary>The processor time and the memory that frames of a full board take beside drawing, while somebody plays.</summary>
internal static class PlayBench
{
    private const int Objects = 200;

    /// <summary>One of the fullest.</summary>
    private const int Level = 100;

    private const int FallTime = 10;
    private const int Frames = 3600;

    /// <summary>From one pick to the next.</summary>
    private const int PickFrames = 45;

    public static void RunInside()
    {
        using (App.Start(new AppOptions { Name = "bench", Host = HostKind.Headless }, MineGameMain.Boot))
        {
            if (!LevelGame.GoTo(Level))
                throw new InvalidOperationException($"Level {Level} does not start.");
            for (var count = GameControl.I.CurIndentLvConfig.stepInfo.Sum(kind => kind[1] * 3); count < Objects; count++)
                ThribleAssetLoad.Instance!.CreateModelsAtPos(Rng.Game.Pick([.. GameControl.I.CleanModelDic.Keys]));
            App.Advance(FallTime);
            Measure();
        }
        Environment.Exit(0);
    }

    /// <summary>The median of the bytes leaves out the picks, whose flights and merges need some.</summary>
    private static void Measure()
    {
        var hand = new CarefulHand();
        var (times, bytes) = (new List<double>(), new List<double>());
        for (var frame = 0; frame < Frames && GameControl.I.GameState == GameState.Gaming; frame++)
        {
            if (frame % PickFrames == 0 && hand.Choose(Eyes.See()).Tap is { } sight)
                Models.Get<SlotItemModel>().MoveItemToSlot(sight.Item);
            var (start, allocated) = (Environment.CpuUsage.TotalTime, GC.GetAllocatedBytesForCurrentThread());
            App.Step();
            times.Add((Environment.CpuUsage.TotalTime - start).TotalMilliseconds);
            bytes.Add(GC.GetAllocatedBytesForCurrentThread() - allocated);
        }
        ReleaseGame.Tell("frame_ms_median", BenchCommand.Percentile(times, 0.5));
        ReleaseGame.Tell("frame_ms_p99", BenchCommand.Percentile(times, 0.99));
        ReleaseGame.Tell("frame_alloc_bytes", BenchCommand.Percentile(bytes, 0.5));
        ReleaseGame.Tell("game_speed", times.Count / 60.0 / (times.Sum() / 1000));
    }
}
