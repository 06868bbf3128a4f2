namespace Ternalis;

/// <summary>
/// The rule for stored moments, whose clock may have been wrong: one that lies ahead counts as none. Otherwise an evening with the clock a month ahead
/// would lock gifts, or keep benefits, for a month.
/// </summary>
public static class Moments
{
    /// <summary>No clock that is right shows less, since the game is younger. An empty battery sets many back by years.</summary>
    public static readonly DateTimeOffset Earliest = new(2025, 11, 1, 0, 0, 0, TimeSpan.Zero);

    /// <summary>Two computers never show quite the same.</summary>
    private static readonly TimeSpan Tolerance = TimeSpan.FromMinutes(10);

    public static bool IsAhead(DateTime moment, DateTime now) => moment > now + Tolerance;

    /// <param name="moment">Unix seconds, like the other one.</param>
    public static bool IsAhead(long moment, long now) => moment > now + (long)Tolerance.TotalSeconds;

    /// <summary>Something still runs that lasts so long at most. An end further away was set by a clock that was ahead.</summary>
    public static bool Runs(DateTime end, DateTime now, TimeSpan longest) => end > now && !IsAhead(end - longest, now);
}
