namespace Diorama.Ui;

// The place is in atlas pixels, from the upper left corner. The box is in fractions of the font size, from the glyph's start on the baseline, y up.
internal sealed record GlyphCell(Area Place, Area Box);
