using Brevonet;

namespace Ternalis;

/// <summary>Coins that have been given, but that counters leave out until they land or their window closes.</summary>
public sealed class CoinFlight
{
    private static readonly PerGame<List<CoinFlight>> Open = new(() => []);

    private CoinFlight(int coins) => Left = coins;

    public static int Coins => Open.Value.Sum(static flight => flight.Left);

    public int Left { get; private set; }

    /// <summary>Without the lifetime of a window, <see cref="Land()"/> must be called.</summary>
    public static CoinFlight Await(int coins, CancellationToken window = default)
    {
        var flight = new CoinFlight(coins);
        if (coins > 0)
            Open.Value.Add(flight);
        window.Register(flight.Land);
        PurseMessages.CoinsChanged.Send();
        return flight;
    }

    public static CoinFlight Await(IEnumerable<Reward> rewards, CancellationToken window = default) =>
        Await(rewards.Where(static reward => reward.Prop == PropType.Coin).Sum(static reward => reward.Count), window);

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

    internal static void Forget() => Open.Value.Clear();
}
