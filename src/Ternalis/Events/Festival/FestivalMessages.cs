using Brevonet;

namespace Ternalis;

public static class FestivalMessages
{
    /// <summary>Something has been exchanged; nothing after a video.</summary>
    public static readonly Message<ExchangeConfig?> Exchanged = new(GameEvent.EXCHANGE_PROP);

    /// <summary>The player goes to use what he has exchanged.</summary>
    public static readonly Message Used = new(GameEvent.USE_EXCHANGE_PROP);

    public static readonly Message Ended = new(GameEvent.ACTIVITY_END);
}
