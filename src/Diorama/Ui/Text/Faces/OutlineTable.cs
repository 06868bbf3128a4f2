/*
 * Turns the outlines of a font into lines. Trace finds the glyph's data and either reads its
 * contours or, for a glyph made of others, calls itself for each part with a combined matrix. For
 * contours, ReadCorners decodes the packed points and Close walks around each contour, passing
 * curves to Bend. The result is appended to the caller's list.
 */
using System.Numerics;

namespace Diorama.Ui;

/// <summary>The outlines of all glyphs ("glyf" and "loca"), in font units.</summary>
internal sealed class OutlineTable(FontData shapes, FontData places, bool longPlaces)
{
    private const int OnLine = 1, ShortX = 2, ShortY = 4, Repeated = 8, SameX = 16, SameY = 32;
    private const int WordPlaces = 1, PlacesAreDistances = 2, OneScale = 8, MoreParts = 32, TwoScales = 64, FullMatrix = 128;

    private readonly record struct Corner(Vector2 Place, bool IsOnLine);

    public FontData? Find(int glyph) // null without an outline, like the space
    {
        // A glyph ends where the next one starts, so equal offsets mean no outline. The short form
        // stores half the offset: 150 means byte 300.
        var (start, end) = longPlaces
            ? (places.Long(4 * glyph), places.Long(4 * glyph + 4))
            : (2 * places.Word(2 * glyph), 2 * places.Word(2 * glyph + 2));
        return start == end ? null : shapes.From(start);
    }

    // The matrix converts font units to those of the result.
    public void Trace(int glyph, Matrix3x2 way, List<GlyphLine> lines)
    {
        if (Find(glyph) is not { } shape)
            return;
        var contours = shape.Short(0);
        // A negative count marks a glyph composed of other glyphs.
        if (contours < 0)
            TraceParts(shape, way, lines);
        else if (contours > 0)
            TraceContours(shape, contours, way, lines);
    }

    private void TraceParts(FontData shape, Matrix3x2 way, List<GlyphLine> lines)
    {
        // Skips the contour count and the four numbers of the box.
        var at = 10;
        int kind;
        do
        {
            kind = shape.Word(at);
            var part = shape.Word(at + 2);
            at += 4;
            // The short form has signed bytes: 0xFF is -1.
            var place = (kind & WordPlaces) != 0
                ? new Vector2(shape.Short(at), shape.Short(at + 2))
                : new Vector2((sbyte)shape.Byte(at), (sbyte)shape.Byte(at + 1));
            at += (kind & WordPlaces) != 0 ? 4 : 2;

            var own = Matrix3x2.Identity;
            if ((kind & OneScale) != 0)
                own.M11 = own.M22 = shape.Share(at);
            else if ((kind & TwoScales) != 0)
                (own.M11, own.M22) = (shape.Share(at), shape.Share(at + 2));
            else if ((kind & FullMatrix) != 0)
                (own.M11, own.M12, own.M21, own.M22) = (shape.Share(at), shape.Share(at + 2), shape.Share(at + 4), shape.Share(at + 6));
            // Must test the flags in the same order as above, or the next part would be read from
            // the wrong byte.
            at += (kind & OneScale) != 0 ? 2 : (kind & TwoScales) != 0 ? 4 : (kind & FullMatrix) != 0 ? 8 : 0;
            if ((kind & PlacesAreDistances) != 0)
                own.Translation = place;
            // The part's own matrix comes first, then that of the whole glyph. Parts can consist
            // of parts themselves.
            Trace(part, own * way, lines);
        } while ((kind & MoreParts) != 0);
    }

    private static void TraceContours(FontData shape, int contours, Matrix3x2 way, List<GlyphLine> lines)
    {
        var corners = ReadCorners(shape, contours, way);
        var start = 0;
        for (var i = 0; i < contours; i++)
        {
            // The font stores the last point of each contour: 3 and 7 give the ranges 0..4 and
            // 4..8.
            var end = shape.Word(10 + 2 * i) + 1;
            Close(corners.AsSpan(start..end), lines);
            start = end;
        }
    }

