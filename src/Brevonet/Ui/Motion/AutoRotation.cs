using System.Numerics;
using Diorama.Scenes;

namespace Brevonet;

/// <summary>Rotates an element about its parent's axes. Written in layouts as <c>&lt;autorotation speed="0 0 -90"/&gt;</c> inside it.</summary>
public sealed class AutoRotation : Component
{
    public Vector3 EulerAngleSpeed { get; set; } // degrees per second
    public bool running { get; set; } = true;

    protected override void OnFrame(float delta)
    {
        if (!running || EulerAngleSpeed == default)
            return;
        var way = EulerAngleSpeed * (delta * MathF.PI / 180);
        Node.LocalRotation = Quaternion.Normalize(Quaternion.CreateFromYawPitchRoll(way.Y, way.X, way.Z) * Node.LocalRotation);
    }
}
