namespace Ternalis;

/// <summary>What follows in a level from something cleared, or from time that has passed.</summary>
[Flags]
public enum Outcome
{
    None = 0,
    Won = 1,
    TimeUp = 2,
    ComboOver = 4,
}
