using Brevonet;
using Diorama.Ui;

namespace Ternalis.UI.MainMenu;

/// <summary>Asks whether the player really wants to leave the level.</summary>
public sealed class StayQuitUI : HoldingUI
{
    public StayQuitUI() => UINode = EUINode.UIWindow;

    /// <param name="left">Runs if the player leaves.</param>
    public static void Open(Action left) => ShowInTurn<StayQuitUI>([left]);

    /// <summary>Opens immediately and above all other windows.</summary>
    public static void OpenAbove(Action left) => Show<StayQuitUI>([left]).MoveTo(EUINode.UIPopup);

    public override void OnInitialized()
    {
        Get<Label>("StarCount").Text = $"{GameControl.I.GetWinStarCount()}";
    }

    public override void OpenLater()
    {
        base.OpenLater();
        Get<Button>("BtnClose").AddClick(CloseSelf);
        Get<Button>("BtnContinue").AddClick(CloseSelf);
        Get<Button>("BtnHome").AddClick(OnHomeClick);
    }

    private void OnHomeClick()
    {
        CloseSelf();
        GetArg<Action>(0)?.Invoke();
    }
}
