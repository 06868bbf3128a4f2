/*
 * Registers three generated meshes in an asset store: a plane, a box and a ball. Plane and box are
 * put together from square faces through Solid, which collects vertices and indices until Finish
 * turns them into a model, while Ball fills its own lists from a grid of rows and steps. In all
 * three, the corners of a triangle run so that the cross product of its edges points outwards.
 */
using System.Numerics;
using Diorama.Content;

namespace Diorama.Drawing.Figures;

internal static class BuiltinModels
{
    private static readonly Vector3 White = Vector3.One;

    public static void AddTo(AssetStore assets)
    {
        assets.Add("builtin/plane", Plane);
        assets.Add("builtin/box", Box);
        // With 48 steps the ball has 25 rows of 49 vertices, 1225 in all.
        assets.Add("builtin/ball", static () => Ball(48));
    }

    // 10 × 10, facing up.
    private static Model Plane()
    {
        var solid = new Solid();
        solid.AddFace(Vector3.UnitY, Vector3.UnitX, Vector3.UnitZ, Vector3.Zero, 10);
        return solid.Finish("builtin/plane");
    }

    // 1 unit wide, around the origin.
    private static Model Box()
    {
        var solid = new Solid();
        foreach (var front in new[] { Vector3.UnitX, -Vector3.UnitX, Vector3.UnitY, -Vector3.UnitY, Vector3.UnitZ, -Vector3.UnitZ })
        {
            // The side must be perpendicular to the front, or the cross product below would
            // vanish, so the Y faces use X instead.
            var side = front.Y == 0 ? Vector3.UnitY : Vector3.UnitX;
            solid.AddFace(front, side, Vector3.Cross(side, front), front / 2, 1);
        }

        return solid.Finish("builtin/box");
    }

    // 1 unit wide, around the origin.
    public static Model Ball(int steps)
    {
        // Needs at least 2 steps, since rows would otherwise be 0 and the divisions by it would
        // fail.
        var (vertices, triangles) = (new List<ModelVertex>(), new List<int>());
        var rows = steps / 2;
        for (var row = 0; row <= rows; row++)
        {
            // The last column repeats the first one's position, so that the texture can end at 1
            // there instead of jumping back to 0.
            for (var step = 0; step <= steps; step++)
            {
                var (up, around) = (MathF.PI * row / rows, MathF.Tau * step / steps);
                var normal = new Vector3(MathF.Sin(up) * MathF.Cos(around), MathF.Cos(up), MathF.Sin(up) * MathF.Sin(around));
                vertices.Add(new ModelVertex(normal / 2, normal, new Vector2((float)step / steps, (float)row / rows), White));
                if (row == 0 || step == 0)
                    continue;
                var last = vertices.Count - 1;
                // A row holds steps + 1 vertices, so this is the same step one row up.
                var above = last - steps - 1;
                triangles.AddRange([last, above - 1, above, last, last - 1, above - 1]);
            }
        }

        return new Model("builtin/ball", [.. vertices], [.. triangles]);
    }

    private sealed class Solid
    {
        private readonly List<ModelVertex> _vertices = [];
        private readonly List<int> _triangles = [];

        public void AddFace(Vector3 front, Vector3 right, Vector3 up, Vector3 middle, float width)
        {
            var first = _vertices.Count;
            foreach (var (x, y) in new[] { (0, 0), (1, 0), (1, 1), (0, 1) })
                _vertices.Add(new ModelVertex(middle + (right * (x - 0.5f) + up * (y - 0.5f)) * width, front, new Vector2(x, 1 - y), White));
            // Picks the order whose triangles face the front. For the plane, X × Z is -Y, against
            // its front Y, so the second order applies.
            ReadOnlySpan<int> corners = Vector3.Dot(Vector3.Cross(right, up), front) > 0 ? [0, 1, 2, 0, 2, 3] : [0, 2, 1, 0, 3, 2];
            foreach (var corner in corners)
                _triangles.Add(first + corner);
        }

        public Model Finish(string name) => new(name, [.. _vertices], [.. _triangles]);
    }
}
