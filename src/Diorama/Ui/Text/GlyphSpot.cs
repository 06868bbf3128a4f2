namespace Diorama.Ui;

/// <param name="Glyph">Its place in the atlas.</param>
/// <param name="Area">Where it is drawn, in the measures of its node.</param>
/// <param name="Size">Font size, from which the drawing takes the sharpness of the edge.</param>
internal readonly record struct GlyphSpot(Area Glyph, Area Area, float Size, Rgba Top, Rgba Bottom);
