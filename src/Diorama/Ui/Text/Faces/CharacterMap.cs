/*
 * Reads a font's character table once, in the constructor, into a dictionary that Find queries.
 * Subtables of formats 4 and 12 are used, and for a character in several of them the last glyph
 * other than 0 wins.
 */
namespace Diorama.Ui;

/// <summary>Maps characters to glyphs ("cmap").</summary>
internal sealed class CharacterMap
{
    private readonly Dictionary<int, int> _glyphs = [];

    public CharacterMap(FontData table)
    {
        for (var i = 0; i < table.Word(2); i++)
        {
            var part = table.From(table.Long(8 + 8 * i));
            if (part.Word(0) == 4)
                ReadSegments(part);
            else if (part.Word(0) == 12)
                ReadGroups(part);
        }
    }

    public int Find(int character) => _glyphs.GetValueOrDefault(character); // 0 if the font lacks it

    private void ReadSegments(FontData part)
    {
        // Twice the number of segments, so it is the byte length of each of the four parallel
        // arrays.
        var size = part.Word(6);
        for (var i = 0; i < size; i += 2)
        {
            var (last, first) = (part.Word(14 + i), part.Word(16 + size + i));
            var (shift, distance) = (part.Word(16 + 2 * size + i), part.Word(16 + 3 * size + i));
            for (var character = first; character <= last && character != 0xFFFF; character++)
            {
                var glyph = character;
                // The distance counts from its own place in the file, not from the start of the
                // subtable.
                if (distance != 0)
                    glyph = part.Word(16 + 3 * size + i + distance + 2 * (character - first));
                // The shift wraps at 65536: 65 + 65500 gives glyph 29. A 0 from the array stays 0,
                // or a missing character would get a glyph.
                if (distance == 0 || glyph != 0)
                    glyph = (glyph + shift) & 0xFFFF;
                Add(character, glyph);
            }
        }
    }

    private void ReadGroups(FontData part)
    {
        for (var i = 0; i < part.Long(12); i++)
        {
            var group = part.From(16 + 12 * i);
            for (var character = group.Long(0); character <= group.Long(4); character++)
                Add(character, group.Long(8) + character - group.Long(0));
        }
    }

    private void Add(int character, int glyph)
    {
        if (glyph != 0)
            _glyphs[character] = glyph;
    }
}
