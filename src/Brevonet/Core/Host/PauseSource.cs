namespace Brevonet;

public enum PauseSource
{
    // Only the same or a higher source can end a pause.
    AppFocus,
    AppPause,
    ActiveTriggerPause,
}
