/*
 * Turns a string with optional markup into the letters that TextBlock breaks into lines. Read
 * works in two passes: ReadCharacters takes out the tags and notes size, colour and weight for
 * each remaining character, then a loop finds the glyphs, since kerning, numbers and line breaks
 * depend on neighbours. The fields are working memory of one call and are emptied at its end, so a
 * reader can't serve two calls at once.
 */
using System.Globalization;
using System.Text;

namespace Diorama.Ui;

/// <summary>Converts a text with markup to letters.</summary>
internal sealed class TextReader(FontSet fonts)
{
    // Width of the widest digit.
    private const float DigitCell = 0.58f;

    private readonly List<Rgba> _colors = [];
    private readonly List<float> _sizes = [];
    private readonly List<(int Character, float Size, Rgba? Color, bool Light)> _characters = [];
    /// <summary>
    /// Depth of open bold tags. It only switches the light font off, so bold changes nothing in a
    /// style that isn't light.
    /// </summary>
    private int _bold;

    public void Read(string text, TextStyle style, List<Letter> letters)
    {
        letters.Clear();
        ReadCharacters(text, style);
        var isJapanese = HasKana();
        for (var i = 0; i < _characters.Count; i++)
        {
            var (character, size, color, isLight) = _characters[i];
            var next = CharacterAt(i + 1);
            var glyph = fonts.Find(character == '\n' ? ' ' : character, isLight, IsNumber(i));
            var advance = character == '\n' ? 0 : glyph.Advance;
            var shift = 0f;
            // Consecutive spaces count as one, except in texts that the player types.
            if (character == ' ' && next == ' ' && !style.KeepsSpaces)
                advance = 0;
            // Centres the digit in its cell: at scale 1, an advance of 0.5 becomes 0.58 with a
            // shift of 0.04. Kerning is skipped, since it would make the widths differ again.
            if (style.FixedDigits && IsDigit(character))
            {
                shift = (DigitCell * glyph.Scale - advance) / 2;
                advance = DigitCell * glyph.Scale;
            }
            else if (glyph.Face != null && character > ' ' && next > ' ' && fonts.Find(next, isLight, IsNumber(i + 1)) is { } neighbour && neighbour.Face == glyph.Face)
                advance += glyph.Face.Kerning(glyph.Index, neighbour.Index) * glyph.Scale;
            letters.Add(new Letter(character, glyph, size, advance * size, shift * size, color, next != 0 && LineBreaks.Allowed(character, next, CharacterAt(i + 2), isJapanese)));
        }
        _characters.Clear();
    }

    private bool HasKana()
    {
        foreach (var (character, _, _, _) in _characters)
            if (LineBreaks.IsKana(character))
                return true;
        return false;
    }

    private void ReadCharacters(string text, TextStyle style)
    {
        for (var i = 0; i < text.Length;)
        {
            if (!style.IsVerbatim && text[i] is ('<' or '[') && ReadTag(text.AsSpan(i), style.FontSize) is > 0 and var length)
            {
                i += length;
                continue;
            }
            Rune.DecodeFromUtf16(text.AsSpan(i), out var rune, out var used);
            i += used;
            if (rune.Value != '\r')
                _characters.Add((rune.Value, _sizes.Count > 0 ? _sizes[^1] : 1, _colors.Count > 0 ? _colors[^1] : null, style.Light && _bold == 0));
        }
        // Tags left open end with the text and don't reach the next one.
        _colors.Clear();
        _sizes.Clear();
        _bold = 0;
    }

    private int ReadTag(ReadOnlySpan<char> text, float fontSize) // 0: no valid tag, so it is shown as text
    {
        var end = text.IndexOf(text[0] == '<' ? '>' : ']');
        // Covers both a missing closing bracket (-1) and an empty tag (1).
        if (end < 2)
            return 0;
        var tag = text[1..end];
        if (text[0] == '[' && !tag.TrimStart('/').StartsWith("color"))
            return 0;
        // A closing tag without an opening one is still known and vanishes from the text; the test
        // for 0 keeps the bold depth from going negative.
        var known = tag switch
        {
            "b" => ++_bold > 0,
            "/b" => _bold == 0 || --_bold >= 0,
            "/color" => Drop(_colors),
            "/size" => Drop(_sizes),
            _ when tag.StartsWith("color=") => ReadColor(tag[6..]),
            _ when tag.StartsWith("size=") => ReadSize(tag[5..], fontSize),
            _ => false,
        };
        return known ? end + 1 : 0;
    }

    private bool ReadColor(ReadOnlySpan<char> value)
    {
        if (value is not ['#', .. var digits] || digits.Length is not (6 or 8) || digits.ContainsAnyExcept("0123456789abcdefABCDEF"))
            return false;
        _colors.Add(Rgba.Hex(value.ToString()));
        return true;
    }

    private bool ReadSize(ReadOnlySpan<char> value, float fontSize)
    {
        if (!float.TryParse(value, CultureInfo.InvariantCulture, out var size) || size <= 0)
            return false;
        // The tag gives an absolute size: 76 in a text of size 38 is stored as 2. Nested sizes
        // replace each other instead of multiplying.
        _sizes.Add(size / fontSize);
        return true;
    }

    private static bool Drop<T>(List<T> values)
    {
        if (values.Count > 0)
            values.RemoveAt(values.Count - 1);
        return true;
    }

    /// <summary>
    /// 0 stands for the end of the text, which rules out kerning and a break after the last letter.
    /// </summary>
    private int CharacterAt(int index) => index < _characters.Count ? _characters[index].Character : 0;

    /// <summary>
    /// Currency symbols always count, the listed signs only beside a digit: the point in "1.5"
    /// does, the one in "Hi." doesn't.
    /// </summary>
    private bool IsNumber(int index)
    {
        var character = _characters[index].Character;
        return IsDigit(character) || CharUnicodeInfo.GetUnicodeCategory(character) == UnicodeCategory.CurrencySymbol
            || character is '.' or ',' or ':' or '/' or '%' or '+' or '-' or '×' && (index > 0 && IsDigit(_characters[index - 1].Character) || IsDigit(CharacterAt(index + 1)));
    }

    private static bool IsDigit(int character) => character is >= '0' and <= '9';
}
