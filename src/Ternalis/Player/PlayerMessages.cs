using Brevonet;

namespace Ternalis;

public static class PlayerMessages
{
    public static readonly Message Replaced = new(GameEvent.REGISTER_SUCCEED); // a login has loaded other progress
    public static readonly Message DayBegan = new(GameEvent.DAYTICKSRESET);
    public static readonly Message ClockSet = new(GameEvent.GlobalEventType.SeverTimeSynchronization); // by the server's time
}
