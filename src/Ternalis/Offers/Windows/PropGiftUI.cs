using Brevonet;

namespace Ternalis.UI.MineGameMain;

/// <summary>An offer for one helper. The game shows it on a page of the gift menu instead.</summary>
public sealed class PropGiftUI : DeclinedOfferUI
{
    public PropGiftUI() : base(EUINode.UIPopup) => CloseAnim = EUIAnim.None;

    public override void Dispose()
    {
        HomeMessages.Refresh.Send();
        base.Dispose();
    }
}
