namespace Ternalis;

public readonly record struct LifeRecovery(int Lives, DateTime Since) // Since: the start of the current wait
{
    // Without a start, or with one in the future after the clock was set back, the wait restarts. The period is in seconds per life.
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
