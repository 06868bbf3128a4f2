/*
 * Offers more time for coins when the clock has run out, and shows the toys still wanted. RescueUI
 * handles the buttons. ReviveWithTime takes the coins and announces the extra time, whether it is
 * called from here or later from LoseUI.
 */
using System.Numerics;
using Ternalis.UI.MineGameMain;

namespace Ternalis.UI.MainMenu;

public sealed class TimeoutUI : RescueUI
{
    private const float Room = 800;

    private WantedObjects? _wanted;

    protected override int Price => Settings.TimeReviveCoin;

    public override void OnInitialized()
    {
        base.OnInitialized();
        sceneObject.State("Streak")!.Page = GameControl.I.Run.HasEndedStreak ? "over" : "none";
        var row = Get("PnlTarget");
        _wanted = new WantedObjects(row, Get("TargetItem"));
        _wanted.Build();
        // Only a row wider than Room shrinks: a width of 1000 gives 0.8, and 600 stays at 1. It is
        // measured after Build has filled it.
        row.LocalScale = new Vector3(MathF.Min(1, Room / row.Size.X));
        // If the last toys were cleared at this very moment, the level is won and this window closes.
        LevelMessages.CheckWin.Send();
    }

    public override void Dispose()
    {
        // Still null if the window is disposed before OnInitialized has run.
        _wanted?.Clear();
        base.Dispose();
    }

    protected override void GoOn() => ReviveWithTime();

    protected override void GiveUp() => LoseUI.Open(ReviveWithTime, Price);

    protected override void Reopen() => Popups.Show<TimeoutUI>();

    private static void ReviveWithTime()
    {
        if (!Player.CoinChange(false, Settings.TimeReviveCoin))
            return;
        LevelMessages.TimeBought.Send();
        CustomReportManager.Instance.ReportGameRevive("time");
    }
}
