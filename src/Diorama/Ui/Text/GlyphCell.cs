namespace Diorama.Ui;

/// <param name="Place">In atlas pixels, from the upper left corner.</param>
/// <param name="Box">The covered area in fractions of the font size, from the glyph's start on the baseline, y up.</param>
internal sealed record GlyphCell(Area Place, Area Box);
