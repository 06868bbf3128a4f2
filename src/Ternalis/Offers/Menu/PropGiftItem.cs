using Diorama.Ui;

namespace Ternalis.UI.MineGameMain;

/// <summary>An offer for one helper. Leaving it without buying may open a smaller offer for a video.</summary>
public sealed class PropGiftItem : GiftMenuItem
{
    protected override OfferFace FaceOf(UiNode offer) => new BundleFace(offer, Terms);

    protected override void Leave()
    {
        base.Leave();
        if (!IsTaken)
            Models.Get<PopGiftModel>().CallEvent(PopMomentType.VideoGift, (int)OfferMoments.PropOf(Terms.Bundle));
    }
}
