using Ternalis.UI.MineGameMain;

namespace Ternalis;

public sealed partial class GameControl
{
    public void ShowContinuousRewardUI()
    {
        if (!Activities.hasContinuousRewardBox)
            return;
        Activities.hasContinuousRewardBox = false;
        MineReportManager.Instance.ContinuousMsg(ContinuousReportType.ShowUI);
        CommonRewardUI.OpenInTurn(Activities.GetRewardConfig(Activities.ContinuousRewardBoxId).ActivityReward, isForStreak: true);
    }
}
