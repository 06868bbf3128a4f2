using System.Numerics;
using Diorama;
using Diorama.Drawing;
using Diorama.Scenes;

namespace Ternalis;

/// <summary>Looks down at the board from far away, so that outer objects stand as upright as those in the middle. Taller windows show more.</summary>
public sealed class BoardCamera : Component
{
    private const float Distance = 121;

    /// <summary>Of an upright view, in units of the interface.</summary>
    private const float UsualWidth = 1080;

    /// <summary>Degrees from straight above, towards the player.</summary>
    private const float Tilt = 7;

    /// <summary>Degrees from the left to the right edge of an upright view.</summary>
    private const float Width = 13;

    /// <summary>What lies between the sides of the tray there, in units of the interface.</summary>
    private const float TrayWidth = 891;

    public Camera Camera { get; private set; } = null!;

    /// <summary>How many times as large as in an upright view everything is seen.</summary>
    public float Zoom { get; private set; } = 1;

    /// <summary>The tray is equally large in the world, however large the play screen wants it.</summary>
    /// <param name="trayWidth">Between its sides, in pixels of the view.</param>
    public void Fit(float trayWidth)
    {
        // Rounded, since places on the screen are not quite exact.
        Zoom = MathF.Round(trayWidth / View.PixelsPerUnit) / TrayWidth;
        var width = MathF.Tan(float.DegreesToRadians(Width / 2)) * (View.UiSize.X / UsualWidth) / Zoom;
        Camera.FieldOfView = float.RadiansToDegrees(2 * MathF.Atan(width * View.Height / View.Width));
    }

    /// <summary>What is seen at a place of the view, given in units of the interface from its middle.</summary>
    /// <param name="height">Above the ground.</param>
    public Vector3 Find(Vector2 place, float height) =>
        Camera.OnPlane((place + View.UiSize / 2) * View.PixelsPerUnit, new Plane(Vector3.UnitY, -height)) ?? default;

    protected override void OnAdded()
    {
        Node.Angles = new Vector3(90 - Tilt, 0, 0);
        Node.Position = Vector3.Transform(-Vector3.UnitZ, Node.Rotation) * Distance;
        Camera = Node.Add(new Camera { Near = Distance / 3, Far = Distance * 1.5f });
    }
}
