using Brevonet;

namespace Ternalis;

/// <summary>
/// Coins that the player owns already but has yet to see. Counters leave them out until they land, or until the window that shows them has closed:
/// a flight that never begins leaves no counter wrong.
/// </summary>
public sealed class CoinFlight
{
    private static readonly PerGame<List<CoinFlight>> Open = new(() => []);

    private CoinFlight(int coins) => Left = coins;

    /// <summary>What counters leave out.</summary>
    public static int Coins => Open.Value.Sum(static flight => flight.Left);

    public int Left { get; private set; }

    /// <param name="window">The <see cref="UIPart.Lifetime"/> of the window that shows them. Without one they have to <see cref="Land()"/>.</param>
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

    /// <summary>All that are left count from now on.</summary>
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

    /// <summary>The coins belonged to another record.</summary>
    internal static void Forget() => Open.Value.Clear();
}
