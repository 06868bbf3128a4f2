namespace Diorama.Ui;

// Measures are fractions of the text's font size. The shift leads from the letter's start to its glyph. Null is the text's colour.
internal readonly record struct Letter(int Character, Glyph Glyph, float Size, float Advance, float Shift, Rgba? Color, bool MayBreakAfter)
{
    public bool IsSpace => Character is ' ' or '\n';
    public bool EndsLine => Character == '\n';
}
