namespace Diorama.Ui;

/// <summary>One character of a text as it will be set. Measures are fractions of the text's font size.</summary>
/// <param name="Size">In comparison with the rest of the text.</param>
/// <param name="Advance">How far on the next letter stands.</param>
/// <param name="Shift">How far the glyph stands from the letter's beginning.</param>
/// <param name="Color">Null: the colour of the text.</param>
internal readonly record struct Letter(int Character, Glyph Glyph, float Size, float Advance, float Shift, Rgba? Color, bool MayBreakAfter)
{
    public bool IsSpace => Character is ' ' or '\n';
    public bool EndsLine => Character == '\n';
}
