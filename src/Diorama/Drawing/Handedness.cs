using System.Numerics;

namespace Diorama.Drawing;

/// <summary>Converts between our left-handed world (z away from the viewer) and the right-handed GPU and model files. All conversions are here.</summary>
internal static class Handedness
{
    // From world space to right-handed camera space: x right, y up, z towards the viewer.
    public static Matrix4x4 View(in Matrix4x4 camera)
    {
        Matrix4x4.Invert(camera, out var inverse);
        return inverse * Matrix4x4.CreateScale(1, 1, -1);
    }

    // System.Numerics projects depth to 0 … 1, OpenGL expects -1 … 1.
    public static Matrix4x4 Depth(in Matrix4x4 projection) =>
        projection * new Matrix4x4(1, 0, 0, 0, 0, 1, 0, 0, 0, 0, 2, 0, 0, 0, -1, 1);

    public static Vector3 FromFile(Vector3 vector) => vector with { X = -vector.X };

    // Mirroring reverses the winding of triangles. This restores it.
    public static void TurnTriangles(Span<int> triangles)
    {
        for (var i = 0; i + 2 < triangles.Length; i += 3)
            (triangles[i + 1], triangles[i + 2]) = (triangles[i + 2], triangles[i + 1]);
    }
}
