/*
 * Presents one reward box, either the level box or the star box, as chosen by the flag passed to
 * Open. The open button closes this popup, claims the box and passes its gifts to CollecBoxUI; the
 * close button claims nothing.
 */
using Brevonet;
using Diorama.Ui;
using Ternalis.UI.MainMenu;

namespace Ternalis.UI.MineGameMain;

public sealed class OpenBoxUI : BaseUI
{
    public OpenBoxUI() => (UINode, OpenAnim) = (EUINode.UIPopup, EUIAnim.ScaleIn);

    private bool IsLevelBox => GetArg<bool>(0);

    public static OpenBoxUI Open(bool isLevelBox) => Show<OpenBoxUI>([isLevelBox]);

    public override void OnInitialized()
    {
        sceneObject.State("Box")!.Page = IsLevelBox ? "level" : "star";
        Get<Button>("OpenBtn").AddClick(OnOpenClick);
        Get<Button>("OpenPanelCloseBtn").AddClick(OnCloseClick);
    }

    // Does nothing if the box isn't full.
    private void OnOpenClick()
    {
        CloseSelf();
        // Read the gifts first, because claiming the box moves on to the next one.
        var gifts = IsLevelBox ? Activities.LevelBox.Gift : Activities.StarBox.Gift;
        // If the claim returns false, no gifts are shown, although this popup has already closed.
        if (IsLevelBox ? Activities.GetLevelBoxReward() : Activities.GetStarReward())
            CollecBoxUI.Open(IsLevelBox, [.. gifts.Select(gift => new PropData { PropId = gift.datas[0], Count = gift.datas[1] })], isPaid: true);
    }

    private void OnCloseClick()
    {
        // Set only for this button, so opening the box closes the popup with the inherited
        // animation.
        CloseAnim = EUIAnim.ScaleOut;
        CloseSelf();
    }
}
