namespace Ternalis;

public enum ItemState
{
    /// <summary>On the board, can be picked.</summary>
    Normal,

    /// <summary>Flying, in the slot row, merging, or just created.</summary>
    Ready,

    /// <summary>In the pool.</summary>
    Recycle,
}
