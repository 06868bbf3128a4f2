/*
 * Holds the mesh of one model, with the distinct points and bounds worked out from its vertices on
 * construction. A model with less detail may hang below it in Small, which shares everything but
 * the triangles.
 */
using System.Numerics;
using System.Runtime.CompilerServices;
using Diorama.Drawing;
using Diorama.Tools;

namespace Diorama.Content;

public sealed class Model : ILoaded
{
    internal Model(string name, ModelVertex[] vertices, int[] triangles, int[]? small = null)
    {
        Name = name;
        Vertices = vertices;
        Triangles = triangles;
        Points = [.. vertices.Select(vertex => vertex.Position).Distinct()];
        Bounds = BoundsOf(Points);
        Small = small == null ? null : new Model(this, small);
    }

    /// <summary>
    /// Shares the arrays of the whole model, so its triangles must index the same vertices. Small
    /// stays null, so there are just two levels.
    /// </summary>
    private Model(Model whole, int[] triangles) =>
        (Name, Vertices, Triangles, Points, Bounds) = (whole.Name, whole.Vertices, triangles, whole.Points, whole.Bounds);

    public string Name { get; }
    public Bounds Bounds { get; }

    internal Model? Small { get; } // with fewer triangles, for drawing it small; null for simple models
    internal Vector3[] Points { get; } // the distinct vertex positions, for convex hulls
    internal ModelVertex[] Vertices { get; }
    internal int[] Triangles { get; } // three vertices each; (b - a) × (c - a) points outwards

    /// <summary>
    /// Shared arrays are counted once, and of the small model only its triangles are added. A point
    /// takes 12 bytes, an index 4.
    /// </summary>
    LoadedObject ILoaded.Describe() => new(
        LoadedKind.Model, Name, nameof(Model), Vertices.Length * (long)Unsafe.SizeOf<ModelVertex>() + Points.Length * 12L + (Triangles.Length + (Small?.Triangles.Length ?? 0)) * 4L);

    private static Bounds BoundsOf(Vector3[] points)
    {
        // A model without vertices gets empty bounds, as there is no first point to start from.
        if (points.Length == 0)
            return default;
        var (low, high) = (points[0], points[0]);
        foreach (var point in points)
        {
            low = Vector3.Min(low, point);
            high = Vector3.Max(high, point);
        }

        // Made of centre and size: heights from 0 to 4 give a centre at 2 and a size of 4.
        return new Bounds((low + high) / 2, high - low);
    }
}
