namespace Ternalis;

/// <summary>Pays for the use of a prop, at the moment when it acts.</summary>
internal static class PropUse
{
    /// <param name="isFree">It takes nothing from the stock.</param>
    /// <returns>False when the player has none.</returns>
    public static bool Pay(PropType prop, bool isFree)
    {
        if (isFree)
        {
            PropMessages.UsedFree.Send(prop);
            return true;
        }
        if (!Player.UseProp((int)prop))
            return false;
        CustomReportManager.Instance.ReporrtItemCost((int)prop);
        return true;
    }
}
