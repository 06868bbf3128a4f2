using System.Numerics;
using Diorama.Drawing;

namespace Diorama.Content;

public sealed class Model
{
    internal Model(string name, ModelVertex[] vertices, int[] triangles)
    {
        Name = name;
        Vertices = vertices;
        Triangles = triangles;
        Points = [.. vertices.Select(vertex => vertex.Position).Distinct()];
        Bounds = BoundsOf(Points);
    }

    public string Name { get; }
    public Bounds Bounds { get; }

    /// <summary>The distinct places of its vertices, for hulls.</summary>
    internal Vector3[] Points { get; }

    internal ModelVertex[] Vertices { get; }

    /// <summary>Three numbers of vertices each; (b - a) × (c - a) points outwards.</summary>
    internal int[] Triangles { get; }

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
