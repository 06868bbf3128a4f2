using System.Numerics;
using Jitter2.Collision.Shapes;
using Jitter2.LinearMath;

namespace Diorama.Bodies;

/// <summary>Builds the shapes of one body, placed around its centre of mass.</summary>
internal static class FormShapes
{
    /// <summary>Flat and shrunken things stay at least this thick: the simulation needs a volume.</summary>
    private const float MinSize = 0.02f;

    public static (IReadOnlyList<RigidBodyShape> Shapes, Vector3 Center) Build(IReadOnlyList<Form> forms, Vector3 scale)
    {
        var parts = forms.Select(form => Part(form, Vector3.Abs(scale))).ToList();
        var center = MassCenter(parts);
        return ([.. parts.Select(part => Put(part.Shape, part.Place - center))], center);
    }

    private static (RigidBodyShape Shape, Vector3 Place) Part(Form form, Vector3 scale) => form switch
    {
        Form.Box box => (new BoxShape(Vector3.Max(box.Size * scale, new Vector3(MinSize))), box.Center * scale),
        Form.Ball ball => (new SphereShape(MathF.Max(ball.Radius * Largest(scale), MinSize)), ball.Center * scale),
        Form.Capsule capsule => (Capsule(capsule, scale), capsule.Center * scale),
        Form.Hull hull => Hull(HullPoints.Of(hull.Model), scale),
        _ => throw new ArgumentException($"{form} has no shape."),
    };

    private static CapsuleShape Capsule(Form.Capsule capsule, Vector3 scale)
    {
        var radius = MathF.Max(capsule.Radius * MathF.Max(scale.X, scale.Z), MinSize);
        return new CapsuleShape(radius, MathF.Max(0, capsule.Height * scale.Y - 2 * radius));
    }

    private static (RigidBodyShape Shape, Vector3 Place) Hull(Vector3[] points, Vector3 scale)
    {
        var scaled = Array.ConvertAll(points, point => point * scale);
        var low = scaled.Aggregate(Vector3.Min);
        var size = scaled.Aggregate(Vector3.Max) - low;
        var isFlat = MathF.Min(size.X, MathF.Min(size.Y, size.Z)) < MinSize;
        return isFlat
            ? (new BoxShape(Vector3.Max(size, new Vector3(MinSize))), low + size / 2)
            : (new PointCloudShape(Array.ConvertAll(scaled, point => (JVector)point)), Vector3.Zero);
    }

    private static Vector3 MassCenter(List<(RigidBodyShape Shape, Vector3 Place)> parts)
    {
        var (sum, total) = (Vector3.Zero, 0f);
        foreach (var (shape, place) in parts)
        {
            shape.CalculateMassInertia(out _, out var center, out var mass);
            sum += (place + center) * mass;
            total += mass;
        }
        return total > 0 ? sum / total : Vector3.Zero;
    }

    private static RigidBodyShape Put(RigidBodyShape shape, Vector3 place)
    {
        if (shape is PointCloudShape hull)
            hull.Shift = place;
        else if (place != Vector3.Zero)
            return new TransformedShape(shape, place);
        return shape;
    }

    private static float Largest(Vector3 scale) => MathF.Max(scale.X, MathF.Max(scale.Y, scale.Z));
}
