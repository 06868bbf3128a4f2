using System.Numerics;

namespace Diorama.Ui;

/// <summary>A straight piece of a glyph's outline.</summary>
internal readonly record struct GlyphLine(Vector2 From, Vector2 To)
{
    // Splits a cubic curve into lines that deviate by less than a tenth of a pixel.
    public static void Add(List<GlyphLine> lines, Vector2 a, Vector2 b, Vector2 c, Vector2 d)
    {
        const float Tolerance = 0.08f;
        var bend = MathF.Max((a - 2 * b + c).Length(), (b - 2 * c + d).Length());
        var pieces = Math.Max(1, (int)MathF.Ceiling(MathF.Sqrt(0.75f * bend / Tolerance)));
        var from = a;
        for (var i = 1; i <= pieces; i++)
        {
            var t = (float)i / pieces;
            var u = 1 - t;
            var to = u * u * u * a + 3 * u * u * t * b + 3 * u * t * t * c + t * t * t * d;
            lines.Add(new GlyphLine(from, to));
            from = to;
        }
    }

    public static List<GlyphLine> Frame(Area box, float size, Vector2 origin)
    {
        const float Stroke = 0.06f;
        var lines = new List<GlyphLine>();
        AddBox(lines, origin + new Vector2(box.X, box.Y) * size, origin + new Vector2(box.X + box.Width, box.Y + box.Height) * size);
        // The inner box has the opposite direction, which makes it a hole.
        AddBox(lines, origin + new Vector2(box.X + box.Width - Stroke, box.Y + Stroke) * size, origin + new Vector2(box.X + Stroke, box.Y + box.Height - Stroke) * size);
        return lines;
    }

    private static void AddBox(List<GlyphLine> lines, Vector2 a, Vector2 b)
    {
        var c = new Vector2(b.X, a.Y);
        var d = new Vector2(a.X, b.Y);
        lines.AddRange([new(a, c), new(c, b), new(b, d), new(d, a)]);
    }
}
