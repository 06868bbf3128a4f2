namespace Ternalis;

/// <summary>Counts the seconds until the next object falls into the row by itself. When another object takes its place meanwhile, the count goes on.</summary>
/// <param name="interval">Seconds that each object leaves the player.</param>
public sealed class FallTimer(int interval)
{
    public int Interval => interval;

    public int Count { get; private set; }

    /// <summary>Another second.</summary>
    /// <returns>The seconds that are left. At 0 the object falls, and the count begins anew.</returns>
    public int Tick()
    {
        var left = interval - Count;
        Count = left <= 0 ? 0 : Count + 1;
        return Math.Max(0, left);
    }
}
