namespace Ternalis;

public sealed class TurntableData
{
    /// <summary>Days since year 1.</summary>
    public int LastLuckDrawDay;
    public int TodayLuckDrawNumber;

    /// <summary>Spins needed to fill the chest, and spins counted so far.</summary>
    public int openBoxNeeded;
    public int openBoxCount;
}
