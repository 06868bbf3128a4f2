namespace Ternalis;

/// <summary>Events of <see cref="MatchProcedure"/>.</summary>
public enum GameFSMEvent
{
    GoGamePrepare = 1,
    GoGameStar = 2,
    GoGamePlay = 3,
    GoGameExit = 4,
}
