namespace Ternalis;

/// <summary>
/// The orders whose goods are in a record. They are written with the goods, in one file, so that an order which comes again
/// after a crash brings nothing a second time.
/// </summary>
public static class PaidOrders
{
    /// <summary>How many are kept. Only orders that are not confirmed yet can come again, and those are few.</summary>
    private const int Kept = 20;

    /// <summary>What was bought here and isn't in a newer copy of the record, from another device.</summary>
    public static List<string> FindMissing(List<string> here, List<string> newer)
    {
        if (newer.Count < Kept)
            return [.. here.Except(newer)];
        // A full list has forgotten older orders, whose goods it has.
        var lastCommon = here.FindLastIndex(newer.Contains);
        return lastCommon < 0 ? [] : here[(lastCommon + 1)..];
    }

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
