namespace Ternalis;

public enum GameState
{
    None,
    Gaming,
    GameSettle, // the last target has been cleared; the win follows in a moment
    Paused,
    GameWin,
    GameTimeout,
    Fail,
}
