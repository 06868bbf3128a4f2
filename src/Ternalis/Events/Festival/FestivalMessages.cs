using Brevonet;

namespace Ternalis;

public static class FestivalMessages
{
    public static readonly Message<ExchangeConfig?> Exchanged = new(GameEvent.EXCHANGE_PROP); // null after a gift for a video
    public static readonly Message VideoWatched = new(GameEvent.EXCHANGE_PROP); // the same message without an exchange
    public static readonly Message Used = new(GameEvent.USE_EXCHANGE_PROP); // an exchanged prop is to be used now
    public static readonly Message Changed = new(GameEvent.ACTIVITY_END); // the festival starts or ends
}
