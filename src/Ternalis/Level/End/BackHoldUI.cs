using Ternalis.UI.MineGameMain;

namespace Ternalis.UI.MainMenu;

/// <summary>The slot row is full. For coins, the last toys return to the board.</summary>
public sealed class BackHoldUI : RescueUI
{
    protected override int Price => Settings.BackReviveCoin;

    protected override void GoOn() => ReviveWithBack();

    protected override void GiveUp() => LoseUI.Open(ReviveWithBack, Price);

    protected override void Reopen() => Popups.Show<BackHoldUI>();

    // Buys an undo, which the play screen uses immediately.
    private static void ReviveWithBack()
    {
        if (!Player.CoinChange(false, Settings.BackReviveCoin))
            return;
        new Reward(PropType.BACK, 1).Give();
        LevelMessages.UndoBought.Send();
        CustomReportManager.Instance.ReportGameRevive("clean");
    }
}
