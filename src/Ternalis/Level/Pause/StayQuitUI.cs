/*
 * Holds the level while the player confirms leaving or restarting. The argument list carries the
 * mode: its first entry is the action to run on confirmation, and a second entry of true means a
 * restart. OnInitialized turns the mode and the state of the attempt into a page and a loss text,
 * and OpenLater connects the buttons.
 */
using Brevonet;
using Diorama.Ui;
using Ternalis.UI.MineGameMain;

namespace Ternalis.UI.MainMenu;

/// <summary>Asks whether the player really wants to leave or restart the level, and names what that costs.</summary>
public sealed class StayQuitUI : HoldingUI
{
    public StayQuitUI() => UINode = EUINode.UIWindow;

    /// <summary>
    /// At zero lives there is none left to take, and GameSettingUI then restarts without this
    /// window unless something was found.
    /// </summary>
    public static bool RestartCostsLife => !Player.IsInfinite_HP_Value && Player.HpValue > 0;

    private bool IsForRestart => args is [_, true];

    public static void Open(Action left) => ShowInTurn<StayQuitUI>([left]);

    public static void OpenForRestart(Action restart) => ShowInTurn<StayQuitUI>([restart, true]);

    // Before the program closes: immediately, and above all other windows.
    public static void OpenAbove(Action left) => Show<StayQuitUI>([left, false]).MoveTo(EUINode.UIPopup);

    public override void OnInitialized()
    {
        sceneObject.State("Kind")!.Page = GameControl.I.GameType == GameType.Ring ? "rings" : IsForRestart ? "restart" : "leave";
        Get<Label>("StarCount").Text = $"{GameControl.I.GetWinStarCount()}";
        UILangText.Of(Get("TxtLoss")).Show(Loss());
        FoundBadges.Show(Get("Coins"), Get("Finds"), Get("Firecrackers"));
    }

    public override void OpenLater()
    {
        base.OpenLater();
        Get<Button>("BtnClose").AddClick(CloseSelf);
        Get<Button>("BtnContinue").AddClick(CloseSelf);
        Get<Button>("BtnHome").AddClick(OnHomeClick);
    }

    private string Loss()
    {
        if (GameControl.I.GameType == GameType.Ring)
            return "Leave.Rings";
        // Only going home ends the win streak.
        var endsStreak = args.Length == 1 && Player.MagicBoxLevel > 0;
        // Leaving a paid attempt with a MagicBoxLevel of 3 gives Leave.Text. Through OpenAbove,
        // whose list has two entries, the same attempt gives Leave.Life.
        return (IsForRestart ? RestartCostsLife : GameControl.I.Run.IsPaid, endsStreak) switch
        {
            (true, true) => "Leave.Text",
            (true, false) => "Leave.Life",
            (false, true) => "Leave.Streak",
            _ => "Leave.Stars",
        };
    }

    private void OnHomeClick()
    {
        // Close first, because the action may open windows of its own.
        CloseSelf();
        GetArg<Action>(0)?.Invoke();
    }
}
