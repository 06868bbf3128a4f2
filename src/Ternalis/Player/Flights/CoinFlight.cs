using Brevonet;

namespace Ternalis;

/// <summary>
/// Coins that have been given but not shown yet. Counters leave them out until they land or their window closes, so a missing animation never leaves
/// a counter wrong.
/// </summary>
public sealed class CoinFlight
{
    private static readonly PerGame<List<CoinFlight>> Open = new(() => []);

    private CoinFlight(int coins) => Left = coins;

    /// <summary>Number of coins that counters leave out.</summary>
    public static int Coins => Open.Value.Sum(static flight => flight.Left);

    public int Left { get; private set; }

    /// <param name="window">The <see cref="UIPart.Lifetime"/> of the window that shows them. Without one, <see cref="Land()"/> must be called.</param>
    public static CoinFlight Await(int coins, CancellationToken window = default)
    {
        var flight = new CoinFlight(coins);
        if (coins > 0)
            Open.Value.Add(flight);
        window.Register(flight.Land);
        PurseMessages.CoinsChanged.Send();
        return flight;
    }

    /// <inheritdoc cref="Await(int, CancellationToken)"/>
    public static CoinFlight Await(IEnumerable<Reward> rewards, CancellationToken window = default) =>
        Await(rewards.Where(static reward => reward.Prop == PropType.Coin).Sum(static reward => reward.Count), window);

    /// <summary>Counts all remaining coins now.</summary>
    public void Land() => Land(Left);

    public void Land(int coins)
    {
        if (Left == 0)
            return;
        Left = Math.Max(0, Left - coins);
        if (Left == 0)
            Open.Value.Remove(this);
        PurseMessages.CoinsChanged.Send();
    }

    /// <summary>Called when other player data is loaded.</summary>
    internal static void Forget() => Open.Value.Clear();
}
