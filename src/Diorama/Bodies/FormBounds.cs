/*
 * Computes the axis-aligned box in world space that encloses a solid's forms. Each form is reduced
 * to a low and a high corner, and the corners are merged. Boxes, balls and capsules go through a
 * centre and a reach to each side, while hulls transform their picked points one by one.
 */
using System.Numerics;

namespace Diorama.Bodies;

internal static class FormBounds
{
    public static Bounds Around(IReadOnlyList<Form> forms, in Matrix4x4 world)
    {
        // Without forms the box has no size and sits at the node. The start values below would
        // otherwise leave a size of minus infinity.
        if (forms.Count == 0)
            return new Bounds(world.Translation, Vector3.Zero);
        var (low, high) = (new Vector3(float.MaxValue), new Vector3(float.MinValue));
        foreach (var form in forms)
        {
            var (formLow, formHigh) = Around(form, world);
            low = Vector3.Min(low, formLow);
            high = Vector3.Max(high, formHigh);
        }
        return new Bounds((low + high) / 2, high - low);
    }

    private static (Vector3 Low, Vector3 High) Around(Form form, in Matrix4x4 world) => form switch
    {
        Form.Box box => Around(box.Center, Reach(box.Size / 2, world), world),
        Form.Ball ball => Around(ball.Center, new Vector3(ball.Radius * LargestScale(world)), world),
        Form.Capsule capsule => Around(capsule.Center, CapsuleReach(capsule, world), world),
        Form.Hull hull => Around(ModelHull.Of(hull.Model).Points, world),
        _ => throw new ArgumentException($"{form} has no bounds."),
    };

    private static (Vector3 Low, Vector3 High) Around(Vector3 center, Vector3 reach, in Matrix4x4 world)
    {
        var middle = Vector3.Transform(center, world);
        return (middle - reach, middle + reach);
    }

    private static (Vector3 Low, Vector3 High) Around(Vector3[] points, in Matrix4x4 world)
    {
        var (low, high) = (new Vector3(float.MaxValue), new Vector3(float.MinValue));
        foreach (var point in points)
        {
            var place = Vector3.Transform(point, world);
            low = Vector3.Min(low, place);
            high = Vector3.Max(high, place);
        }
        return (low, high);
    }

    /// <summary>
    /// The rows of the matrix are the images of the local axes, so summing their absolute parts
    /// gives the extent along the world axes. A half size of (1, 2, 0.5) turned 90 degrees about Z
    /// reaches (2, 1, 0.5).
    /// </summary>
    private static Vector3 Reach(Vector3 half, in Matrix4x4 world) =>
        half.X * Vector3.Abs(AxisX(world)) + half.Y * Vector3.Abs(AxisY(world)) + half.Z * Vector3.Abs(AxisZ(world));

    /// <summary>
    /// Height includes both caps: height 2 and radius 0.5 leave 0.5 for the half segment along Y,
    /// and the cap adds 0.5 again. A capsule lower than its diameter counts as a ball.
    /// </summary>
    private static Vector3 CapsuleReach(Form.Capsule capsule, in Matrix4x4 world) =>
        Vector3.Abs(AxisY(world)) * Math.Max(0, capsule.Height / 2 - capsule.Radius) + new Vector3(capsule.Radius * LargestScale(world));

    private static float LargestScale(in Matrix4x4 world) =>
        MathF.Max(AxisX(world).Length(), MathF.Max(AxisY(world).Length(), AxisZ(world).Length()));

    private static Vector3 AxisX(in Matrix4x4 matrix) => new(matrix.M11, matrix.M12, matrix.M13);
    private static Vector3 AxisY(in Matrix4x4 matrix) => new(matrix.M21, matrix.M22, matrix.M23);
    private static Vector3 AxisZ(in Matrix4x4 matrix) => new(matrix.M31, matrix.M32, matrix.M33);
}
