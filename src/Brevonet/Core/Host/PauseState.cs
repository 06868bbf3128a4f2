/*
 * Normal comes first, so a new host starts out unpaused.
 */
namespace Brevonet;

public enum PauseState
{
    Normal,
    Pause,
}
