using Brevonet;

namespace Ternalis;

public static class OfferMessages
{
    public static readonly Message TimersChanged = new(GameEvent.RefreshTimeGift); // limited offers may have to start or end
}
