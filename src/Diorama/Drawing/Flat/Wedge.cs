using System.Numerics;

namespace Diorama.Drawing.Flat;

/// <summary>Cuts a rectangle like a pie chart.</summary>
internal static class Wedge
{
    public const int MaxCorners = 6;

    // The points on the rectangle's edge, clockwise. Together with the centre they form the slice. Start and length are in turns, from the top.
    public static int Edge(Area area, float start, float length, Span<Vector2> points)
    {
        var half = new Vector2(area.Width, area.Height) / 2;
        var corner = MathF.Atan2(half.X, half.Y) / MathF.Tau;
        ReadOnlySpan<float> corners = [corner, 0.5f - corner, 0.5f + corner, 1 - corner];
        start -= MathF.Floor(start);
        var count = 0;
        points[count++] = At(start);
        for (var i = 0; i < 8; i++)
        {
            var turn = corners[i % 4] + i / 4;
            if (turn > start && turn < start + length)
                points[count++] = At(turn);
        }

        points[count++] = At(start + length);
        return count;

        Vector2 At(float turn)
        {
            var (x, y) = MathF.SinCos(turn * MathF.Tau);
            var reach = MathF.Min(half.X / MathF.Max(MathF.Abs(x), 1e-6f), half.Y / MathF.Max(MathF.Abs(y), 1e-6f));
            return area.Center + new Vector2(x, y) * reach;
        }
    }
}
