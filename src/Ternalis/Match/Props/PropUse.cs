namespace Ternalis;

/// <summary>Pays for the use of a prop, at the moment when it acts.</summary>
internal static class PropUse
{
    private static GameModel Player => Models.Get<GameModel>();

    /// <param name="isFree">It takes nothing from the stock, and is only announced.</param>
    /// <returns>False when the player has none.</returns>
    public static bool Pay(PropType prop, bool isFree)
    {
        if (!isFree)
            return Player.UseProp((int)prop);
        PropMessages.Changed.Send(new PropChange(Added: false, (int)prop, Player.GetPropCount(prop)));
        return true;
    }
}
