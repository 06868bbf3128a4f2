using Diorama.Ui;

namespace Ternalis.UI.MineGameMain;

/// <summary>A helper on a page of the gift menu. Players who leave it without buying may get a little of the same for a video.</summary>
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
