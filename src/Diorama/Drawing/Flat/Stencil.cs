/*
 * Holds nested clips as a stack of outlines in view coordinates. Push cuts a new clip by the
 * current one before storing it, so the top outline already contains the effect of all outer ones
 * and Cut needs no other. Cut goes around that outline and removes what lies outside each edge.
 * This works only for a convex, counter-clockwise outline, which is why Push corrects the
 * direction.
 */
using System.Numerics;
using System.Runtime.InteropServices;

namespace Diorama.Drawing.Flat;

/// <summary>The current clipping area, convex and counter-clockwise. Shapes are cut on the CPU, so that clips cost no draw call and may be rotated.</summary>
internal sealed class Stencil
{
    // Each clip adds at most one corner. Shapes have up to five, and clips are rarely nested more than four deep.
    public const int MaxCorners = 32;

    /// <summary>
    /// The outlines lie one after another in this list, and the other one holds the index at which
    /// each begins.
    /// </summary>
    private readonly List<Vector2> _corners = [];
    private readonly List<int> _starts = [];

    public bool IsOpen => _starts.Count == 0;

    public Box Box => Box.Around(Outline);

    /// <summary>
    /// Needs at least one clip. The span points into the list, so it must not be used after the
    /// list changes.
    /// </summary>
    private ReadOnlySpan<Vector2> Outline => CollectionsMarshal.AsSpan(_corners)[_starts[^1]..];

    public void Push(ReadOnlySpan<FlatPoint> area)
    {
        Span<FlatPoint> shape = stackalloc FlatPoint[MaxCorners];
        area.CopyTo(shape);
        // Must come before the new start is added, as Cut takes the last outline for the current
        // clip.
        shape = shape[..Cut(shape, area.Length)];
        _starts.Add(_corners.Count);
        foreach (var point in shape)
            _corners.Add(point.Place);
        // A mirrored transform reverses the direction. The inner sides of the edges would then
        // point outwards, and Cut would remove what should stay.
        if (TurnsClockwise(shape))
            _corners.Reverse(_starts[^1], shape.Length);
    }

    public void Pop()
    {
        _corners.RemoveRange(_starts[^1], _corners.Count - _starts[^1]);
        _starts.RemoveAt(_starts.Count - 1);
    }

    public void Clear()
    {
        _corners.Clear();
        _starts.Clear();
    }

    /// <summary>
    /// Changes the shape in place. The span needs room beyond count, because an edge can add a
    /// corner.
    /// </summary>
    public int Cut(Span<FlatPoint> shape, int count) // returns the new number of corners
    {
        if (IsOpen)
            return count;
        var outline = Outline;
        // The clips have no area in common, so nothing is visible.
        if (outline.Length < 3)
            return 0;
        Span<FlatPoint> before = stackalloc FlatPoint[MaxCorners];
        for (var i = 0; i < outline.Length && count > 0; i++)
        {
            var from = outline[i];
            var way = outline[(i + 1) % outline.Length] - from;
            // The edge turned left by 90 degrees: (1, 0) becomes (0, 1), which is inside for a
            // counter-clockwise outline.
            var inwards = new Vector2(-way.Y, way.X);
            if (IsInside(shape[..count], from, inwards))
                continue;
            // CutAt writes into the shape while it still reads the old corners, so it reads from a
            // copy.
            shape[..count].CopyTo(before);
            count = CutAt(before[..count], shape, from, inwards);
        }

        return count;
    }

    private static bool IsInside(ReadOnlySpan<FlatPoint> shape, Vector2 from, Vector2 inwards)
    {
        foreach (var point in shape)
            if (Vector2.Dot(point.Place - from, inwards) < 0)
                return false;
        return true;
    }

    private static int CutAt(ReadOnlySpan<FlatPoint> shape, Span<FlatPoint> result, Vector2 from, Vector2 inwards)
    {
        var count = 0;
        for (var i = 0; i < shape.Length; i++)
        {
            var (point, next) = (shape[i], shape[(i + 1) % shape.Length]);
            // Negative is outside. The values are scaled by the edge's length, which cancels out
            // in the share below.
            var (depth, nextDepth) = (Vector2.Dot(point.Place - from, inwards), Vector2.Dot(next.Place - from, inwards));
            if (depth >= 0 && count < result.Length)
                result[count++] = point;
            // The side crosses the edge here: depths 3 and -1 put the new corner at 3 / 4 of the
            // way. Their signs differ, so the divisor is not zero.
            if (depth >= 0 != nextDepth >= 0 && count < result.Length)
                result[count++] = FlatPoint.Between(point, next, depth / (depth - nextDepth));
        }

        return count;
    }

    private static bool TurnsClockwise(ReadOnlySpan<FlatPoint> shape)
    {
        var area = 0f;
        for (var i = 0; i < shape.Length; i++)
        {
            var (a, b) = (shape[i].Place, shape[(i + 1) % shape.Length].Place);
            // Sums up twice the signed area, which is negative for clockwise corners.
            area += a.X * b.Y - a.Y * b.X;
        }

        return area < 0;
    }
}
