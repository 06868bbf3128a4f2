namespace Ternalis;

/// <summary>A shop item that is available once a day.</summary>
public sealed class EveryDayGift
{
    public int Id;

    /// <summary>Day it was last taken, counted from year 1; 0: never.</summary>
    public int Time;
}
