using Brevonet;

namespace Ternalis.UI.MineGameMain;

// The game shows such an offer on a page of the gift menu instead.
public sealed class PropGiftUI : DeclinedOfferUI
{
    public PropGiftUI() : base(EUINode.UIPopup) => CloseAnim = EUIAnim.None;

    public override void Dispose()
    {
        HomeMessages.Refresh.Send();
        base.Dispose();
    }
}
