namespace Brevonet;

/// <summary>What happens to the offer of a video, for analytics.</summary>
public enum VideoStep
{
    Created,
    Ready,
    Shown,
    ShownWithoutVideo,

    /// <summary>The window has hidden its button.</summary>
    NotShown,
    Clicked,
    Played,
    Watched,
    Failed,

    /// <summary>The button begins anew after its video.</summary>
    Over,
}
