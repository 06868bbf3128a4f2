using System.Numerics;

namespace Diorama.Ui;

/// <summary>A text after its layout, ready for drawing.</summary>
internal sealed class GlyphRun
{
    public List<GlyphSpot> Glyphs { get; } = [];

    public Rgba OutlineColor { get; set; }
    public float OutlineWidth { get; set; }
    public Rgba ShadowColor { get; set; }
    public Vector2 ShadowOffset { get; set; }
}
