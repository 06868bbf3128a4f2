using System.Numerics;
using Diorama;
using Diorama.Drawing;
using Diorama.Scenes;

namespace Ternalis;

/// <summary>Looks down at the board from far away, so that outer objects stand as upright as those in the middle. Taller windows show more.</summary>
public sealed class BoardCamera : Component
{
    private const float Distance = 121;

    /// <summary>Degrees from straight above, towards the player.</summary>
    private const float Tilt = 7;

    /// <summary>Degrees from the left to the right edge.</summary>
    private const float Width = 13;

    public Camera Camera { get; private set; } = null!;

    protected override void OnAdded()
    {
        Node.Angles = new Vector3(90 - Tilt, 0, 0);
        Node.Position = Vector3.Transform(-Vector3.UnitZ, Node.Rotation) * Distance;
        Camera = Node.Add(new Camera { Near = Distance / 3, Far = Distance * 1.5f });
        FitWidth();
        View.Resized += FitWidth;
    }

    protected override void OnRemoved() => View.Resized -= FitWidth;

    private void FitWidth() =>
        Camera.FieldOfView = float.RadiansToDegrees(2 * MathF.Atan(MathF.Tan(float.DegreesToRadians(Width / 2)) * View.Height / View.Width));
}
