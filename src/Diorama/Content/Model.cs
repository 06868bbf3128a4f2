using System.Numerics;
using System.Runtime.CompilerServices;
using Diorama.Drawing;
using Diorama.Tools;
using Diorama.Tools.Figures;

namespace Diorama.Content;

public sealed class Model : ILoaded
{
    /// <param name="small">The triangles of <see cref="Small"/>.</param>
    internal Model(string name, ModelVertex[] vertices, int[] triangles, int[]? small = null)
    {
        Name = name;
        Vertices = vertices;
        Triangles = triangles;
        Points = [.. vertices.Select(vertex => vertex.Position).Distinct()];
        Bounds = BoundsOf(Points);
        Small = small == null ? null : new Model(this, small);
    }

    private Model(Model whole, int[] triangles) =>
        (Name, Vertices, Triangles, Points, Bounds) = (whole.Name, whole.Vertices, triangles, whole.Points, whole.Bounds);

    public string Name { get; }
    public Bounds Bounds { get; }

    /// <summary>The model with fewer triangles, for drawing it small. Null for simple models.</summary>
    internal Model? Small { get; }

    /// <summary>The distinct vertex positions, for convex hulls.</summary>
    internal Vector3[] Points { get; }

    internal ModelVertex[] Vertices { get; }

    /// <summary>Three vertex indices each; (b - a) × (c - a) points outwards.</summary>
    internal int[] Triangles { get; }

    LoadedObject ILoaded.Describe() => new(
        LoadedKind.Model, Name, nameof(Model), Vertices.Length * (long)Unsafe.SizeOf<ModelVertex>() + Points.Length * 12L + (Triangles.Length + (Small?.Triangles.Length ?? 0)) * 4L);

    private static Bounds BoundsOf(Vector3[] points)
    {
        if (points.Length == 0)
            return default;
        var (low, high) = (points[0], points[0]);
        foreach (var point in points)
        {
            low = Vector3.Min(low, point);
            high = Vector3.Max(high, point);
        }

        return new Bounds((low + high) / 2, high - low);
    }
}
