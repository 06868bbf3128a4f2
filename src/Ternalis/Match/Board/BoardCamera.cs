using System.Numerics;
using Diorama;
using Diorama.Drawing;
using Diorama.Scenes;

namespace Ternalis;

public sealed class BoardCamera : Component
{
    private const float Distance = 121; // far away, so that toys at the edge appear as upright as those in the middle
    private const float UsualWidth = 1080; // of a portrait view, in UI units
    private const float Tilt = 7; // degrees away from looking straight down
    private const float Width = 13; // horizontal field of view in a portrait window, in degrees
    private const float TrayWidth = 891; // inside the rims in a portrait window, in UI units

    public Camera Camera { get; private set; } = null!;
    public float Zoom { get; private set; } = 1;

    // The width between the tray's rims, in pixels. The tray keeps its size in the world; only the zoom changes.
    public void Fit(float trayWidth)
    {
        // Rounded, because positions on the screen aren't exact.
        Zoom = MathF.Round(trayWidth / View.PixelsPerUnit) / TrayWidth;
        var width = MathF.Tan(float.DegreesToRadians(Width / 2)) * (View.UiSize.X / UsualWidth) / Zoom;
        Camera.FieldOfView = float.RadiansToDegrees(2 * MathF.Atan(width * View.Height / View.Width));
    }

    // The place is relative to the view's centre, in UI units.
    public Vector3 Find(Vector2 place, float height) =>
        Camera.OnPlane((place + View.UiSize / 2) * View.PixelsPerUnit, new Plane(Vector3.UnitY, -height)) ?? default;

    protected override void OnAdded()
    {
        Node.Angles = new Vector3(90 - Tilt, 0, 0);
        Node.Position = Vector3.Transform(-Vector3.UnitZ, Node.Rotation) * Distance;
        Camera = Node.Add(new Camera { Near = Distance / 3, Far = Distance * 1.5f });
    }
}
