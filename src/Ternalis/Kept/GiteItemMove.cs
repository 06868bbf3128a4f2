/*
 * Spins its node about the node's own Y axis at 100 degrees per second, independent of the frame
 * rate.
 */
using System.Numerics;
using Diorama.Scenes;

namespace Ternalis;

public sealed class GiteItemMove : Component
{
    private const float Speed = 100;

    protected override void OnFrame(float delta) =>
        Node.LocalRotation *= Quaternion.CreateFromAxisAngle(Vector3.UnitY, float.DegreesToRadians(Speed * delta));
}
