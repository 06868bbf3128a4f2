namespace Diorama.Ui;

/// <summary>Splits letters at the stops of a gradient, since each drawn piece can blend only two colours.</summary>
internal static class GradientSetter
{
    // Pieces end slightly before a stop, so that both sides of a hard edge keep their colour.
    private const float Nearly = 1e-4f;

    public static void Set(List<GlyphSpot> glyphs, TextGradient gradient)
    {
        var (low, high) = (float.MaxValue, float.MinValue);
        foreach (var glyph in glyphs)
        {
            var (bottom, top) = Span(glyph);
            (low, high) = (MathF.Min(low, bottom), MathF.Max(high, top));
        }

        for (var i = glyphs.Count - 1; i >= 0; i--)
        {
            var glyph = glyphs[i];
            if (gradient.PerLetter)
                (low, high) = Span(glyph);
            var (from, end) = (glyph.Area.Y, glyph.Area.Y + glyph.Area.Height);
            foreach (var stop in gradient.Stops)
            {
                var height = float.Lerp(low, high, stop.At);
                if (height <= from || height >= end)
                    continue;
                glyphs.Add(Cut(glyph, from, height));
                from = height;
            }
            glyphs[i] = Cut(glyph, from, end);
        }

        GlyphSpot Cut(GlyphSpot glyph, float from, float end)
        {
            var (area, source) = (glyph.Area, glyph.Glyph);
            var scale = source.Height / area.Height;
            return glyph with
            {
                Area = area with { Y = from, Height = end - from },
                Glyph = source with { Y = source.Y + (area.Y + area.Height - end) * scale, Height = (end - from) * scale },
                Top = gradient.ColorAt((end - low) / (high - low) - Nearly),
                Bottom = gradient.ColorAt((from - low) / (high - low) + Nearly),
            };
        }
    }

    // The lower and upper end of the letter, without the margin in the atlas.
    private static (float Low, float High) Span(GlyphSpot glyph)
    {
        var room = GlyphAtlas.Reach * glyph.Area.Height / glyph.Glyph.Height;
        return (glyph.Area.Y + room, glyph.Area.Y + glyph.Area.Height - room);
    }
}
