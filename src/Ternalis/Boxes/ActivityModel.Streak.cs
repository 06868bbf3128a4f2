/*
 * Keeps the streak of consecutive wins and gives a random reward at every third one. Setting
 * CurrentContinuousCount stores the streak, resets the reward mark and raises the record;
 * CheckContinuousState then gives a reward if one is due. The mark in LastContinuousRewardCount
 * keeps one count from paying twice.
 */
using Brevonet;

namespace Ternalis;

public sealed partial class ActivityModel
{
    public const int WinsForReward = 3; // consecutive wins

    private const int StreakRow = 2;

    public int MaxContinuousCount => data.maxContinuousCount;
    public int LastContinuousRewardCount { get => data.lastContinuousRewardCount; set => Save(ref data.lastContinuousRewardCount, value); }

    public int CurrentContinuousCount
    {
        get => data.currentContinuousCount;
        // While streaks are closed, any value is stored as 0, which ends the streak. Without the
        // reset of the mark, a new streak reaching 3 would still find 3 marked and get no reward.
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

    /// <summary>
    /// Counts 1, 2, 3 give steps 1, 2, 3, and 4 starts again at 1. Only a count of 0 gives 0, so a
    /// full round shows as 3.
    /// </summary>
    public int ContinuousStepCount => CurrentContinuousCount == 0 ? 0 : (CurrentContinuousCount - 1) % WinsForReward + 1;

    public bool IsActivityMenuOpen => Player.CurLevel >= ConfigMgr.Instance.settingConfig.ActivityOpenLevel;

    public bool IsContinuousOpen => IsActivityMenuOpen && StreakTimes.IsOpenAt(TimeUtil.GetNowDateTime());

    public int ContinuousRewardBoxId { get; private set; } = 1; // of the last streak; an id in ActivityRewardConfig
    public bool hasContinuousRewardBox { get; set; } // its reward hasn't been shown yet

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
        // Marked before the reward is given, so that a check made meanwhile finds this count
        // already paid.
        LastContinuousRewardCount = CurrentContinuousCount;
        AddReward(ContinuousRewardBoxId);
        hasContinuousRewardBox = true;
        MineReportManager.Instance.ContinuousMsg(ContinuousReportType.Reward);
    }
}
