namespace Ternalis;

/// <summary>The level's remaining time. It counts whole seconds of play and stops while it is frozen.</summary>
public sealed class LevelClock(int duration, bool isTimed)
{
    private const int MostStars = 3;

    /// <summary>Delay, in seconds, before bonus time is added.</summary>
    public const float GiftTime = 0.5f;

    private float _played;
    private float _giftRest;
    private float _frost;
    private float _frostLength = 1;

    /// <summary>False in the first level, which has no time limit.</summary>
    public bool IsTimed => isTimed;

    /// <summary>Length of the level in seconds.</summary>
    public int Duration { get; set; } = duration;

    public int Left { get; set; } = duration;

    /// <summary>True once the time has run out. Never true without a time limit.</summary>
    public bool IsOver => isTimed && Left <= 0;

    public int Played { get; private set; }

    /// <summary>Starts with the play screen. Can be stopped without pausing the level.</summary>
    public bool IsRunning { get; set; }

    /// <summary>True while the board doesn't accept taps. The time stops as well.</summary>
    public bool IsCovered { get; set; }

    public bool IsFrozen => _frost > 0;

    /// <summary>Remaining part of the freeze, from 1 to 0.</summary>
    public float Frost => Math.Max(0, _frost) / _frostLength;

    /// <summary>Bonus seconds that haven't been added yet.</summary>
    public int Gift { get; private set; }

    /// <summary>Number of stars for winning now, 1 to 3.</summary>
    public int Stars => !isTimed || Duration <= 0 || Left * 3 > Duration * 2 ? MostStars : Left * 3 > Duration ? 2 : 1;

    public void Add(int seconds)
    {
        Left += seconds;
        _played = 0;
    }

    /// <summary>Adds seconds after a short delay, rounding the time left up to a multiple of ten.</summary>
    public void Give(int seconds)
    {
        TakeGift();
        (Gift, _giftRest) = (ToFullTen(seconds), GiftTime);
    }

    /// <summary>Replaces a freeze that is still active.</summary>
    public void Freeze(float seconds) => _frost = _frostLength = seconds;

    internal void Carry(float seconds)
    {
        _giftRest -= seconds;
        if (_giftRest <= 0)
            TakeGift();
    }

    /// <returns>True when the time is up.</returns>
    internal bool Tick(float seconds)
    {
        if (!isTimed || !IsRunning || IsCovered)
            return false;
        if (IsFrozen)
        {
            _frost -= seconds;
            return false;
        }
        for (_played += seconds; _played >= 1 && Left > 0; _played--)
        {
            Played++;
            Left--;
        }
        return IsOver;
    }

    private void TakeGift()
    {
        if (Gift > 0)
            Add(ToFullTen(Gift));
        Gift = 0;
    }

    private int ToFullTen(int seconds) => (Left + seconds + 9) / 10 * 10 - Left;
}
