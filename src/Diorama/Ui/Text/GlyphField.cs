using System.Numerics;

namespace Diorama.Ui;

/// <summary>Draws the distance field of one glyph.</summary>
internal static class GlyphField
{
    /// <param name="lines">The outline in pixels, (0, 0) in the lower left corner of the result.</param>
    /// <param name="pixels">Where to draw, upper row first.</param>
    public static void Draw(List<GlyphLine> lines, Span<byte> pixels, int width, int height, int stride)
    {
        var distances = new float[width * height];
        Array.Fill(distances, float.MaxValue);
        var turns = new int[(width + 1) * height];
        foreach (var line in lines)
        {
            CountTurns(line, turns, width, height);
            Measure(line, distances, width, height);
        }

        for (var y = 0; y < height; y++)
        {
            var row = pixels[((height - 1 - y) * stride)..];
            var turn = 0;
            for (var x = 0; x < width; x++)
            {
                turn += turns[y * (width + 1) + x];
                var distance = MathF.Sqrt(distances[y * width + x]);
                var value = GlyphAtlas.Edge + (turn != 0 ? distance : -distance) / GlyphAtlas.Range;
                row[x] = (byte)(Math.Clamp(value, 0, 1) * 255 + 0.5f);
            }
        }
    }

    /// <summary>Notes for each row where the line is crossed, and in which direction. Summed up from the left, that tells inside from outside.</summary>
    private static void CountTurns(GlyphLine line, int[] turns, int width, int height)
    {
        var (low, high, turn) = line.From.Y < line.To.Y ? (line.From, line.To, 1) : (line.To, line.From, -1);
        var first = Math.Max(0, (int)MathF.Ceiling(low.Y - 0.5f));
        for (var y = first; y < height && y + 0.5f < high.Y; y++)
        {
            var x = low.X + (high.X - low.X) * (y + 0.5f - low.Y) / (high.Y - low.Y);
            turns[y * (width + 1) + Math.Clamp((int)MathF.Ceiling(x - 0.5f), 0, width)] += turn;
        }
    }

    private static void Measure(GlyphLine line, float[] distances, int width, int height)
    {
        const float Reach = GlyphAtlas.Edge * GlyphAtlas.Range + 1;
        var low = Vector2.Min(line.From, line.To) - new Vector2(Reach);
        var high = Vector2.Max(line.From, line.To) + new Vector2(Reach);
        var right = Math.Min(width, (int)high.X + 1);
        var top = Math.Min(height, (int)high.Y + 1);
        for (var y = Math.Max(0, (int)low.Y); y < top; y++)
        {
            for (var x = Math.Max(0, (int)low.X); x < right; x++)
            {
                ref var nearest = ref distances[y * width + x];
                nearest = MathF.Min(nearest, line.SquaredDistance(new Vector2(x + 0.5f, y + 0.5f)));
            }
        }
    }
}
