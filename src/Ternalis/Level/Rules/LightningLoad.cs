namespace Ternalis;

/// <summary>
/// The charge of the lightning. Clearing groups increases it, and it falls after a while without any. When full, it gives a lightning for the start
/// of a level.
/// </summary>
public sealed class LightningLoad
{
    // Slightly below 1, because rounding errors keep three thirds from adding up to 1.
    private const float Full = 0.999f;

    // Seconds that the charge stays full without changing.
    private const float PaidTime = 2;

    private readonly float _step, _drain, _delay;

    // Seconds until the charge changes by itself.
    private float _rest;

    public LightningLoad(SettingConfig settings, bool isPaid)
    {
        (_step, _drain, _delay) = ((float)(settings.thunderStep / settings.thunderTotal), (float)(settings.thunderReduce / 100), (float)settings.thunderDelay);
        SetPaid(isPaid);
    }

    /// <summary>From 0 to 1.</summary>
    public float Share { get; private set; }

    /// <summary>True for a short time after it was full.</summary>
    public bool IsPaid { get; private set; }

    /// <returns>True if this has earned a lightning.</returns>
    public bool Add()
    {
        if (IsPaid)
            return false;
        Share += _step;
        _rest = _delay;
        if (Share < Full)
            return false;
        SetPaid(true);
        return true;
    }

    public void SetPaid(bool isPaid) => (IsPaid, Share, _rest) = (isPaid, isPaid ? 1 : 0, isPaid ? PaidTime : 0);

    internal void Tick(float seconds)
    {
        _rest -= seconds;
        if (_rest > 0)
            return;
        if (IsPaid)
            SetPaid(false);
        else
            Share = Math.Max(0, Share - _drain * seconds);
    }
}
