namespace Ternalis.UI.MineGameMain;

/// <summary>Whoever closes it without buying may get a little of the same for a video.</summary>
public sealed class PropGiftItem : GiftMenuItem
{
    protected override void Leave()
    {
        base.Leave();
        if (!IsTaken)
            Models.Get<PopGiftModel>().CallEvent(PopMomentType.VideoGift, (int)OfferMoments.PropOf(Terms.Bundle));
    }
}
