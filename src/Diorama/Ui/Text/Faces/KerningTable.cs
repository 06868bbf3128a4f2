/*
 * Finds the kerning of two glyphs in a font's positioning table. The constructor follows the
 * "kern" features to their lookups and keeps the pair subtables in _parts. Find asks these in
 * order: Cover gives the left glyph's place, and Advance reads the distance for the pair, with
 * Class sorting glyphs into groups where needed.
 */
namespace Diorama.Ui;

/// <summary>The distances between pairs of glyphs, from the feature "kern" in the font's "GPOS" table.</summary>
internal sealed class KerningTable
{
    private const int Pairs = 2, Extension = 9;
    private const int AdvanceGiven = 4;

    private readonly List<FontData> _parts = [];

    public KerningTable(FontData table)
    {
        var features = table.At(6);
        var lookups = table.At(8);
        // Features may share a lookup. The set adds it once and keeps the lookups in the order of
        // their indices, which matters because Find takes the first match.
        var used = new SortedSet<int>();
        for (var i = 0; i < features.Word(0); i++)
        {
            var entry = features.From(2 + 6 * i);
            if (entry.Long(0) != 0x6B65726E) // "kern"
                continue;
            var feature = features.At(2 + 6 * i + 4);
            for (var j = 0; j < feature.Word(2); j++)
                used.Add(feature.Word(4 + 2 * j));
        }
        foreach (var index in used)
            AddParts(lookups.At(2 + 2 * index));
    }

    public int Find(int left, int right) // in font units
    {
        foreach (var part in _parts)
        {
            // A part with single pairs can lack this one and leave it to the next part. A part
            // with classes always answers once it covers the left glyph, even with 0.
            if (Cover(part.At(2), left) is { } place && Advance(part, place, left, right) is { } way)
                return way;
        }
        return 0;
    }

    private void AddParts(FontData lookup)
    {
        for (var i = 0; i < lookup.Word(4); i++)
        {
            var part = lookup.At(6 + 2 * i);
            var kind = lookup.Word(0);
            // An extension only wraps another subtable: its real kind is in the second word, its
            // place in a four-byte offset.
            if (kind == Extension)
                (kind, part) = (part.Word(2), part.From(part.Long(4)));
            if (kind == Pairs)
                _parts.Add(part);
        }
    }

    private static int? Advance(FontData part, int place, int left, int right) // null if this part lacks the pair
    {
        var (first, second) = (part.Word(4), part.Word(6));
        var firstSize = 2 * int.PopCount(first);
        var size = firstSize + 2 * int.PopCount(second);
        // Each set bit stands for a two-byte value, lower bits first. With first = 5, one value
        // precedes the advance, so it is at byte 2. -1 means that no advance is given.
        var inside = (first & AdvanceGiven) == 0 ? -1 : 2 * int.PopCount(first & (AdvanceGiven - 1));
        if (part.Word(0) == 1)
        {
            var set = part.At(10 + 2 * place);
            for (var i = 0; i < set.Word(0); i++)
            {
                var entry = set.From(2 + (2 + size) * i);
                if (entry.Word(0) == right)
                    return inside < 0 ? 0 : entry.Short(2 + inside);
            }
            return null;
        }
        var row = Class(part.At(8), left);
        var column = Class(part.At(10), right);
        // The matrix is stored row by row. Row 2 and column 3 of 5 columns, with size 2 and inside
        // 0, are at 16 + 13 * 2 = 42.
        return inside < 0 ? 0 : part.Short(16 + (row * part.Word(14) + column) * size + inside);
    }

    // The index of a glyph in a coverage table.
    private static int? Cover(FontData list, int glyph)
    {
        var isPlain = list.Word(0) == 1;
        for (var i = 0; i < list.Word(2); i++)
        {
            if (isPlain && list.Word(4 + 2 * i) == glyph)
                return i;
            // A range stores the index of its first glyph: in a range from 10 to 14 that starts at
            // index 3, glyph 12 has index 5.
            if (!isPlain && glyph >= list.Word(4 + 6 * i) && glyph <= list.Word(6 + 6 * i))
                return list.Word(8 + 6 * i) + glyph - list.Word(4 + 6 * i);
        }
        return null;
    }

    private static int Class(FontData classes, int glyph)
    {
        if (classes.Word(0) == 1)
        {
            var index = glyph - classes.Word(2);
            return index >= 0 && index < classes.Word(4) ? classes.Word(6 + 2 * index) : 0;
        }
        for (var i = 0; i < classes.Word(2); i++)
        {
            if (glyph >= classes.Word(4 + 6 * i) && glyph <= classes.Word(6 + 6 * i))
                return classes.Word(8 + 6 * i);
        }
        // Unlisted glyphs belong to class 0, which has its own row and column in the matrix.
        return 0;
    }
}
