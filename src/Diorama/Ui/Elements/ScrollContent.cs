using System.Numerics;
using Diorama.Scenes;

namespace Diorama.Ui;

/// <summary>What moves inside a scroll box: as wide as the box, or as large as its children reach.</summary>
internal sealed class ScrollContent(Node box) : UiNode("Content", box)
{
    /// <summary>Given by a list, which knows how long all its rows are.</summary>
    public Vector2? FixedSize { get; set { field = value; Invalidate(true); } }

    internal override (bool X, bool Y) Fits => Parent is ScrollBox box ? (box.MovesX, box.MovesY) : default;

    internal override Vector2 ContentSize(Vector2 size)
    {
        if (FixedSize is { } given)
            return given;
        if (Arrange != null)
            return Arranger.ContentSize(this, size);
        var reach = Vector2.Zero;
        foreach (var node in ChildSpan)
        {
            if (node is not UiNode { Active: true } child)
                continue;
            var area = child.Placement.In(size);
            reach = Vector2.Max(reach, new Vector2(area.X + area.Width, size.Y - area.Y));
        }
        return reach;
    }

    /// <param name="offset">How far the content has been moved left and up.</param>
    public void Put(Vector2 offset, bool movesX, bool movesY)
    {
        var placement = Placement;
        var right = movesX ? 0 : 1;
        var bottom = movesY ? 1 : 0;
        if (placement.Anchors != new Sides(0, 1, right, bottom))
        {
            placement = new Placement(
                new Sides(0, 1, right, bottom),
                new Sides(0, 0, movesX ? SizeNow.X : 0, movesY ? -SizeNow.Y : 0),
                new Vector2(0, 1));
        }
        SetPlacement(placement.At(new Vector2(-offset.X, offset.Y)), false);
    }
}
