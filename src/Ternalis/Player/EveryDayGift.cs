namespace Ternalis;

/// <summary>A row of the shop that can be had once a day.</summary>
public sealed class EveryDayGift
{
    public int Id;

    /// <summary>The day it was last taken, counted from year 1; 0: never.</summary>
    public int Time;
}
