namespace Ternalis.UI;

/// <summary>An offer in a window of its own. Closing it without buying may bring a little of the same for a video.</summary>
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
