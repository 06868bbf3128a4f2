using System.Numerics;

namespace Diorama.Drawing;

/// <summary>The only place that knows that the world is left-handed (z away from the viewer) while the GPU and model files are right-handed.</summary>
internal static class Handedness
{
    /// <summary>From the world to what the camera sees: x right, y up, z towards the viewer.</summary>
    public static Matrix4x4 View(in Matrix4x4 camera)
    {
        Matrix4x4.Invert(camera, out var inverse);
        return inverse * Matrix4x4.CreateScale(1, 1, -1);
    }

    /// <summary>The library's projections end at depths 0 and 1, those of the GPU at -1 and 1.</summary>
    public static Matrix4x4 Depth(in Matrix4x4 projection) =>
        projection * new Matrix4x4(1, 0, 0, 0, 0, 1, 0, 0, 0, 0, 2, 0, 0, 0, -1, 1);

    public static Vector3 FromFile(Vector3 vector) => vector with { X = -vector.X };

    /// <summary>Mirroring turns a triangle's front to its back.</summary>
    public static void TurnTriangles(Span<int> triangles)
    {
        for (var i = 0; i + 2 < triangles.Length; i += 3)
            (triangles[i + 1], triangles[i + 2]) = (triangles[i + 2], triangles[i + 1]);
    }
}
