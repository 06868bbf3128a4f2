namespace Ternalis;

/// <summary>Results of clearing a group or of passing time.</summary>
[Flags]
public enum Outcome
{
    None = 0,
    Won = 1,
    TimeUp = 2,
    ComboOver = 4,
}
