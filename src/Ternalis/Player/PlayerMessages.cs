using Brevonet;

namespace Ternalis;

public static class PlayerMessages
{
    /// <summary>Sent when a login has loaded other progress.</summary>
    public static readonly Message Replaced = new(GameEvent.REGISTER_SUCCEED);

    public static readonly Message DayBegan = new(GameEvent.DAYTICKSRESET);

    /// <summary>Sent when the server's time has set the game clock.</summary>
    public static readonly Message ClockSet = new(GameEvent.GlobalEventType.SeverTimeSynchronization);
}
