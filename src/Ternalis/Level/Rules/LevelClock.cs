namespace Ternalis;

/// <summary>The time that is left for a level. Only whole seconds of play count, and none while it is frozen.</summary>
public sealed class LevelClock(int duration, bool isTimed)
{
    private const int MostStars = 3;

    /// <summary>Seconds that were given take so long to reach the clock.</summary>
    public const float GiftTime = 0.5f;

    private float _played;
    private float _giftRest;
    private float _frost;
    private float _frostLength = 1;

    /// <summary>False in the first level, which leaves the player all the time he wants.</summary>
    public bool IsTimed => isTimed;

    /// <summary>Seconds that the level lasts.</summary>
    public int Duration { get; set; } = duration;

    /// <summary>Seconds left.</summary>
    public int Left { get; set; } = duration;

    /// <summary>Seconds played.</summary>
    public int Played { get; private set; }

    /// <summary>It begins with the play screen, and may be held alone, without the level.</summary>
    public bool IsRunning { get; set; }

    /// <summary>For a moment the player can only watch the board.</summary>
    public bool IsCovered { get; set; }

    public bool IsFrozen => _frost > 0;

    /// <summary>How much of the freeze is left, from 1 to 0.</summary>
    public float Frost => Math.Max(0, _frost) / _frostLength;

    /// <summary>Seconds on their way to the clock.</summary>
    public int Gift { get; private set; }

    /// <summary>What a win at this moment is worth, 1 to 3.</summary>
    public int Stars => !isTimed || Duration <= 0 || Left * 3 > Duration * 2 ? MostStars : Left * 3 > Duration ? 2 : 1;

    public void Add(int seconds)
    {
        Left += seconds;
        _played = 0;
    }

    /// <summary>Adds seconds a moment later, up to the next full ten.</summary>
    public void Give(int seconds)
    {
        TakeGift();
        (Gift, _giftRest) = (seconds, GiftTime);
    }

    /// <summary>Another freeze takes the place of the present one.</summary>
    public void Freeze(float seconds) => _frost = _frostLength = seconds;

    internal void Carry(float seconds)
    {
        _giftRest -= seconds;
        if (_giftRest <= 0)
            TakeGift();
    }

    /// <returns>Whether the time has run out.</returns>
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
        return Left <= 0;
    }

    private void TakeGift()
    {
        if (Gift > 0)
            Add((Left + Gift + 9) / 10 * 10 - Left);
        Gift = 0;
    }
}
