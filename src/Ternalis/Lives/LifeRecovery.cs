namespace Ternalis;

/// <summary>Lives regained over time.</summary>
/// <param name="Since">Start of the current wait.</param>
public readonly record struct LifeRecovery(int Lives, DateTime Since)
{
    /// <param name="since">Null, or in the future after the clock was set back: the wait restarts.</param>
    /// <param name="period">Seconds per life.</param>
    public static LifeRecovery At(DateTime now, int lives, DateTime? since, int max, int period)
    {
        if (lives >= max)
            return new LifeRecovery(max, now);
        if (since is not { } start || start > now)
            return new LifeRecovery(lives, now);

        var gained = (long)(now - start).TotalSeconds / Math.Max(period, 1);
        return lives + gained >= max ? new LifeRecovery(max, now) : new LifeRecovery((int)(lives + gained), start.AddSeconds(gained * period));
    }
}
