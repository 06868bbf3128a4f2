/*
 * Builds the outline in three passes from the shapes that ShapeEffect supplies. Paint draws them
 * into one temporary surface, draws them again with that result as "widened" into the second, and
 * finally draws the picture with the second as "edge".
 */
using Diorama;
using Diorama.Drawing;

namespace Ternalis;

/// <summary>A sharp outline around objects of the layer <see cref="Consts.LAYER_Model"/>.</summary>
public sealed class Outline_Color : ShapeEffect
{
    /// <summary>
    /// Pass numbers of the shader; they must match the order of its passes.
    /// </summary>
    private const int Widen = 0, Edge = 1, Combine = 2;

    public Outline_Color() => shader = "shaders/outline_edge";

    public Rgba edgeColor { get; set; } = new(1, 1, 1);
    public float EdgeWidth { get; set; } = 1; // pixels

    protected override string CameraName => "AdditionalCam";

    protected override int Layer => Consts.LAYER_Model;

    /// <summary>
    /// Null if there is no such child or it has no camera; ShapeEffect then creates one.
    /// </summary>
    protected override Camera? PlacedCamera => Node.Child(CameraName)?.Get<Camera>();

    protected override void Paint(Filter material, Surface shapes, Surface source, Surface target)
    {
        var (wide, edge) = Between(shapes.Width, shapes.Height);
        material.Set("outlineWidth", EdgeWidth);
        material.Set("edgeColor", edgeColor);
        material.Draw(shapes, wide, Widen);
        material.Set("widened", wide);
        material.Draw(shapes, edge, Edge);
        material.Set("edge", edge);
        material.Draw(source, target, Combine);
    }
}
