/*
 * Finds the axis-aligned box around a box that a matrix has moved, turned or scaled.
 */
using System.Numerics;

namespace Diorama.Drawing;

internal static class Placing
{
    public static Bounds Around(Bounds local, in Matrix4x4 place)
    {
        var half = local.Size / 2;
        // Each row is where a local axis ends up. Absolute values add up to the farthest corner,
        // so a square of size 2 turned by 45 degrees gets about 2.83.
        var reach = Vector3.Abs(new Vector3(place.M11, place.M12, place.M13)) * half.X
            + Vector3.Abs(new Vector3(place.M21, place.M22, place.M23)) * half.Y
            + Vector3.Abs(new Vector3(place.M31, place.M32, place.M33)) * half.Z;
        return new Bounds(Vector3.Transform(local.Center, place), reach * 2);
    }
}
