namespace Ternalis;

/// <summary>Takes a prop from the player's stock when it is used.</summary>
internal static class PropUse
{
    /// <param name="isFree">True takes nothing from the stock.</param>
    /// <returns>False if the player has none.</returns>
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
