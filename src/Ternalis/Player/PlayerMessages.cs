using Brevonet;

namespace Ternalis;

public static class PlayerMessages
{
    /// <summary>A login has brought another progress.</summary>
    public static readonly Message Replaced = new(GameEvent.REGISTER_SUCCEED);

    public static readonly Message DayBegan = new(GameEvent.DAYTICKSRESET);

    /// <summary>The game clock has been set by a server's time.</summary>
    public static readonly Message ClockSet = new(GameEvent.GlobalEventType.SeverTimeSynchronization);
}
