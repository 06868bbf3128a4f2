namespace Diorama.Ui;

// From an area of the atlas to one in the node's coordinates. The font size determines the sharpness of the edges.
internal readonly record struct GlyphSpot(Area Glyph, Area Area, float Size, Rgba Top, Rgba Bottom);
