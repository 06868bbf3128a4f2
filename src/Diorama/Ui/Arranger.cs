/*
 * Places the active children of a node by its Arrange settings, and calculates how large the node
 * must be to hold them. Arrange writes new placements into the children, while ContentSize only
 * measures; both use the same cell, column and gap rules, so their results agree. Inactive
 * children and those that are not UI nodes take no room and no gap. Both need a node whose Arrange
 * is not null.
 */
using System.Numerics;

namespace Diorama.Ui;

/// <summary>Arranges children in rows, columns and grids. Across the row or column, each child is aligned by its own anchors.</summary>
internal static class Arranger
{
    public static void Arrange(UiNode node)
    {
        var arrange = node.Arrange!;
        if (arrange.Flow == Flow.Grid)
            ArrangeGrid(node, arrange);
        else
            ArrangeLine(node, arrange);
    }

    /// <summary>
    /// In a row with children of 30 and 50, a gap of 10 and 5 of padding on each side, the width is
    /// 5 + 30 + 10 + 50 + 5 = 100. The size passed in is the basis for children that depend on
    /// their parent.
    /// </summary>
    public static Vector2 ContentSize(UiNode node, Vector2 size)
    {
        var arrange = node.Arrange!;
        var pad = new Vector2(arrange.Pad.Left + arrange.Pad.Right, arrange.Pad.Top + arrange.Pad.Bottom);
        if (arrange.Flow == Flow.Grid)
            return GridSize(node, arrange, size) + pad;

        var isRow = arrange.Flow == Flow.Row;
        var count = 0;
        var length = 0f;
        // Stays negative until a child is found that isn't stretched across the line.
        var breadth = -1f;
        foreach (var below in node.ChildSpan)
        {
            if (below is not UiNode { Active: true } child)
                continue;
            var own = SizeOf(child, arrange, size);
            length += (count++ > 0 ? Gap(arrange) : 0) + (isRow ? own.X : own.Y);
            if (isRow ? !child.Placement.StretchesY : !child.Placement.StretchesX)
                breadth = MathF.Max(breadth, isRow ? own.Y : own.X);
        }
        var content = isRow ? new Vector2(length, breadth) : new Vector2(breadth, length);
        content += pad;
        if (breadth >= 0)
            return content;
        // If all children are stretched across the row, they don't determine its size, so it stays the same.
        return isRow ? content with { Y = size.Y } : content with { X = size.X };
    }

    private static void ArrangeLine(UiNode node, Arrange arrange)
    {
        var isRow = arrange.Flow == Flow.Row;
        var size = node.SizeNow;
        var place = isRow ? arrange.Pad.Left : arrange.Pad.Top;
        foreach (var below in node.ChildSpan)
        {
            if (below is not UiNode { Active: true } child)
                continue;
            var own = SizeOf(child, arrange, size);
            Place(child, isRow
                ? AcrossRow(child.Placement.FromLeft(place, own.X), own.Y, size.Y, arrange.Pad)
                : AcrossColumn(child.Placement.FromTop(place, own.Y), own.X, size.X, arrange.Pad));
            place += Gap(arrange) + (isRow ? own.X : own.Y);
        }
    }

    private static void ArrangeGrid(UiNode node, Arrange arrange)
    {
        var size = node.SizeNow;
        var cell = Cell(node, arrange, size);
        var columns = Columns(arrange, cell, size);
        var index = 0;
        foreach (var below in node.ChildSpan)
        {
            if (below is not UiNode { Active: true } child)
                continue;
            // The grid is filled row by row: with 3 columns, index 4 is in column 1 of row 1, both
            // counted from 0.
            var x = arrange.Pad.Left + index % columns * (cell.X + arrange.Gap.X);
            var y = arrange.Pad.Top + index / columns * (cell.Y + arrange.Gap.Y);
            Place(child, child.Placement.FromLeft(x, cell.X).FromTop(y, cell.Y));
            index++;
        }
    }

