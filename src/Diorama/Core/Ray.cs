using System.Numerics;

namespace Diorama;

public readonly record struct Ray(Vector3 Origin, Vector3 Direction)
{
    public Vector3 At(float distance) => Origin + Direction * distance;

    /// <summary>The distance to the plane, in multiples of <see cref="Direction"/>. Null if the ray is parallel or points away.</summary>
    public float? Hit(Plane plane)
    {
        var approach = Vector3.Dot(plane.Normal, Direction);
        if (MathF.Abs(approach) < 1e-7f)
            return null;
        var distance = -Plane.DotCoordinate(plane, Origin) / approach;
        return distance >= 0 ? distance : null;
    }
}
