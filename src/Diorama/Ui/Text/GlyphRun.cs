using System.Numerics;

namespace Diorama.Ui;

/// <summary>A laid-out text, ready to be drawn from the glyph atlas.</summary>
internal sealed class GlyphRun
{
    public List<GlyphSpot> Glyphs { get; } = [];

    public Rgba OutlineColor { get; set; }
    public float OutlineWidth { get; set; }
    public Rgba ShadowColor { get; set; }
    public Vector2 ShadowOffset { get; set; }
}
