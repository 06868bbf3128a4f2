using Brevonet;

namespace Ternalis;

public static class OfferMessages
{
    /// <summary>Offers that run for a limited time may be due.</summary>
    public static readonly Message TimersChanged = new(GameEvent.RefreshTimeGift);
}
