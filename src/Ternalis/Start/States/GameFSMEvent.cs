/*
 * Events that drive the match state machine, subscribed to by integer value.
 */
namespace Ternalis;

public enum GameFSMEvent
{
    GoGamePrepare = 1,
    GoGameStar = 2,
    GoGamePlay = 3,
    GoGameExit = 4,
}
