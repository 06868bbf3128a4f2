/*
 * Holds a position and rotation; Between moves linearly and turns along the shorter arc.
 */
using System.Numerics;

namespace Diorama.Bodies;

internal readonly record struct Pose(Vector3 Position, Quaternion Rotation)
{
    public static Pose Between(in Pose from, in Pose to, float share) =>
        new(Vector3.Lerp(from.Position, to.Position, share), Quaternion.Slerp(from.Rotation, to.Rotation, share));
}
