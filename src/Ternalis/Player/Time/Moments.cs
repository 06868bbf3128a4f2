namespace Ternalis;

/// <summary>
/// Handles stored times that may come from a wrong clock: times in the future are ignored. Otherwise, playing once with a clock a month ahead would
/// block gifts or prolong benefits for a month.
/// </summary>
public static class Moments
{
    /// <summary>Earlier times can't be right, because the game didn't exist yet. An empty battery resets many clocks by years.</summary>
    public static readonly DateTimeOffset Earliest = new(2025, 11, 1, 0, 0, 0, TimeSpan.Zero);

    // Clocks of two computers always differ a little.
    private static readonly TimeSpan Tolerance = TimeSpan.FromMinutes(10);

    public static bool IsAhead(DateTime moment, DateTime now) => moment > now + Tolerance;

    /// <param name="moment">Unix seconds, like <paramref name="now"/>.</param>
    public static bool IsAhead(long moment, long now) => moment > now + (long)Tolerance.TotalSeconds;

    /// <summary>True if something with this maximum length is still running. An end further in the future comes from a wrong clock.</summary>
    public static bool Runs(DateTime end, DateTime now, TimeSpan longest) => end > now && !IsAhead(end - longest, now);
}
