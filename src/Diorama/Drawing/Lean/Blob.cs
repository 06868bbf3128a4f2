using System.Numerics;
using System.Runtime.CompilerServices;
using Diorama.Content;
using Diorama.Drawing.Figures;

namespace Diorama.Drawing.Lean;

/// <summary>A simplified stand-in that casts a model's shadow at low quality: a low-poly ball, or the model itself if it is hollow, simple or long.</summary>
internal sealed class Blob
{
    private static readonly ConditionalWeakTable<Model, Blob> Known = [];
    private static readonly Model Ball = BuiltinModels.Ball(10);

    // Balls would cast wrong shadows for the tray, whose rim has few triangles, and for the row, which is longer than any toy.
    private const int FewTriangles = 300;
    private const float Long = 5; // width relative to depth

    private Blob(Model model)
    {
        var size = model.Bounds.Size;
        var isToy = model.Triangles.Length / 3 >= FewTriangles && size.X < Long * size.Z;
        Model = isToy && VolumeOf(model) > 0.35f * size.X * size.Y * size.Z ? Ball : model.Small ?? model;
        Place = Model == Ball ? Matrix4x4.CreateScale(size) * Matrix4x4.CreateTranslation(model.Bounds.Center) : Matrix4x4.Identity;
    }

    public Model Model { get; }

    public Matrix4x4 Place { get; } // from the stand-in's coordinates to the model's

    public static Blob Of(Model model) => Known.GetValue(model, static model => new Blob(model));

    private static float VolumeOf(Model model)
    {
        var volume = 0f;
        var (vertices, triangles) = (model.Vertices, model.Triangles);
        for (var i = 0; i < triangles.Length; i += 3)
            volume += Vector3.Dot(vertices[triangles[i]].Position, Vector3.Cross(vertices[triangles[i + 1]].Position, vertices[triangles[i + 2]].Position)) / 6;
        return MathF.Abs(volume);
    }
}
