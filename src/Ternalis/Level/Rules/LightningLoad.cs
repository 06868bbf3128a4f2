namespace Ternalis;

/// <summary>Each clearing loads it; without one it drains after a while. Once full it pays a lightning for the start of a level.</summary>
public sealed class LightningLoad
{
    /// <summary>A little below 1, because of rounding: three thirds don't add up to 1.</summary>
    private const float Full = 0.999f;

    /// <summary>Seconds for which it stays full and takes nothing more.</summary>
    private const float PaidTime = 2;

    private readonly float _step, _drain, _delay;

    /// <summary>Until it changes by itself.</summary>
    private float _rest;

    public LightningLoad(SettingConfig settings, bool isPaid)
    {
        (_step, _drain, _delay) = ((float)(settings.thunderStep / settings.thunderTotal), (float)(settings.thunderReduce / 100), (float)settings.thunderDelay);
        SetPaid(isPaid);
    }

    /// <summary>From 0 to 1.</summary>
    public float Share { get; private set; }

    /// <summary>It was full a moment ago.</summary>
    public bool IsPaid { get; private set; }

    /// <returns>Whether that has earned a lightning.</returns>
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
