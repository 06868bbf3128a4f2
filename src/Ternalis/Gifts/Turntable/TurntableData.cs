namespace Ternalis;

public sealed class TurntableData
{
    public int LastLuckDrawDay; // counted from year 1
    public int TodayLuckDrawNumber;

    public int openBoxNeeded; // spins that fill the chest
    public int openBoxCount; // spins counted so far
}
