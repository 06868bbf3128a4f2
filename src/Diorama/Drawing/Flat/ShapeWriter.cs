/*
 * Takes rectangles and slices in a node's coordinates and writes them to a batch as four-cornered
 * pieces. AddShape moves the corners into the view with Place, lets Stencil cut them, and has the
 * pen create a vertex for each remaining corner. Place must therefore be set before a shape or
 * clip is added. Clips are stored in view coordinates, so they stay where they are when Place
 * changes.
 */
using System.Numerics;
using Diorama.Ui;

namespace Diorama.Drawing.Flat;

/// <summary>Transforms shapes from node to view coordinates, clips them, and writes their vertices.</summary>
internal sealed class ShapeWriter
{
    public Stencil Stencil { get; } = new();

    public Matrix4x4 Place { get; set; } // from the node's coordinates to UI units from the middle of the view

    /// <summary>
    /// Encloses the transformed corners, so for a rotated area the box is larger than the area
    /// itself.
    /// </summary>
    public Box BoxOf(Area area) // its visible part
    {
        Span<FlatPoint> points = stackalloc FlatPoint[4];
        ToView(area, points);
        var box = Box.Nothing;
        foreach (var point in points)
            box = box.With(point.Place);
        return Stencil.IsOpen ? box : box.Within(Stencil.Box);
    }

    /// <summary>
    /// Stays in force until Stencil.Pop or Stencil.Clear is called.
    /// </summary>
    public void PushClip(Area area)
    {
        Span<FlatPoint> points = stackalloc FlatPoint[4];
        ToView(area, points);
        Stencil.Push(points);
    }

    // A hole leaves up to four rectangles around it.
    public void AddArea<TCorner, TPen>(FlatBatch batch, Area area, Area? hole, in TPen pen)
        where TCorner : unmanaged
        where TPen : struct, IPen<TCorner>
    {
        if (hole is not { } gap)
        {
            AddArea<TCorner, TPen>(batch, area.X, area.Y, area.X + area.Width, area.Y + area.Height, pen);
            return;
        }

        var (right, top) = (area.X + area.Width, area.Y + area.Height);
        // Limits the hole to the area. In an area from 0 to 100, a hole from 80 to 130 becomes 80
        // to 100, and the strip on its right is empty.
        var (gapLeft, gapRight) = (Math.Clamp(gap.X, area.X, right), Math.Clamp(gap.X + gap.Width, area.X, right));
        var (gapBottom, gapTop) = (Math.Clamp(gap.Y, area.Y, top), Math.Clamp(gap.Y + gap.Height, area.Y, top));
        // The lower and upper strips take the full width, the other two only the hole's height.
        // Nothing overlaps, which would show in translucent colors.
        AddArea<TCorner, TPen>(batch, area.X, area.Y, right, gapBottom, pen);
        AddArea<TCorner, TPen>(batch, area.X, gapTop, right, top, pen);
        AddArea<TCorner, TPen>(batch, area.X, gapBottom, gapLeft, gapTop, pen);
        AddArea<TCorner, TPen>(batch, gapRight, gapBottom, right, gapTop, pen);
    }

    private void AddArea<TCorner, TPen>(FlatBatch batch, float left, float bottom, float right, float top, in TPen pen)
        where TCorner : unmanaged
        where TPen : struct, IPen<TCorner>
    {
        if (left >= right || bottom >= top)
            return;
        AddShape<TCorner, TPen>(batch, [new(left, bottom), new(right, bottom), new(right, top), new(left, top)], pen);
    }

    public void AddWedge(FlatBatch batch, Area area, PictureFill fill, in PicturePen pen)
    {
        Span<Vector2> edge = stackalloc Vector2[Wedge.MaxCorners];
        var start = fill.Kind == FillKind.CounterClockwise ? fill.Start - fill.Amount : fill.Start;
        var count = Wedge.Edge(area, start, fill.Amount, edge);
        // One triangle per edge section, since a slice of more than half a turn is not convex and
        // could not be cut or split as one shape.
        for (var i = 1; i < count; i++)
            AddShape<PictureCorner, PicturePen>(batch, [area.Center, edge[i - 1], edge[i]], pen);
    }

    private void AddShape<TCorner, TPen>(FlatBatch batch, ReadOnlySpan<Vector2> corners, in TPen pen)
        where TCorner : unmanaged
        where TPen : struct, IPen<TCorner>
    {
        Span<FlatPoint> points = stackalloc FlatPoint[Stencil.MaxCorners];
        for (var i = 0; i < corners.Length; i++)
            points[i] = ToView(corners[i]);
        // Cutting comes before the pen, so new corners get their local point by interpolation and
        // the texture doesn't shift.
        var count = Stencil.Cut(points, corners.Length);
        // Splits the convex shape into pieces that all start at corner 0. Five corners give
        // 0-1-2-3 and 0-3-4-4, where the repeated corner makes the second piece a triangle. Fewer
        // than three corners give nothing.
        for (var i = 1; i + 1 < count; i += 2)
        {
            var piece = batch.AddPiece<TCorner>();
            piece[0] = pen.At(points[0]);
            piece[1] = pen.At(points[i]);
            piece[2] = pen.At(points[i + 1]);
            piece[3] = pen.At(points[Math.Min(i + 2, count - 1)]);
        }
    }

    private void ToView(Area area, Span<FlatPoint> points)
    {
        points[0] = ToView(new Vector2(area.X, area.Y));
        points[1] = ToView(new Vector2(area.X + area.Width, area.Y));
        points[2] = ToView(new Vector2(area.X + area.Width, area.Y + area.Height));
        points[3] = ToView(new Vector2(area.X, area.Y + area.Height));
    }

    /// <summary>
    /// Applies only the flat part of the matrix; depth is dropped. The local point is kept for the
    /// pen.
    /// </summary>
    private FlatPoint ToView(Vector2 local) => new(
        new Vector2(local.X * Place.M11 + local.Y * Place.M21 + Place.M41, local.X * Place.M12 + local.Y * Place.M22 + Place.M42), local);
}
