namespace Ternalis;

// The "OldCount" fields hold the numbers last shown, where windows start counting.
public sealed class ActivityData
{
    public int lastContinuousRewardCount;
    public int currentContinuousCount;
    public int maxContinuousCount;

    public int StarBoxID = 1;
    public int StarCount;
    public int StarOldCount;

    public int LevelBoxID = 1;
    public int LevelCount;
    public int LevelOldCount;

    public DateTime CoinCollectCloseTime = TimeUtil.DeviceNow;
    public int CoinCollectCount;
    public int CoinCollectOldCount;
    public int CoinCollectType = 1; // 1 until the first reward has been taken, then 2

    public DateTime ModelCollectCloseTime = TimeUtil.DeviceNow;
    public int ModelCollectCount;
    public int ModelCollectOldCount;
    public int ModelCollectTargetCountIndex;
    public int ModelCollectType = 1; // id in ModelCollectConfig
}
