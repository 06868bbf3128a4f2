namespace Brevonet;

/// <summary>The steps of a video offer that are reported to analytics.</summary>
public enum VideoStep
{
    Created,
    Ready,
    Shown,
    ShownWithoutVideo,

    /// <summary>The window has hidden the button.</summary>
    NotShown,
    Clicked,
    Played,
    Watched,
    Failed,

    /// <summary>The button is available again after its video.</summary>
    Over,
}
