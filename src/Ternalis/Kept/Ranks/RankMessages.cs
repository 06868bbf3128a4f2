using Brevonet;

namespace Ternalis;

public static class RankMessages
{
    public static readonly Message Arrived = new(GameEvent.GETRANKLISTDATA);
    public static readonly Message RowsEnd = new(GameEvent.REFRESHRANKUI); // before the rows are replaced or closed
}
