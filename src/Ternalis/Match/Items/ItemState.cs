namespace Ternalis;

public enum ItemState
{
    /// <summary>Lies on the board and can be picked.</summary>
    Normal,

    /// <summary>Flies, lies in the row, merges, or has just been made.</summary>
    Ready,

    /// <summary>Back in the pool.</summary>
    Recycle,
}
