/*
 * Draws an outline as a distance field, in which each pixel tells how far it is from the edge and
 * on which side. CountTurns finds the pixels inside, WithoutInnerEdges removes edges hidden by
 * overlapping parts, and Measure lowers the squared distances line by line. Draw then joins side
 * and distance into bytes. The turns come from the full outline even when the distances use the
 * reduced one.
 */
using System.Numerics;
using System.Runtime.CompilerServices;

namespace Diorama.Ui;

// The inner loops are fully optimized from the first call, since the first window needs all its letters in one frame.
internal static class GlyphField
{
    // The outline is in pixels, from the lower left corner of the result. The target begins with the top row.
    public static void Draw(List<GlyphLine> lines, Span<byte> pixels, int width, int height, int stride)
    {
        var turns = CountTurns(lines, width, height);
        // Some letters consist of overlapping parts. Edges inside the letter must be ignored.
        if (turns.AsSpan().ContainsAnyExceptInRange(-1, 1))
            lines = WithoutInnerEdges(lines);
        // Rows are padded to whole vectors.
        var row = (width + Vector<float>.Count - 1) / Vector<float>.Count * Vector<float>.Count;
        // With vectors of 8 floats, a width of 50 gives rows of 56, so Measure can write whole
        // vectors without touching the next row.
        var distances = new float[row * height];
        // Pixels that no line reaches keep this value and end up as 0 or 255.
        Array.Fill(distances, float.MaxValue);
        foreach (var line in lines)
            Measure(line, distances, row, height);

        for (var y = 0; y < height; y++)
        {
            // The outline's y points up, but the target starts with the top row.
            var target = pixels[((height - 1 - y) * stride)..];
            for (var x = 0; x < width; x++)
            {
                var distance = MathF.Sqrt(distances[y * row + x]);
                // The edge itself becomes 182. Two pixels inside give 10/14 + 2/14, so 219, and
                // two pixels outside give 146.
                var value = GlyphAtlas.Edge + (turns[y * width + x] != 0 ? distance : -distance) / GlyphAtlas.Range;
                target[x] = (byte)(Math.Clamp(value, 0, 1) * 255 + 0.5f);
            }
        }
    }

    // The winding number of each pixel. 0: outside.
    private static int[] CountTurns(List<GlyphLine> lines, int width, int height)
    {
        var turns = new int[width * height];
        foreach (var line in lines)
        {
            var (low, high, turn) = line.From.Y < line.To.Y ? (line.From, line.To, 1) : (line.To, line.From, -1);
            var first = Math.Max(0, (int)MathF.Ceiling(low.Y - 0.5f));
            // Takes the pixel centres from low up to but not including high, so a corner shared by
            // two lines counts once. A horizontal line gets no row, which also avoids a division
            // by zero.
            for (var y = first; y < height && y + 0.5f < high.Y; y++)
            {
                var x = low.X + (high.X - low.X) * (y + 0.5f - low.Y) / (high.Y - low.Y);
                // The first pixel whose centre is not left of the crossing: 3.2 gives column 3.
                // Crossings left of the image count from column 0; those to the right affect no
                // pixel.
                var column = Math.Max(0, (int)MathF.Ceiling(x - 0.5f));
                if (column < width)
                    turns[y * width + column] += turn;
            }
        }
        // Each crossing counts for all pixels to its right, so a running sum, restarted in every
        // row, gives the winding number.
        for (var i = 1; i < turns.Length; i++)
        {
            if (i % width != 0)
                turns[i] += turns[i - 1];
        }
        return turns;
    }

    private static List<GlyphLine> WithoutInnerEdges(List<GlyphLine> lines)
    {
        var edges = new List<GlyphLine>();
        foreach (var line in lines)
        {
            // Lines are split, since an edge may enter another part halfway.
            var pieces = Math.Max(1, (int)Vector2.Distance(line.From, line.To));
            for (var i = 0; i < pieces; i++)
            {
                var piece = new GlyphLine(Vector2.Lerp(line.From, line.To, (float)i / pieces), Vector2.Lerp(line.From, line.To, (i + 1f) / pieces));
                var along = piece.To - piece.From;
                var aside = along == Vector2.Zero ? along : Vector2.Normalize(new Vector2(along.Y, -along.X)) * 0.1f;
                var middle = (piece.From + piece.To) / 2;
                // Looks 0.1 pixels to both sides of the piece. If neither side is outside, the
                // piece lies within the letter and would leave a false edge there.
                if (Turns(middle + aside, lines) == 0 || Turns(middle - aside, lines) == 0)
                    edges.Add(piece);
            }
        }
        return edges;
    }

    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    private static int Turns(Vector2 point, List<GlyphLine> lines)
    {
        var turns = 0;
        foreach (var (from, to) in lines)
        {
            // Counts the lines that cross the point's height to its left. The first test fails for
            // horizontal lines, so the division never sees 0.
            if (from.Y <= point.Y != to.Y <= point.Y && from.X + (to.X - from.X) * (point.Y - from.Y) / (to.Y - from.Y) < point.X)
                turns += from.Y < to.Y ? 1 : -1;
        }
        return turns;
    }

    // Stores the squared distance to a line for all pixels in range.
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    private static void Measure(GlyphLine line, float[] distances, int row, int height)
    {
        // One pixel more than the distance at which the value outside falls to 0.
        const float Reach = GlyphAtlas.Edge * GlyphAtlas.Range + 1;
        var low = Vector2.Min(line.From, line.To) - new Vector2(Reach);
        var high = Vector2.Max(line.From, line.To) + new Vector2(Reach);
        // Rounded down to a multiple of the vector size, like the row length, so the last vector
        // ends within the row.
        var left = Math.Max(0, (int)low.X) / Vector<float>.Count * Vector<float>.Count;
        var right = Math.Min(row, (int)high.X + 1);
        var top = Math.Min(height, (int)high.Y + 1);

        var along = line.To - line.From;
        // The lower limit keeps a line without length from dividing by zero; it is then measured
        // as a point.
        var perLength = 1 / MathF.Max(along.LengthSquared(), 1e-12f);
        for (var y = Math.Max(0, (int)low.Y); y < top; y++)
        {
            var awayY = y + 0.5f - line.From.Y;
            for (var x = left; x < right; x += Vector<float>.Count)
            {
                var awayX = Vector<float>.Indices + new Vector<float>(x + 0.5f - line.From.X);
                // The nearest place on the line, from 0 at its start to 1 at its end. For a line
                // from x = 2 to 6 and a pixel at 7.5, 1.375 is cut to 1 and the miss is 1.5.
                var share = Vector.Min(Vector.Max((awayX * along.X + new Vector<float>(awayY * along.Y)) * perLength, Vector<float>.Zero), Vector<float>.One);
                var missX = awayX - share * along.X;
                var missY = new Vector<float>(awayY) - share * along.Y;
                var cells = distances.AsSpan(y * row + x);
                Vector.Min(new Vector<float>(cells), missX * missX + missY * missY).CopyTo(cells);
            }
        }
    }
}
