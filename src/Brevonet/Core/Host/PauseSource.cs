namespace Brevonet;

/// <summary>Who asked for a pause. It ends only by the same source or a higher one.</summary>
public enum PauseSource
{
    AppFocus,
    AppPause,
    ActiveTriggerPause,
}
