namespace Ternalis;

/// <summary>Groups cleared in quick succession. Each one prolongs the combo, but a little less than the one before.</summary>
public sealed class ComboChain(SettingConfig settings)
{
    private const float TopUpShare = 0.1f;

    private float _fullTime;

    // The bar's fill when it started to empty, the seconds this takes, and the seconds passed.
    private float _start, _length, _age;
    private float _rest; // seconds until the bar starts to empty
    private bool _isFrozen;

    public int Count { get; private set; }
    public int ShownCount => Math.Min(Count, settings.MAX_COMBO);
    public int Stars { get; set; } // earned by all combos of the attempt

    // From 1 to 0. It falls fast at first, then slowly.
    public float Share => _length <= 0 ? 0 : _start * (1 - _age / _length) * (1 - _age / _length);

    public void Add() // the n-th group earns n stars, up to a limit
    {
        Count++;
        Stars += Math.Min(Count, settings.Combo_Reward);
        var (first, reduction, least) = (settings.COMBO_DURATION[0], settings.COMBO_DURATION[1], settings.COMBO_DURATION[2]);
        _fullTime = (float)Math.Max(first - reduction * ShownCount, least);
        Empty(1);
    }

    public void TopUp()
    {
        if (Count > 0)
            Empty(Share + TopUpShare);
    }

    public void Freeze() => _isFrozen = true;

    public void Release()
    {
        if (_isFrozen)
            Empty(Share);
    }

    public void Pause(float seconds)
    {
        if (Count > 0)
            Empty(Share, seconds);
    }

    public void End() => (Count, _length) = (0, 0);

    internal bool Tick(float seconds) // true when the combo ends
    {
        if (Count == 0 || _isFrozen)
            return false;
        _rest -= seconds;
        if (_rest > 0)
            return false;
        // If the pause ended during this step, the remaining time already empties the bar.
        _age = Math.Min(_length, _age + Math.Min(seconds, -_rest));
        return _age >= _length;
    }

    // More than a full bar looks full, but lasts longer.
    private void Empty(float share, float after = 0) => (_start, _length, _age, _rest, _isFrozen) = (Math.Min(share, 1), _fullTime * share, 0, after, false);
}
