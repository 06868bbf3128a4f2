using Brevonet;

namespace Ternalis;

public static class RankMessages
{
    public static readonly Message Arrived = new(GameEvent.GETRANKLISTDATA);

    /// <summary>The rows that are shown are about to be replaced or closed.</summary>
    public static readonly Message RowsEnd = new(GameEvent.REFRESHRANKUI);
}
