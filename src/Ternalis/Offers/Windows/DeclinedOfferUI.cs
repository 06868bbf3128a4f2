namespace Ternalis.UI;

/// <summary>Base of offers that may open a smaller offer for a video when closed without buying.</summary>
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
