/*
 * Page that shows its offer with a BundleFace; leaving without buying closes the menu, then
 * announces VideoGift for the bundle's prop.
 */
using Diorama.Ui;

namespace Ternalis.UI.MineGameMain;

public sealed class PropGiftItem : GiftMenuItem
{
    protected override OfferFace FaceOf(UiNode offer) => new BundleFace(offer, Terms);

    protected override void Leave()
    {
        base.Leave();
        // May open a smaller offer for a video.
        if (!IsTaken)
            Models.Get<PopGiftModel>().CallEvent(PopMomentType.VideoGift, (int)OfferMoments.PropOf(Terms.Bundle));
    }
}