    private static Corner[] ReadCorners(FontData shape, int contours, Matrix3x2 way)
    {
        // The last contour's last point is also the last of the glyph.
        var count = shape.Word(8 + 2 * contours) + 1;
        var at = 10 + 2 * contours;
        // Skips the hinting instructions, which are preceded by their length.
        at += 2 + shape.Word(at);

        var kinds = new byte[count];
        for (var i = 0; i < count; i++)
        {
            kinds[i] = shape.Byte(at++);
            if ((kinds[i] & Repeated) == 0)
                continue;
            // The next byte says how often the flags repeat. At i = 2 with 3 repeats, points 3 to
            // 5 are filled and the outer loop goes on at 6.
            for (var again = shape.Byte(at++); again > 0; again--, i++)
                kinds[i + 1] = kinds[i];
        }

        // All x distances precede all y distances, so the order of these two calls matters; at
        // carries the position from one to the other.
        var across = ReadDistances(shape, ref at, kinds, ShortX, SameX);
        var up = ReadDistances(shape, ref at, kinds, ShortY, SameY);
        var corners = new Corner[count];
        for (var i = 0; i < count; i++)
            corners[i] = new Corner(Vector2.Transform(new Vector2(across[i], up[i]), way), (kinds[i] & OnLine) != 0);
        return corners;
    }

    /// <summary>
    /// Sums up the distances from point to point. The flag isSame has two meanings: for a one-byte
    /// distance it is the plus sign, otherwise it says that the coordinate stays and takes no
    /// bytes. A byte 5 with the flag and then a byte 3 without it give 5 and 2.
    /// </summary>
    private static int[] ReadDistances(FontData shape, ref int at, byte[] kinds, int isShort, int isSame)
    {
        var places = new int[kinds.Length];
        var place = 0;
        for (var i = 0; i < kinds.Length; i++)
        {
            if ((kinds[i] & isShort) != 0)
            {
                place += (kinds[i] & isSame) != 0 ? shape.Byte(at) : -shape.Byte(at);
                at++;
            }
            else if ((kinds[i] & isSame) == 0)
            {
                place += shape.Short(at);
                at += 2;
            }
            places[i] = place;
        }
        return places;
    }

    // Between two neighbouring control points, there is an implicit point on the curve halfway between them.
    private static void Close(ReadOnlySpan<Corner> corners, List<GlyphLine> lines)
    {
        // Running backwards leaves the first corner on the line in begin, or -1 if there is none.
        var begin = -1;
        for (var i = corners.Length - 1; i >= 0; i--)
        {
            if (corners[i].IsOnLine)
                begin = i;
        }
        var from = begin >= 0 ? corners[begin].Place : (corners[^1].Place + corners[0].Place) / 2;
        var home = from;
        Vector2? bend = null;
        // Visits begin last, which closes the contour. With begin = -1, the walk goes from corner
        // 0 to the last one.
        for (var i = 1; i <= corners.Length; i++)
        {
            var corner = corners[(begin + i) % corners.Length];
            if (bend is { } over)
            {
                Bend(lines, ref from, over, corner.IsOnLine ? corner.Place : (over + corner.Place) / 2);
            }
            else if (corner.IsOnLine)
            {
                lines.Add(new GlyphLine(from, corner.Place));
                from = corner.Place;
            }
            bend = corner.IsOnLine ? null : corner.Place;
        }
        // Only a contour without any corner on the line still has an open bend here.
        if (bend is { } open)
            Bend(lines, ref from, open, home);
    }

    private static void Bend(List<GlyphLine> lines, ref Vector2 from, Vector2 over, Vector2 to)
    {
        // The font's curves have one control point; GlyphLine takes two.
        GlyphLine.Add(lines, from, Vector2.Lerp(from, over, 2 / 3f), Vector2.Lerp(to, over, 2 / 3f), to);
        from = to;
    }
}
