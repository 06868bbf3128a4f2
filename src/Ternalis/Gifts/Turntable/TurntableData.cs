namespace Ternalis;

/// <summary>The wheel's day, as it is stored.</summary>
public sealed class TurntableData
{
    /// <summary>Counted from year 1.</summary>
    public int LastLuckDrawDay;
    public int TodayLuckDrawNumber;

    /// <summary>Spins that fill the chest, and those that have gone into it.</summary>
    public int openBoxNeeded;
    public int openBoxCount;
}
