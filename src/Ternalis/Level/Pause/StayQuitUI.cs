using Brevonet;
using Diorama.Ui;

namespace Ternalis.UI.MainMenu;

/// <summary>Asks whether the player really wants to leave or restart the level, and names what that costs.</summary>
public sealed class StayQuitUI : HoldingUI
{
    public StayQuitUI() => UINode = EUINode.UIWindow;

    private bool IsForRestart => args.Length > 1;

    public static void Open(Action left) => ShowInTurn<StayQuitUI>([left]);

    public static void OpenForRestart(Action restart) => ShowInTurn<StayQuitUI>([restart, true]);

    public static void OpenAbove(Action left) => Show<StayQuitUI>([left]).MoveTo(EUINode.UIPopup); // immediately, and above all other windows

    public override void OnInitialized()
    {
        sceneObject.State("Kind")!.Page = GameControl.I.GameType == GameType.Ring ? "rings" : IsForRestart ? "restart" : "leave";
        Get<Label>("StarCount").Text = $"{GameControl.I.GetWinStarCount()}";
        UILangText.Of(Get("TxtLoss")).Show(Loss());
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
        // A restart costs a life, but not the win streak.
        if (IsForRestart)
            return "Leave.Life";
        return (GameControl.I.Run.IsPaid, Player.MagicBoxLevel > 0) switch
        {
            (true, true) => "Leave.Text",
            (true, false) => "Leave.Life",
            (false, true) => "Leave.Streak",
            _ => "Leave.Stars",
        };
    }

    private void OnHomeClick()
    {
        CloseSelf();
        GetArg<Action>(0)?.Invoke();
    }
}
