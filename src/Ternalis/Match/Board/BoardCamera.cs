using System.Numerics;
using Diorama;
using Diorama.Drawing;
using Diorama.Scenes;

namespace Ternalis;

/// <summary>
/// Looks down at the board from far away, so that toys at the edge appear as upright as those in the middle. Taller windows show more.
/// </summary>
public sealed class BoardCamera : Component
{
    private const float Distance = 121;

    // Width of a portrait view in UI units.
    private const float UsualWidth = 1080;

    // Degrees away from looking straight down.
    private const float Tilt = 7;

    // Horizontal field of view in a portrait window, in degrees.
    private const float Width = 13;

    // Inner width of the tray in a portrait window, in UI units.
    private const float TrayWidth = 891;

    public Camera Camera { get; private set; } = null!;

    /// <summary>Scale compared to a portrait window.</summary>
    public float Zoom { get; private set; } = 1;

    /// <summary>Sets the zoom. The tray itself always has the same size in the world.</summary>
    /// <param name="trayWidth">Desired inner width in pixels.</param>
    public void Fit(float trayWidth)
    {
        // Rounded, because positions on the screen aren't exact.
        Zoom = MathF.Round(trayWidth / View.PixelsPerUnit) / TrayWidth;
        var width = MathF.Tan(float.DegreesToRadians(Width / 2)) * (View.UiSize.X / UsualWidth) / Zoom;
        Camera.FieldOfView = float.RadiansToDegrees(2 * MathF.Atan(width * View.Height / View.Width));
    }

    /// <summary>Converts a position in the view to a point in the world.</summary>
    /// <param name="place">Offset from the view's centre in UI units.</param>
    /// <param name="height">Height above the ground.</param>
    public Vector3 Find(Vector2 place, float height) =>
        Camera.OnPlane((place + View.UiSize / 2) * View.PixelsPerUnit, new Plane(Vector3.UnitY, -height)) ?? default;

    protected override void OnAdded()
    {
        Node.Angles = new Vector3(90 - Tilt, 0, 0);
        Node.Position = Vector3.Transform(-Vector3.UnitZ, Node.Rotation) * Distance;
        Camera = Node.Add(new Camera { Near = Distance / 3, Far = Distance * 1.5f });
    }
}
