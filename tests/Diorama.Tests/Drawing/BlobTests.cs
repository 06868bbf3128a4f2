/*
 * Checks which models Blob.Of replaces with a simpler shape for their shadow and which it returns
 * unchanged. The cases vary the fineness of a ball and its width, since both decide.
 */
using System.Numerics;
using Diorama.Content;
using Diorama.Drawing;
using Diorama.Drawing.Figures;
using Diorama.Drawing.Lean;

namespace Diorama.Tests.Drawing;

public sealed class BlobTests
{
    [Theory]
    [InlineData(48, 1, false)] // a toy
    [InlineData(16, 1, true)] // a simple part, like the tray's corner
    [InlineData(48, 6, true)] // the row
    public void Only_toys_cast_the_shadow_of_a_simple_ball(int steps, float width, bool castsItsOwn)
    {
        var ball = BuiltinModels.Ball(steps);
        // Only the positions are stretched. The first and the last case thus have equally many
        // triangles and differ in their proportions alone.
        var model = new Model("thing", [.. ball.Vertices.Select(vertex => new ModelVertex(vertex.Position * new Vector3(width, 1, 1), vertex.Normal, default, vertex.Color))], ball.Triangles);

        Assert.Equal(castsItsOwn, Blob.Of(model).Model == model);
    }
}
