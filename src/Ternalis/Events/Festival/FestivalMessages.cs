using Brevonet;

namespace Ternalis;

public static class FestivalMessages
{
    /// <summary>Sent after an exchange, or with null after a gift for a video.</summary>
    public static readonly Message<ExchangeConfig?> Exchanged = new(GameEvent.EXCHANGE_PROP);

    /// <summary>Sent when the player chooses to use an exchanged prop now.</summary>
    public static readonly Message Used = new(GameEvent.USE_EXCHANGE_PROP);

    /// <summary>Sent when the festival starts or ends.</summary>
    public static readonly Message Changed = new(GameEvent.ACTIVITY_END);
}
