namespace Diorama.Ui;

// From an area of the atlas to one in the node's coordinates.
internal readonly record struct GlyphSpot(Area Glyph, Area Area, Rgba Top, Rgba Bottom);
