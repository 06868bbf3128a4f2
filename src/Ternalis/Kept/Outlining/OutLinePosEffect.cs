using Diorama;
using Diorama.Drawing;

namespace Ternalis;

/// <summary>A soft glow around objects of the layer <see cref="Consts.LAYER_Additional"/>.</summary>
public sealed class OutLinePosEffect : ShapeEffect
{
    private const int Blur = 0, Combine = 1;

    public OutLinePosEffect() => shader = "shaders/outline_glow";

    public float samplerScale { get; set; } = 0.01f; // reach of each blur step, as a fraction of the picture
    public int downSample { get; init; } // each step halves the glow's resolution
    public int iteration { get; set; } // additional blur steps
    public Rgba outlineColor { get; set; } = new(0, 1, 0);

    protected override string CameraName => "additionalCam";

    protected override int Layer => Consts.LAYER_Additional;

    protected override int Shift => downSample;

    protected override void Paint(Filter material, Surface shapes, Surface source, Surface target)
    {
        var (upright, across) = Between(source.Width >> downSample, source.Height >> downSample);
        var blurred = shapes;
        for (var step = 0; step <= iteration; step++)
        {
            material.Set("offsets", 0, samplerScale);
            material.Draw(blurred, upright, Blur);
            material.Set("offsets", samplerScale);
            material.Draw(upright, across, Blur);
            blurred = across;
        }
        material.Set("shapes", shapes);
        material.Set("blurred", blurred);
        material.Set("outlineColor", outlineColor);
        material.Draw(source, target, Combine);
    }
}
