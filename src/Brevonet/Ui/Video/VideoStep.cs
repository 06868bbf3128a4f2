namespace Brevonet;

/// <summary>What happens to the offer of a video, for analytics.</summary>
public enum VideoStep
{
    Created,
    Ready,
    Shown,
    ShownWithoutVideo,
    Clicked,
    Played,
    Watched,
    Failed,
}
