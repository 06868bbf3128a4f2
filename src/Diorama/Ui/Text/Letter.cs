namespace Diorama.Ui;

/// <summary>A character before its layout. Measures are fractions of the text's font size.</summary>
/// <param name="Size">Relative to the rest of the text.</param>
/// <param name="Advance">Distance to the next letter.</param>
/// <param name="Shift">Distance from the letter's start to its glyph.</param>
/// <param name="Color">Null: the text's colour.</param>
internal readonly record struct Letter(int Character, Glyph Glyph, float Size, float Advance, float Shift, Rgba? Color, bool MayBreakAfter)
{
    public bool IsSpace => Character is ' ' or '\n';
    public bool EndsLine => Character == '\n';
}
