/*
 * Looks down at a fixed point of the booth from a fixed distance, and adapts the field of view to
 * the window so that the same width stays visible.
 */
using System.Numerics;
using Diorama;
using Diorama.Drawing;
using Diorama.Scenes;

namespace Ternalis;

public sealed class RingCamera : Component
{
    private const float Distance = 46;
    private const float Tilt = 37; // degrees above the horizon
    private const float Width = 27; // horizontal field of view in degrees

    private static readonly Vector3 Middle = new(0, 0, -1.7f);

    public Camera Camera { get; private set; } = null!;

    protected override void OnAdded()
    {
        Node.Angles = new Vector3(Tilt, 0, 0);
        Node.Position = Middle + Vector3.Transform(-Vector3.UnitZ, Node.Rotation) * Distance;
        Camera = Node.Add(new Camera { Near = 8, Far = Distance * 3, Background = Rgba.Hex("#6B55C6") });
        FitWidth();
        View.Resized += FitWidth;
    }

    /// <summary>
    /// The static event would otherwise go on calling a removed component.
    /// </summary>
    protected override void OnRemoved() => View.Resized -= FitWidth;

    /// <summary>
    /// Derives the vertical angle from the horizontal one. At 1080 by 1920, tan(13.5°) * 1.78 is
    /// about 0.427, which gives about 46 degrees.
    /// </summary>
    private void FitWidth() =>
        Camera.FieldOfView = float.RadiansToDegrees(2 * MathF.Atan(MathF.Tan(float.DegreesToRadians(Width / 2)) * View.Height / View.Width));
}
