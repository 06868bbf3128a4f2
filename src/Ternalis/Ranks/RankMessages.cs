using Brevonet;

namespace Ternalis;

public static class RankMessages
{
    public static readonly Message Arrived = new(GameEvent.GETRANKLISTDATA);

    /// <summary>Sent before the rows are replaced or closed.</summary>
    public static readonly Message RowsEnd = new(GameEvent.REFRESHRANKUI);
}
