namespace Ternalis;

/// <summary>Ignores stored times in the future. Otherwise, one evening with a clock a month ahead would block gifts for a month.</summary>
public static class Moments
{
    // Earlier times can't be right, because the game didn't exist yet. An empty battery resets many clocks by years.
    public static readonly DateTimeOffset Earliest = new(2025, 11, 1, 0, 0, 0, TimeSpan.Zero);

    // Clocks of two computers always differ a little.
    private static readonly TimeSpan Tolerance = TimeSpan.FromMinutes(10);

    public static bool IsAhead(DateTime moment, DateTime now) => moment > now + Tolerance;

    public static bool IsAhead(long moment, long now) => moment > now + (long)Tolerance.TotalSeconds; // Unix seconds

    // An end further in the future than the longest time comes from a wrong clock.
    public static bool Runs(DateTime end, DateTime now, TimeSpan longest) => end > now && !IsAhead(end - longest, now);
}
