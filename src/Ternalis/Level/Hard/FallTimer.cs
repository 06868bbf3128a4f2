namespace Ternalis;

// Counts down to the next toy that falls into the slot row. Choosing another toy in the meantime doesn't restart the countdown.
public sealed class FallTimer(int interval)
{
    public int Interval => interval;

    public int Count { get; private set; }

    public int Tick() // once a second; returns the seconds left
    {
        var left = interval - Count;
        Count = left <= 0 ? 0 : Count + 1;
        return Math.Max(0, left);
    }
}
