/*
 * Builds bounding rectangles from points and joins, intersects and compares them.
 */
using System.Numerics;

namespace Diorama.Drawing;

/// <summary>An axis-aligned rectangle around points, in their units.</summary>
internal readonly record struct Box(Vector2 Low, Vector2 High)
{
    /// <summary>
    /// Low lies above High, so the first point added sets both corners. Around returns this for no
    /// points.
    /// </summary>
    public static Box Nothing { get; } = new(new Vector2(float.MaxValue), new Vector2(float.MinValue));

    public bool IsEmpty => Low.X >= High.X || Low.Y >= High.Y;

    public static Box Around(ReadOnlySpan<Vector2> points)
    {
        var box = Nothing;
        foreach (var point in points)
            box = box.With(point);
        return box;
    }

    /// <summary>
    /// Strict comparisons: boxes that share only an edge don't touch.
    /// </summary>
    public bool Touches(Box other) => Low.X < other.High.X && other.Low.X < High.X && Low.Y < other.High.Y && other.Low.Y < High.Y;
    public Box With(Vector2 point) => new(Vector2.Min(Low, point), Vector2.Max(High, point));
    public Box With(Box other) => new(Vector2.Min(Low, other.Low), Vector2.Max(High, other.High));
    /// <summary>
    /// Without overlap, Low passes High: 0 to 2 within 5 to 8 gives 5 to 2, which IsEmpty reports.
    /// </summary>
    public Box Within(Box other) => new(Vector2.Max(Low, other.Low), Vector2.Min(High, other.High));
}
