namespace Ternalis;

public sealed class LevelClock(int duration, bool isTimed)
{
    private const int MostStars = 3;

    public const float GiftTime = 0.5f; // seconds before bonus time is added

    private float _played;
    private float _giftRest;
    private float _frost;
    private float _frostLength = 1;

    public bool IsTimed => isTimed; // false in the first level
    public int Duration { get; set; } = duration; // seconds
    public int Left { get; set => field = Math.Max(0, value); } = duration;
    public bool IsOver => isTimed && Left <= 0;
    public int Played { get; private set; }
    public bool IsRunning { get; set; } // from the play screen on; stopping it doesn't pause the level
    public bool IsCovered { get; set; } // the board doesn't accept taps, and the time stops
    public bool IsFrozen => _frost > 0;
    public float Frost => Math.Max(0, _frost) / _frostLength; // from 1 to 0
    public int Gift { get; private set; } // seconds that haven't been added yet
    public bool AwaitsGift { get; set; } // a stopwatch from the board is bursting
    public int Stars => !isTimed || Duration <= 0 || Left * 3 > Duration * 2 ? MostStars : Left * 3 > Duration ? 2 : 1;

    public void Add(int seconds)
    {
        Left += seconds;
        _played = 0;
    }

    public void Give(int seconds) // after a short delay, rounding the time left up to a multiple of ten
    {
        TakeGift();
        (Gift, _giftRest, AwaitsGift) = (ToFullTen(seconds), GiftTime, false);
    }

    public void Freeze(float seconds) => _frost = _frostLength = seconds; // replaces a freeze that is still active

    internal void Carry(float seconds)
    {
        _giftRest -= seconds;
        if (_giftRest <= 0)
            TakeGift();
    }

    internal bool Tick(float seconds) // true when the time is up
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
        return IsOver && Gift == 0 && !AwaitsGift;
    }

    internal void TakeGift()
    {
        if (Gift > 0)
            Add(ToFullTen(Gift));
        Gift = 0;
    }

    private int ToFullTen(int seconds) => (Left + seconds + 9) / 10 * 10 - Left;
}
