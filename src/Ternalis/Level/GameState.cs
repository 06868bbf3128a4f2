namespace Ternalis;

/// <summary>State of the current level. Toys can only be picked while it is <see cref="Gaming"/>.</summary>
public enum GameState
{
    None,
    Gaming,

    /// <summary>The last target has been cleared. The win follows in a moment.</summary>
    GameSettle,
    Paused,
    GameWin,
    GameTimeout,

    /// <summary>The player has given up.</summary>
    Fail,
}
