using Brevonet;

namespace Ternalis;

public static class PurseMessages
{
    public static readonly Message CoinsChanged = new(GameEvent.COIN_CHANGED);
    public static readonly Message LivesAdded = new(GameEvent.HP_ADD);

    /// <summary>A life was taken, or lives are endless for a while.</summary>
    public static readonly Message LivesChanged = new(GameEvent.HP_REDUCE);
}
