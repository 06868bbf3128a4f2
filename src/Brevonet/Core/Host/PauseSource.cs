namespace Brevonet;

/// <summary>The source of a pause. Only the same or a higher source can end it.</summary>
public enum PauseSource
{
    AppFocus,
    AppPause,
    ActiveTriggerPause,
}
