using Brevonet;
using Diorama.Ui;
using Ternalis.UI.MainMenu;

namespace Ternalis.UI.MineGameMain;

/// <summary>Offers helpers before a repeated attempt, when the board is already filled.</summary>
public sealed class FreeMagnetUI : HoldingUI
{
    private StartProps _props = null!;
    private bool _isFree; // as the text says, even if a life is regained while the window is open

    public FreeMagnetUI() => (UINode, AwaitsRest) = (EUINode.UIPopup, true);

    public override string UIPath => "MineGameMain/GameReadyUI";

    public override void OnInitialized()
    {
        sceneObject.State("Kind")!.Page = "again";
        UILangText.Of(Get("Title")).Show("Restart.Title");
        _isFree = Player.IsInfinite_HP_Value || Player.HpValue == 0;
        var text = Texts.Get(Price()).Replace("XX", $"{Player.HpValue}");
        // The second line offers helpers.
        Get<Label>("title").Text = Unlocking.HasStartProps ? text : text.Split('\n')[0];
        _props = new StartProps(this, Buy);
        Get<Button>("GameReadyCloseBtn").AddClick(OnHomeClick);
        Get<Button>("StartGame").AddClick(OnStartClick);
    }

    // Does nothing: the player has to use one of the two buttons.
    public override void CloseSelf() { }

    private string Price() => Player.IsInfinite_HP_Value ? "Restart.Text" : _isFree ? "Restart.Free" : "Restart.Lives";

    private void OnStartClick()
    {
        if (!_isFree)
            GameControl.I.PayForRun();
        PropMessages.ExplainNew.Send();
        ResumeAndClose();
        if (Player.USE_CLOCK)
            PropMessages.UseClock.Send(new PropWish(IsFree: false));
    }

    private void ResumeAndClose()
    {
        // Keep the board covered until a chosen lightning has struck.
        var strikes = GameControl.I.IsUseGameStarThunder && Player.GetPropCount(PropType.Thunder) > 0;
        (strikes ? LevelMessages.CoverBoard : LevelMessages.UncoverBoard).Send();
        CloseAction?.Invoke();
        Windows.Close<FreeMagnetUI>();
        LevelMessages.RunClock.Send(true);
        LevelMessages.PlayOn.Send();
    }

    private void OnHomeClick()
    {
        // A break may follow, and the window is visible again after it. A tap to skip the break would press "Start" and use a stopwatch.
        sceneObject.Touchable = false;
        GameControl.I.GoBackHomeUI(true);
        MoudleManager.Instance.CallEvent(NOTFICTION.Level_Fail_Home);
    }

    // Opens the shop window for the helper and hides this one. A bought helper is selected automatically.
    private void Buy(StartProp prop)
    {
        SetVisible(false);
        BuyPropUI.Open(prop.Prop, inLevel: true, left: () =>
        {
            if (IsDisposed)
                return;
            prop.IsChosen |= prop.Count > 0;
            _props.Refresh();
            SetVisible(true);
        });
    }
}
