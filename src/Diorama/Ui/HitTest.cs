using System.Numerics;
using Diorama.Scenes;

namespace Diorama.Ui;

/// <summary>Finds the node for a pointer, by searching the drawing order backwards.</summary>
internal static class HitTest
{
    // A mask lets pointers through where its opacity is at least this.
    private const float OpaqueMask = 0.5f;

    private const float Side = Letterbox.UiWidth / 2 / LayerRoot.UnitsPerWorld; // of the layers
    private const float Edge = Side - 1 / LayerRoot.UnitsPerWorld; // just inside

    // The point is in the UI world. With a list, all nodes are added to it, topmost first, and the result is null.
    public static UiNode? Find(List<UiNode> branches, Vector2 point, List<UiNode>? all = null)
    {
        for (var i = branches.Count - 1; i >= 0; i--)
        {
            var top = branches[i];
            if (top.IsAlive && top.IsActiveInTree && LetsThrough(top.Parent, point, out var side) && Find(top, point, side, all) is { } found)
                return found;
        }
        return null;
    }

    // Full-width nodes also cover the sides of a wide window. Other nodes are only seen there if the view is wide, too.
    public static bool Contains(UiNode node, Vector2 point) =>
        (MathF.Abs(point.X) <= Side || View.IsWide) && IsAt(node, point)
        || MathF.Abs(point.X) > Edge && IsAt(node, point with { X = -Edge }) && IsAt(node, point with { X = Edge });

    public static bool IsWithin(IReadOnlyList<Vector2> corners, Vector2 point)
    {
        // From an inner point, a line to the right crosses an odd number of edges.
        var isWithin = false;
        for (var i = 0; i < corners.Count; i++)
        {
            var (from, to) = (corners[i], corners[(i + 1) % corners.Count]);
            if (from.Y > point.Y != to.Y > point.Y && point.X < from.X + (to.X - from.X) * (point.Y - from.Y) / (to.Y - from.Y))
                isWithin = !isWithin;
        }
        return isWithin;
    }

    // Inside means within all enclosing masks. Null: there are none.
    private static UiNode? Find(Node node, Vector2 point, bool? isInside, List<UiNode>? all)
    {
        if (node.IsScaledAway)
            return null;
        var element = node as UiNode;
        if (element is { Touchable: false } || element is { Clip: true } && !Contains(element, point))
            return null;

        var children = node.ChildSpan;
        var below = Within(node, point, isInside);
        for (var i = children.Length - 1; i >= 0; i--)
        {
            if (children[i] is { Active: true } child and not UiNode { Sort: not null } && Find(child, point, below, all) is { } found)
                return found;
        }
        if (element is not { Hit: true } || isInside == element.IsOutside || !Contains(element, point))
            return null;
        all?.Add(element);
        return all == null ? element : null;
    }

    private static bool? Within(Node node, Vector2 point, bool? isInside) =>
        node is Picture { IsMask: true } mask ? isInside != false && ToLocal(mask, point) is { } local && mask.Shows(local, OpaqueMask) : isInside;

    private static bool LetsThrough(Node? node, Vector2 point, out bool? isInside)
    {
        isInside = null;
        for (var above = node; above != null; above = above.Parent)
        {
            isInside = Within(above, point, isInside);
            if (above.IsScaledAway || above is UiNode { Touchable: false } || above is UiNode { Clip: true } element && !Contains(element, point))
                return false;
        }
        return true;
    }

    private static bool IsAt(UiNode node, Vector2 point) => ToLocal(node, point) is { } local && node.HitRect.Contains(local) && node.Covers(local, point);

    private static Vector2? ToLocal(Node node, Vector2 point)
    {
        ref readonly var world = ref node.World;
        var area = world.M11 * world.M22 - world.M12 * world.M21;
        if (area == 0)
            return null;
        var x = point.X - world.M41;
        var y = point.Y - world.M42;
        return new Vector2((x * world.M22 - y * world.M21) / area, (y * world.M11 - x * world.M12) / area);
    }
}
