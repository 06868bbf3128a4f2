using Brevonet;

namespace Ternalis;

/// <summary>The win streak. Every third consecutive win gives a reward.</summary>
public sealed partial class ActivityModel
{
    public const int WinsForReward = 3;

    private const int StreakRow = 2;

    public int MaxContinuousCount => data.maxContinuousCount;
    public int LastContinuousRewardCount { get => data.lastContinuousRewardCount; set => Save(ref data.lastContinuousRewardCount, value); }

    public int CurrentContinuousCount
    {
        get => data.currentContinuousCount;
        set
        {
            Save(ref data.currentContinuousCount, IsContinuousOpen ? value : 0);
            // A new streak starts again with the first reward.
            if (data.currentContinuousCount == 0)
                data.lastContinuousRewardCount = 0;
            if (data.currentContinuousCount <= data.maxContinuousCount)
                return;
            data.maxContinuousCount = data.currentContinuousCount;
            MineReportManager.Instance.ContinuousMsg(ContinuousReportType.MaxCount, data.maxContinuousCount);
        }
    }

    /// <summary>Progress to the next reward: 1 to 3, or 0 without a win.</summary>
    public int ContinuousStepCount => CurrentContinuousCount == 0 ? 0 : (CurrentContinuousCount - 1) % WinsForReward + 1;

    public bool IsActivityMenuOpen => Player.CurLevel >= ConfigMgr.Instance.settingConfig.ActivityOpenLevel;

    public bool IsContinuousOpen => IsActivityMenuOpen && StreakTimes.IsOpenAt(TimeUtil.GetNowDateTime());

    /// <summary>Reward of the last streak, an id in <see cref="ActivityRewardConfig"/>.</summary>
    public int ContinuousRewardBoxId { get; private set; } = 1;

    /// <summary>True if a streak's reward hasn't been shown yet.</summary>
    public bool hasContinuousRewardBox { get; set; }

    private static ActivityTimeConfig StreakTimes => ConfigMgr.Instance.dicActivityTime[StreakRow];

    public bool CanGetContinuousReward() =>
        IsContinuousOpen && CurrentContinuousCount > 0 && CurrentContinuousCount % WinsForReward == 0 && LastContinuousRewardCount != CurrentContinuousCount;

    public void CheckContinuousState()
    {
        if (CanGetContinuousReward())
            GrantContinuousReward();
    }

    public void GrantContinuousReward()
    {
        ContinuousRewardBoxId = RandomHelper.Random<int>(StreakTimes.ActivityReward);
        LastContinuousRewardCount = CurrentContinuousCount;
        AddReward(ContinuousRewardBoxId);
        hasContinuousRewardBox = true;
        MineReportManager.Instance.ContinuousMsg(ContinuousReportType.Reward);
    }
}
