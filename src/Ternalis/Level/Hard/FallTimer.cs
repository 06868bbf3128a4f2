namespace Ternalis;

/// <summary>Counts down to the next toy that falls into the slot row. The countdown continues if another toy is chosen in the meantime.</summary>
/// <param name="interval">Seconds per toy.</param>
public sealed class FallTimer(int interval)
{
    public int Interval => interval;

    public int Count { get; private set; }

    /// <summary>Call once a second.</summary>
    /// <returns>Seconds left. At 0 the toy falls, and the countdown restarts.</returns>
    public int Tick()
    {
        var left = interval - Count;
        Count = left <= 0 ? 0 : Count + 1;
        return Math.Max(0, left);
    }
}
