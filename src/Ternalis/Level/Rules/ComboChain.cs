namespace Ternalis;

/// <summary>Clearings that follow each other quickly. Each keeps the chain alive for a while, a little shorter than the one before.</summary>
public sealed class ComboChain(SettingConfig settings)
{
    private const float TopUpShare = 0.1f;

    private float _fullTime;

    /// <summary>The share at which the bar began to empty, how long that takes, and how long it has taken.</summary>
    private float _start, _length, _age;

    /// <summary>Until it begins to empty.</summary>
    private float _rest;
    private bool _isFrozen;

    /// <summary>Clearings in the present chain.</summary>
    public int Count { get; private set; }

    /// <summary>The number that players see.</summary>
    public int ShownCount => Math.Min(Count, settings.MAX_COMBO);

    /// <summary>Earned by all chains of the attempt.</summary>
    public int Stars { get; set; }

    /// <summary>How much of the chain's time is left, from 1 to 0. It runs fast at first and slowly in the end.</summary>
    public float Share => _length <= 0 ? 0 : _start * (1 - _age / _length) * (1 - _age / _length);

    /// <summary>Another clearing: the n-th of a chain earns n stars, up to a limit.</summary>
    public void Add()
    {
        Count++;
        Stars += Math.Min(Count, settings.Combo_Reward);
        var (first, reduction, least) = (settings.COMBO_DURATION[0], settings.COMBO_DURATION[1], settings.COMBO_DURATION[2]);
        _fullTime = (float)Math.Max(first - reduction * ShownCount, least);
        Empty(1);
    }

    /// <summary>Another object has come into the row.</summary>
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

    /// <summary>Stands still for some seconds.</summary>
    public void Pause(float seconds)
    {
        if (Count > 0)
            Empty(Share, seconds);
    }

    public void End() => (Count, _length) = (0, 0);

    /// <returns>Whether the chain has come to its end.</returns>
    internal bool Tick(float seconds)
    {
        if (Count == 0 || _isFrozen)
            return false;
        _rest -= seconds;
        if (_rest > 0)
            return false;
        // The part of this step that is left after the rest already empties the bar.
        _age = Math.Min(_length, _age + Math.Min(seconds, -_rest));
        return _age >= _length;
    }

    private void Empty(float share, float after = 0) => (_start, _length, _age, _rest, _isFrozen) = (share, _fullTime * share, 0, after, false);
}
