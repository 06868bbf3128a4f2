/*
 * Turns the lines of a TextBlock into spots that map atlas cells to places in the rectangle. Set
 * takes the first baseline from FirstBaseline, goes down line by line and asks LineStart where
 * each begins. The block must already be broken for this font size, which scales its fractional
 * measures here. Y grows upwards.
 */
namespace Diorama.Ui;

/// <summary>Positions the letters of a text in a rectangle.</summary>
internal static class TextSetter
{
    public static void Set(TextBlock block, float fontSize, Area area, TextAlign align, Rgba top, Rgba bottom, GlyphAtlas atlas, List<GlyphSpot> glyphs)
    {
        glyphs.Clear();
        var baseline = FirstBaseline(block, fontSize, area, align);
        for (var i = 0; i < block.Lines.Count; i++)
        {
            var line = block.Lines[i];
            // The distance depends on the lower line's own size: 48 at font size 40 and size 1.
            if (i > 0)
                baseline -= line.Size * TextBlock.LineHeight * fontSize;
            var x = LineStart(area, align, line.Width * fontSize);
            for (var j = line.From; j < line.End; j++)
            {
                var letter = block.Letters[j];
                var size = fontSize * letter.Size;
                // A letter without a cell draws nothing, but still takes its width below.
                if (atlas.Find(letter.Glyph, size) is { } cell)
                {
                    // The box is relative to the baseline. Parts below it or above the capitals
                    // give shares outside 0 to 1, which continue the blend; Part then limits the
                    // channels.
                    var box = cell.Box;
                    var place = new Area(x + letter.Shift * fontSize + box.X * size, baseline + box.Y * size, box.Width * size, box.Height * size);
                    glyphs.Add(new GlyphSpot(
                        cell.Place,
                        place,
                        letter.Color ?? Blend(bottom, top, (box.Y + box.Height) / TextBlock.CapHeight),
                        letter.Color ?? Blend(bottom, top, box.Y / TextBlock.CapHeight)));
                }
                x += letter.Advance * fontSize;
            }
        }
    }

    private static float FirstBaseline(TextBlock block, float fontSize, Area area, TextAlign align)
    {
        const float Lead = (TextBlock.LineHeight - TextBlock.CapHeight) / 2;
        if (block.Lines.Count == 0)
            return area.Y;
        var first = block.Lines[0].Size;
        var below = block.Size.Y - first * TextBlock.LineHeight;
        // At font size 40 and size 1, the first baseline is 38 below the top edge, or the last one
        // 10 above the bottom edge. Centred in a height of 100, a single line has its baseline at
        // 36 and its capitals reach 64.
        return align switch
        {
            TextAlign.TopLeft or TextAlign.Top or TextAlign.TopRight => area.Y + area.Height - (Lead + TextBlock.CapHeight) * first * fontSize,
            TextAlign.BottomLeft or TextAlign.Bottom or TextAlign.BottomRight => area.Y + (below + Lead * block.Lines[^1].Size) * fontSize,
            // The capitals are centred instead of the line, which looks right on buttons.
            _ => area.Y + area.Height / 2 + (below - TextBlock.CapHeight * first) / 2 * fontSize,
        };
    }

    private static float LineStart(Area area, TextAlign align, float width) => align switch
    {
        TextAlign.TopLeft or TextAlign.Left or TextAlign.BottomLeft => area.X,
        TextAlign.TopRight or TextAlign.Right or TextAlign.BottomRight => area.X + area.Width - width,
        _ => area.X + (area.Width - width) / 2,
    };

    private static Rgba Blend(Rgba from, Rgba to, float share) => from == to
        ? from
        : new Rgba(Part(from.R, to.R, share), Part(from.G, to.G, share), Part(from.B, to.B, share), Part(from.A, to.A, share));

    private static float Part(float from, float to, float share) => Math.Clamp(float.Lerp(from, to, share), 0, 1);
}
