using System.Numerics;
using Diorama.Content;
using Diorama.Drawing;
using Diorama.Drawing.Figures;
using Diorama.Drawing.Lean;
using Testing;

namespace Diorama.Tests.Drawing;

public class ModelShapeTests
{
    [Theory]
    [InlineData("builtin/box", 1)]
    [InlineData("builtin/ball", 0.5236)]
    public void Builtin_solids_face_outwards(string path, float volume)
    {
        using var session = Headless.Start();

        var model = Assets.Now<Model>(path)!;

        Assert.Equal(volume, VolumeOf(model), tolerance: 0.01f);
        Assert.Equal(Vector3.One, model.Bounds.Size);
        Assert.All(model.Vertices, vertex => Assert.True(Vector3.Dot(vertex.Normal, vertex.Position) > 0));
    }

    [Fact]
    public void A_simplified_model_keeps_its_shape_and_its_colours()
    {
        var ball = BuiltinModels.Ball(64);
        var half = new Model("ball", [.. ball.Vertices.Select(vertex => new ModelVertex(vertex.Position, vertex.Normal, default, vertex.Position.Y > 0.001f ? Vector3.UnitX : Vector3.UnitZ))], ball.Triangles);

        var lean = Simplifier.Simplify(half, 0.01f);

        Assert.InRange(lean.Triangles.Length, 30, half.Triangles.Length / 2);
        Assert.Equal(VolumeOf(half), VolumeOf(lean), tolerance: 0.08f);
        Assert.Contains(lean.Vertices, vertex => vertex.Color.X > 0.9f);
        Assert.All(lean.Vertices, vertex => Assert.True(vertex.Color.X > 0.9f == vertex.Position.Y > 0.001f));
    }

    private static float VolumeOf(Model model) => model.Triangles.Chunk(3).Sum(corner =>
        Vector3.Dot(model.Vertices[corner[0]].Position, Vector3.Cross(model.Vertices[corner[1]].Position, model.Vertices[corner[2]].Position)) / 6);
}
