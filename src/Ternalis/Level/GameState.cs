namespace Ternalis;

/// <summary>What the present level is doing. Objects can be picked only while it is <see cref="Gaming"/>.</summary>
public enum GameState
{
    None,
    Gaming,

    /// <summary>The last target is cleared, and the win follows at once.</summary>
    GameSettle,
    Paused,
    GameWin,
    GameTimeout,

    /// <summary>The player has given up.</summary>
    Fail,
}
