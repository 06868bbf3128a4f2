namespace Diorama.Ui;

/// <param name="Place">In pixels of the atlas, from its upper left corner.</param>
/// <param name="Box">What the cell covers: fractions of the font size, from the start of the glyph on its baseline, y up.</param>
internal sealed record GlyphCell(Area Place, Area Box);
