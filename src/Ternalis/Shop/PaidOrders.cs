namespace Ternalis;

/// <summary>Purchases whose contents have been given. They are saved in the same file as the contents, so that a crash can't give them twice.</summary>
public static class PaidOrders
{
    // Number of orders kept. Only unconfirmed orders can be repeated, and there are few of them.
    private const int Kept = 20;

    /// <summary>Returns the purchases that are missing in newer data from another device.</summary>
    public static List<string> FindMissing(List<string> here, List<string> newer)
    {
        if (newer.Count < Kept)
            return [.. here.Except(newer)];
        // A full list no longer contains the older orders, although their contents have been given.
        var lastCommon = here.FindLastIndex(newer.Contains);
        return lastCommon < 0 ? [] : here[(lastCommon + 1)..];
    }

    /// <returns>False if the contents have already been given.</returns>
    public static bool Add(List<string> orders, string order)
    {
        // Things without an order always count as new.
        if (order.Length == 0)
            return true;
        if (orders.Contains(order))
            return false;
        orders.Add(order);
        orders.RemoveRange(0, Math.Max(0, orders.Count - Kept));
        return true;
    }
}
