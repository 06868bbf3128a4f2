/*
 * Measures and places the node that moves inside a scroll box. ContentSize prefers a given size,
 * then that of an arrangement, and only then measures the active UI children. Put turns the box's
 * offset into a placement, pinned to the edge where scrolling starts.
 */
using System.Numerics;
using Diorama.Scenes;

namespace Diorama.Ui;

/// <summary>The moving part of a scroll box: as wide as the box, or as large as its children need.</summary>
internal sealed class ScrollContent(Node box) : UiNode("Content", box)
{
    public Vector2? FixedSize { get; set { field = value; Invalidate(true); } } // for lists, which know the length of all their rows

    internal override (bool X, bool Y) Fits => Parent is ScrollBox box ? (box.MovesX, box.MovesY) : default;

    internal override Vector2 ContentSize(Vector2 size)
    {
        if (FixedSize is { } given)
            return given;
        if (Arrange != null)
            return Arranger.ContentSize(this, size);
        var onward = ((ScrollBox)Parent!).Onward;
        var reach = Vector2.Zero;
        foreach (var node in ChildSpan)
        {
            if (node is not UiNode { Active: true } child)
                continue;
            var area = child.Placement.In(size);
            // Measured from the edge where scrolling starts, with Y upwards: when scrolling down
            // in a height of 100, a child whose lower edge is at -50 needs 150.
            reach = Vector2.Max(reach, new Vector2(onward.X < 0 ? area.X + area.Width : size.X - area.X, onward.Y > 0 ? size.Y - area.Y : area.Y + area.Height));
        }
        return reach;
    }

    public void Put(ScrollBox box)
    {
        var placement = Placement;
        var start = new Vector2(box is { MovesX: true, FromRight: true } ? 1 : 0, box is { MovesY: true, FromBottom: true } ? 0 : 1);
        var anchors = new Sides(start.X, start.Y, box.MovesX ? start.X : 1, box.MovesY ? start.Y : 0);
        // The offsets are rebuilt from the current size only when the anchors change. Otherwise
        // they stay, and the content just moves.
        if (placement.Anchors != anchors)
        {
            var size = new Vector2(box.MovesX ? SizeNow.X : 0, box.MovesY ? SizeNow.Y : 0);
            placement = new Placement(anchors, new Sides(-size.X * start.X, size.Y * (1 - start.Y), size.X * (1 - start.X), -size.Y * start.Y), start);
        }
        SetPlacement(placement.At(box.Offset * box.Onward), false);
    }
}
