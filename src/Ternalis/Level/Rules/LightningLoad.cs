namespace Ternalis;

// Clearing groups charges the lightning, and the charge falls after a while without any. When full, it gives a lightning for the start of a level.
public sealed class LightningLoad
{
    private const float Full = 0.999f; // rounding errors keep three thirds from adding up to 1
    private const float PaidTime = 2; // seconds that the charge stays full without changing

    private readonly float _step, _drain, _delay;
    private float _rest; // seconds until the charge changes by itself

    public LightningLoad(SettingConfig settings, bool isPaid)
    {
        (_step, _drain, _delay) = ((float)(settings.thunderStep / settings.thunderTotal), (float)(settings.thunderReduce / 100), (float)settings.thunderDelay);
        SetPaid(isPaid);
    }

    public float Share { get; private set; }
    public bool IsPaid { get; private set; } // for a short time after it was full

    public bool Add() // true if this has earned a lightning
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
