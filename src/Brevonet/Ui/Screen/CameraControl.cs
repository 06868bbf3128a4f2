using System.Numerics;
using Diorama;
using Diorama.Drawing;
using Diorama.Scenes;

namespace Brevonet;

/// <summary>Keeps the visible width of an orthographic camera on every screen.</summary>
public sealed class CameraControl : Component
{
    public Vector2 DesignSize { get; init; } = CanvasAdaptive.Reference;

    protected override void OnAdded()
    {
        if (View.Width > 0 && View.Height > 0 && Node.Get<Camera>() is { } camera)
            camera.HalfHeight *= (float)View.Height / View.Width / (DesignSize.Y / DesignSize.X);
    }
}
