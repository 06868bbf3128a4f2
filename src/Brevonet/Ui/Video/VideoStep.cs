namespace Brevonet;

public enum VideoStep
{
    Created,
    Ready,
    Shown,
    ShownWithoutVideo,
    NotShown, // the window has hidden the button
    Clicked,
    Played,
    Watched,
    Failed,
    Over, // the button is available again after its video
}
