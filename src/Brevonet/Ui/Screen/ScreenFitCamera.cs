using Diorama;
using Diorama.Drawing;
using Diorama.Scenes;

namespace Brevonet;

/// <summary>Lets a flat camera show at least a certain width of the world.</summary>
public sealed class ScreenFitCamera : Component
{
    /// <summary>Nothing depends on it.</summary>
    public float DesignHeight { get; init; } = 12.8f;

    public float DesignWidth { get; init; } = 7.2f;

    protected override void OnStart()
    {
        if (View.Width > 0 && View.Height > 0 && Node.Get<Camera>() is { } camera)
            camera.HalfHeight = MathF.Max(camera.HalfHeight, DesignWidth * View.Height / View.Width / 2);
    }
}
