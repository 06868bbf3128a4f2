/*
 * Measures models by the volume their triangles enclose. VolumeOf gives a signed volume, so it
 * tells of the direction of the faces as well as of the size; one test uses this for the builtin
 * solids, the other to compare the models in the content folder with their simplified forms.
 */
using System.Numerics;
using Diorama.Content;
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

        // Faces that look inwards would give a negative volume. A ball of diameter 1 has π / 6 =
        // 0.5236.
        Assert.Equal(volume, VolumeOf(model), tolerance: 0.01f);
        Assert.Equal(Vector3.One, model.Bounds.Size);
        // The solids lie around the origin, so an outward normal points the same way as the
        // position.
        Assert.All(model.Vertices, vertex => Assert.True(Vector3.Dot(vertex.Normal, vertex.Position) > 0));
    }

    [Fact]
    public void Simplified_models_keep_their_volume()
    {
        using var session = Headless.Start(contentFolder: Repository.Content);
        var models = Assets.List("models").Select(path => Assets.Now<Model>(path)!).ToList();
        // Assert.All passes on an empty list, so a wrong folder would go unnoticed without this.
        Assert.NotEmpty(models);
        Assert.All(models, model =>
        {
            var small = model.Small!;
            // At least a fifth of the triangles must go: of 3000 indices at most 2400 may stay.
            Assert.InRange(small.Triangles.Length, 1, model.Triangles.Length * 4 / 5);
            Assert.Equal(1, VolumeOf(small) / VolumeOf(model), tolerance: 0.2f);
        });
    }

    /// <summary>
    /// Each triangle forms a tetrahedron with the origin, a sixth of the triple product of its
    /// corners. Parts outside the model cancel out, provided that the surface is closed.
    /// </summary>
    private static float VolumeOf(Model model) => model.Triangles.Chunk(3).Sum(corner =>
        Vector3.Dot(model.Vertices[corner[0]].Position, Vector3.Cross(model.Vertices[corner[1]].Position, model.Vertices[corner[2]].Position)) / 6);
}
