/*
 * Turns forms into simulation shapes at a node's scale, and returns the offset from the node's
 * origin to their common centre of mass. Part builds each shape around its own centre, and Build
 * then shifts the shapes so that the common centre lies at the body's origin. The caller needs the
 * returned centre to convert between the positions of body and node. An empty list gives no shapes
 * and a zero centre.
 */
using System.Numerics;
using Jitter2.Collision.Shapes;

namespace Diorama.Bodies;

internal static class FormShapes
{
    public const float MinSize = 0.02f; // flat and tiny shapes are thickened to this, since the simulation needs a volume

    // A body turns about its position, so its shapes are placed around their centre of mass.
    public static (IReadOnlyList<RigidBodyShape> Shapes, Vector3 Center) Build(IReadOnlyList<Form> forms, Vector3 scale)
    {
        // A single shape is already centred on its own mass, so it needs no TransformedShape
        // around it.
        if (forms.Count == 1)
        {
            var (shape, center) = Part(forms[0], scale);
            return ([shape], center);
        }
        var parts = forms.Select(form => Part(form, scale)).ToList();
        var middle = MassCenter(parts);
        return ([.. parts.Select(part => new TransformedShape(part.Shape, part.Center - middle))], middle);
    }

    /// <summary>
    /// Sizes use the absolute scale, since mirroring must not make them negative, but centres keep
    /// the sign so that they move to the mirrored side.
    /// </summary>
    private static (RigidBodyShape Shape, Vector3 Center) Part(Form form, Vector3 scale) => form switch
    {
        Form.Box box => (new BoxShape(Vector3.Max(box.Size * Vector3.Abs(scale), new Vector3(MinSize))), box.Center * scale),
        Form.Ball ball => (new SphereShape(MathF.Max(ball.Radius * Largest(scale), MinSize)), ball.Center * scale),
        Form.Capsule capsule => (Capsule(capsule, Vector3.Abs(scale)), capsule.Center * scale),
        Form.Hull hull => ModelHull.Of(hull.Model).ShapeAt(scale),
        _ => throw new ArgumentException($"{form} has no shape."),
    };

    /// <summary>
    /// The simulation wants the length between the caps. Radius 0.5 and height 2 at scale (1, 2, 1)
    /// give 4 - 1 = 3; a length of 0 leaves a ball.
    /// </summary>
    private static CapsuleShape Capsule(Form.Capsule capsule, Vector3 scale)
    {
        var radius = MathF.Max(capsule.Radius * MathF.Max(scale.X, scale.Z), MinSize);
        return new CapsuleShape(radius, MathF.Max(0, capsule.Height * scale.Y - 2 * radius));
    }

    /// <summary>
    /// Weights each centre by its shape's mass: masses 1 at x = 0 and 3 at x = 4 balance at x = 3.
    /// </summary>
    private static Vector3 MassCenter(List<(RigidBodyShape Shape, Vector3 Center)> parts)
    {
        var (sum, total) = (Vector3.Zero, 0f);
        foreach (var (shape, center) in parts)
        {
            shape.CalculateMassInertia(out _, out _, out var mass);
            sum += center * mass;
            total += mass;
        }
        return total > 0 ? sum / total : Vector3.Zero;
    }

    private static float Largest(Vector3 scale) => MathF.Max(MathF.Abs(scale.X), MathF.Max(MathF.Abs(scale.Y), MathF.Abs(scale.Z)));
}
