namespace Ternalis;

/// <summary>
/// The orders whose goods are in a record. They are written with the goods, in one file, so that an order which comes again
/// after a crash brings nothing a second time.
/// </summary>
public static class PaidOrders
{
    /// <summary>Only those that the store hasn't been told about can come again.</summary>
    private const int Kept = 20;

    /// <returns>False when the goods are there already.</returns>
    /// <param name="order">Empty for what belongs to no order; that is always new.</param>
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
