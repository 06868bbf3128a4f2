/*
 * Checks how UI nodes work out size and place from anchors, offsets, pivots and arrangements. Each
 * test sets properties and reads the results at once, without running a frame, so layout must be
 * up to date whenever it is read. Lengths are UI units with y pointing up.
 */
using System.Numerics;
using Diorama.Ui;
using Testing;

namespace Diorama.Tests.Ui;

public class RectangleTests
{
    [Fact]
    public void Anchored_edges_follow_the_parent_and_reading_is_never_stale()
    {
        using var session = Headless.Start();
        var parent = new UiNode("parent") { Size = new Vector2(400, 200) };
        var bar = new UiNode("bar", parent);
        bar.Stretch(new Sides(10, 20, 30, 40));
        var corner = new UiNode("corner", parent) { Anchors = new Sides(1, 1, 1, 1), Pivot = new Vector2(1, 1), Size = new Vector2(50, 60), Spot = new Vector2(-5, -6) };

        // Margins run left, top, right, bottom: 400 - 10 - 30 = 360 and 200 - 20 - 40 = 140. The
        // corner sits at (200 - 5, 100 - 6) from the parent's middle.
        Assert.Equal(new Vector2(360, 140), bar.Size);
        Assert.Equal(new Vector3(195, 94, 0), corner.LocalPosition);

        parent.Size = new Vector2(600, 300);

        Assert.Equal(new Vector2(560, 240), bar.Size);
        Assert.Equal(new Vector3(295, 144, 0), corner.LocalPosition);
        // The area holds x, y, width and height. With the pivot in the upper right corner, the
        // rectangle lies left of and below it.
        Assert.Equal(new Area(-50, -60, 50, 60), corner.Rect);
    }

    [Fact]
    public void Size_and_place_may_be_set_whatever_the_anchors()
    {
        using var session = Headless.Start();
        var parent = new UiNode("parent") { Size = new Vector2(400, 200), Pivot = new Vector2(0, 0) };
        var node = new UiNode("node", parent);
        node.Stretch();

        node.Size = new Vector2(100, 50);
        node.LocalPosition = new Vector3(70, 80, 3);

        Assert.Equal(new Vector2(100, 50), node.Size);
        Assert.Equal(new Vector3(70, 80, 3), node.LocalPosition);
        // Local places start at the parent's pivot, here its lower left corner, while Spot starts
        // at the middle of the anchors: 70 - 200 and 80 - 100.
        Assert.Equal(new Vector2(-130, -20), node.Spot);
        node.Dock(Edge.Top, 10, 30);
        Assert.Equal(30, node.Size.Y);
        Assert.Equal(200 - 10 - 15, node.LocalPosition.Y);
    }

    [Fact]
    public void World_places_are_measured_from_the_middle_of_the_view()
    {
        using var session = Headless.Start();
        var node = new UiNode("node") { Spot = new Vector2(96, -192) };

        // 96 UI units make one world unit.
        Assert.Equal(new Vector3(1, -2, 0), node.Position);
        var screen = node.ToScreen();
        Assert.Equal((View.UiSize / 2 + new Vector2(96, -192)) * View.PixelsPerUnit, screen);
        Assert.Equal(Vector2.Zero, Vector2.Round(node.FromScreen(screen)));
    }

    [Fact]
    public void A_column_fits_its_children_and_skips_inactive_ones()
    {
        using var session = Headless.Start();
        var column = new UiNode("column") { Arrange = new Arrange(Flow.Column, Gap: new Vector2(0, 10), Pad: new Sides(5, 6, 7, 8), FitSize: true) };
        UiNode[] rows = [.. Enumerable.Range(0, 3).Select(i => new UiNode($"{i}", column) { Size = new Vector2(100 + i, 40) })];

        // The widest row, 102, plus 5 and 7 gives 114; three rows of 40, two gaps of 10 and
        // padding of 6 and 8 give 154.
        Assert.Equal(new Vector2(114, 154), column.Size);
        rows[1].Active = false;
        Assert.Equal(new Vector2(114, 104), column.Size);
        // Counted down from the upper edge at 52: padding, first row, one gap and half of this
        // row. The inactive row takes neither space nor gap.
        Assert.Equal(52 - 6 - 40 - 10 - 20, rows[2].LocalPosition.Y);

        rows[0].Size = new Vector2(300, 60);
        Assert.Equal(new Vector2(312, 124), column.Size);
        // The gap after an empty first row counts, too.
        rows[0].Size = default;
        Assert.Equal(new Vector2(114, 64), column.Size);
    }

    /// <summary>
    /// With 0 columns the width decides: two cells and a gap take 210 of 250, a third would need
    /// 320.
    /// </summary>
    [Theory]
    [InlineData(0, 2, 2)]
    [InlineData(2, 2, 3)]
    public void A_grid_wraps_where_the_row_is_full(int columns, int inFirstRow, int rows)
    {
        using var session = Headless.Start();
        var grid = new UiNode("grid") { Size = new Vector2(250, 500), Arrange = new Arrange(Flow.Grid, new Vector2(10), Cell: new Vector2(100, 50), Columns: columns) };
        UiNode[] cells = [.. Enumerable.Range(0, inFirstRow * rows).Select(i => new UiNode($"{i}", grid))];

        Assert.Equal(inFirstRow, cells.Count(cell => cell.LocalPosition.Y == 225));
        // The first cell of the last row: x is -125 + 50, and each row lies 50 + 10 below the one
        // before.
        Assert.Equal(new Vector3(-75, 225 - 60 * (rows - 1), 0), cells[^inFirstRow].LocalPosition);
        Assert.Equal(new Vector2(100, 50), cells[^1].Size);
    }
}
