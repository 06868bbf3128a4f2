using Diorama;
using Diorama.Drawing;
using Diorama.Scenes;

namespace Brevonet;

/// <summary>Keeps a minimum visible width for an orthographic camera.</summary>
public sealed class ScreenFitCamera : Component
{
    public float DesignHeight { get; init; } = 12.8f; // not used
    public float DesignWidth { get; init; } = 7.2f;

    protected override void OnStart()
    {
        if (View.Width > 0 && View.Height > 0 && Node.Get<Camera>() is { } camera)
            camera.HalfHeight = MathF.Max(camera.HalfHeight, DesignWidth * View.Height / View.Width / 2);
    }
}
