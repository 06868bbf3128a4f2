/*
 * Settles a prop's cost before its effect: free use is only announced, paid use draws on the stock
 * and is reported.
 */
namespace Ternalis;

internal static class PropUse
{
    public static bool Pay(PropType prop, bool isFree) // false if the player has none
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
