using System.Numerics;

namespace Diorama.Ui;

/// <summary>The places of a list's rows, from the upper left corner of the content, y down. Columns lie across the scroll direction.</summary>
internal readonly record struct RowGrid(Vector2 Gap, Sides Pad, int Columns)
{
    // Along the list, the size comes from the layout. Across it, the row fills its column, unless the layout sets a fixed size.
    public Vector2 Cell(Placement row, Vector2 list, bool sideways)
    {
        var own = row.In(list);
        var width = (list.X - Pad.Left - Pad.Right - Gap.X * (Columns - 1)) / Columns;
        var height = (list.Y - Pad.Top - Pad.Bottom - Gap.Y * (Columns - 1)) / Columns;
        return sideways
            ? new Vector2(own.Width, row.StretchesY ? height : own.Height)
            : new Vector2(row.StretchesX ? width : own.Width, own.Height);
    }

    public Area Place(int index, Vector2 cell, bool sideways)
    {
        var (line, column) = Math.DivRem(index, Columns);
        if (sideways)
            (line, column) = (column, line);
        return new Area(Pad.Left + column * (cell.X + Gap.X), Pad.Top + line * (cell.Y + Gap.Y), cell.X, cell.Y);
    }

    public Vector2 Size(int count, Vector2 cell, bool sideways)
    {
        if (count == 0)
            return Vector2.Zero;
        var last = Place(count - 1, cell, sideways);
        return new Vector2(last.X + cell.X + Pad.Right, last.Y + cell.Y + Pad.Bottom);
    }

    // The visible rows, plus one line at each end.
    public (int First, int End) InView(int count, Vector2 cell, float offset, float view, bool sideways)
    {
        var step = sideways ? cell.X + Gap.X : cell.Y + Gap.Y;
        if (step <= 0 || view <= 0)
            return (0, 0);
        var from = offset - (sideways ? Pad.Left : Pad.Top);
        var first = Math.Max(0, (int)MathF.Floor(from / step) - 1) * Columns;
        var end = Math.Max(0, (int)MathF.Ceiling((from + view) / step) + 1) * Columns;
        return (Math.Min(first, count), Math.Min(end, count));
    }
}
