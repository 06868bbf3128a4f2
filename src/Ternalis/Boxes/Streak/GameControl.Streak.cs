/*
 * Carries the win-streak reward from the win window to home. HoldStreakCoins starts a waiting coin
 * flight at the win; ShowContinuousRewardUI later lands it and opens the reward windows. Both do
 * nothing unless hasContinuousRewardBox is set.
 */
using Ternalis.UI.MineGameMain;
using static Brevonet.BaseConfig;

namespace Ternalis;

public sealed partial class GameControl
{
    private CoinFlight? _streakCoins;

    private static List<ListArrayInt> StreakReward => Activities.GetRewardConfig(Activities.ContinuousRewardBoxId).ActivityReward;

    // The win has already paid the reward, but only home shows it.
    internal void HoldStreakCoins(CancellationToken winWindow)
    {
        if (Activities.hasContinuousRewardBox)
            _streakCoins = CoinFlight.Await(Reward.All(StreakReward), winWindow);
    }

    public void ShowContinuousRewardUI()
    {
        if (!Activities.hasContinuousRewardBox)
            return;
        // Cleared before the windows open, so a further call doesn't show the same reward again.
        Activities.hasContinuousRewardBox = false;
        _streakCoins?.Land(); // home's own flight replaces it
        MineReportManager.Instance.ContinuousMsg(ContinuousReportType.ShowUI);
        CommonRewardUI.OpenInTurn(StreakReward, isForStreak: true);
    }
}
