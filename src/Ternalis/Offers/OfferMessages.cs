using Brevonet;

namespace Ternalis;

public static class OfferMessages
{
    /// <summary>Sent when limited offers may have to start or end.</summary>
    public static readonly Message TimersChanged = new(GameEvent.RefreshTimeGift);
}
