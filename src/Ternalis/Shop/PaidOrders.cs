namespace Ternalis;

/// <summary>
/// Purchases whose contents have been given. They are saved in the same file as the contents, so that a purchase repeated after a crash isn't given
/// twice.
/// </summary>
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
    /// <param name="order">Empty for anything without an order, which always counts as new.</param>
    public static bool Add(List<string> orders, string order)
    {
        if (order.Length == 0)
            return true;
        if (orders.Contains(order))
            return false;
        orders.Add(order);
        orders.RemoveRange(0, Math.Max(0, orders.Count - Kept));
        return true;
    }
}