    private static Vector2 GridSize(UiNode node, Arrange arrange, Vector2 size)
    {
        var count = 0;
        foreach (var below in node.ChildSpan)
            count += below is UiNode { Active: true } ? 1 : 0;
        // Without this, subtracting the last gap would give a negative size.
        if (count == 0)
            return default;

        var cell = Cell(node, arrange, size);
        // A fixed number of columns is cut to the number of children, so that a grid with few of
        // them doesn't reserve empty columns.
        var columns = arrange.Columns > 0 ? Math.Min(arrange.Columns, count) : Columns(arrange, cell, size);
        var rows = (count + columns - 1) / columns;
        // Each cell is counted with a gap, and the one after the last is taken off: 3 columns of
        // 10 with gaps of 2 are 3 * 12 - 2 = 34 wide.
        return new Vector2(columns * (cell.X + arrange.Gap.X), rows * (cell.Y + arrange.Gap.Y)) - arrange.Gap;
    }

    // Without a cell size, the first child's size is used.
    private static Vector2 Cell(UiNode node, Arrange arrange, Vector2 size)
    {
        if (arrange.Cell.X > 0 && arrange.Cell.Y > 0)
            return arrange.Cell;
        foreach (var below in node.ChildSpan)
        {
            if (below is UiNode { Active: true } child)
                return SizeOf(child, arrange, size);
        }
        return Vector2.One;
    }

    private static int Columns(Arrange arrange, Vector2 cell, Vector2 size)
    {
        if (arrange.Columns > 0)
            return arrange.Columns;
        // The last column needs no gap after it, so one is added to the room: in a width of 100,
        // cells of 30 with gaps of 5 give 105 / 35 = 3 columns. The small addition keeps rounding
        // errors from losing a column, and the result is at least 1, since callers divide by it.
        var room = size.X - arrange.Pad.Left - arrange.Pad.Right + arrange.Gap.X;
        return Math.Max(1, (int)((room + 0.01f) / MathF.Max(1, cell.X + arrange.Gap.X)));
    }

    private static float Gap(Arrange arrange) => arrange.Flow == Flow.Row ? arrange.Gap.X : arrange.Gap.Y;

    /// <summary>
    /// A positive side of Cell replaces the child's own, in rows and columns as well as in grids.
    /// </summary>
    private static Vector2 SizeOf(UiNode child, Arrange arrange, Vector2 parent)
    {
        var size = Rectangles.SizeOf(child, parent);
        return new Vector2(arrange.Cell.X > 0 ? arrange.Cell.X : size.X, arrange.Cell.Y > 0 ? arrange.Cell.Y : size.Y);
    }

    /// <summary>
    /// Offsets count upwards from the anchor, so the anchor's own position, anchor * room, is
    /// subtracted. With room 100, padding 10 and height 20, an anchor of 0.5 gives 10 + 30 - 50 =
    /// -10, which centres the child from -10 to 10.
    /// </summary>
    private static Placement AcrossRow(Placement placement, float height, float room, Sides pad)
    {
        if (placement.StretchesY)
            return placement with { Offsets = placement.Offsets with { Top = -pad.Top, Bottom = pad.Bottom } };
        var anchor = placement.Anchors.Bottom;
        var bottom = pad.Bottom + anchor * (room - pad.Top - pad.Bottom - height) - anchor * room;
        return placement with { Offsets = placement.Offsets with { Top = bottom + height, Bottom = bottom } };
    }

    /// <summary>
    /// The same as AcrossRow, but sideways from the left edge.
    /// </summary>
    private static Placement AcrossColumn(Placement placement, float width, float room, Sides pad)
    {
        if (placement.StretchesX)
            return placement with { Offsets = placement.Offsets with { Left = pad.Left, Right = -pad.Right } };
        var anchor = placement.Anchors.Left;
        var left = pad.Left + anchor * (room - pad.Left - pad.Right - width) - anchor * room;
        return placement with { Offsets = placement.Offsets with { Left = left, Right = left + width } };
    }

    private static void Place(UiNode child, Placement placement)
    {
        // An unchanged child isn't marked as stale, so arranging again without changes causes no
        // further work for it here.
        if (placement == child.Placement)
            return;
        child.Placement = placement;
        child.IsStale = true;
    }
}
