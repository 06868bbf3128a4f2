namespace Diorama.Ui;

/// <param name="Glyph">Area in the atlas.</param>
/// <param name="Area">Target area in the node's coordinates.</param>
/// <param name="Size">Font size, which determines the sharpness of the edges.</param>
internal readonly record struct GlyphSpot(Area Glyph, Area Area, float Size, Rgba Top, Rgba Bottom);
