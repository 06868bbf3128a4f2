namespace Ternalis.UI;

/// <summary>Whoever closes it without buying may get a little of the same for a video.</summary>
public abstract class DeclinedOfferUI(Brevonet.EUINode layer) : OfferUI(layer)
{
    public override void CloseSelf()
    {
        if (IsClosing)
            return;
        base.CloseSelf();
        if (!IsTaken)
            Models.Get<PopGiftModel>().CallEvent(PopMomentType.VideoGift, (int)OfferMoments.PropOf(Terms.Bundle));
    }
}
