/*
 * Collects nodes whose rectangles are out of date and lays them out together. Invalidate marks and
 * queues a node, and Settle works through the queue. Lay places a node within its parent, then
 * goes down to the children that this affects.
 */
using System.Numerics;

namespace Diorama.Ui;

/// <summary>Updates rectangles lazily: only changed ones, and only when they are read.</summary>
internal sealed class Rectangles
{
    private readonly List<UiNode> _stale = [];
    private bool _settling;

    public void Invalidate(UiNode node)
    {
        if (node.IsStale)
            return;
        node.IsStale = true;
        _stale.Add(node);
    }

    public void Settle()
    {
        // A call from within a layout returns at once; the outer loop finishes the queue.
        if (_stale.Count == 0 || _settling)
            return;
        _settling = true;
        try
        {
            // Parents usually come first and update their children. The list may grow meanwhile.
            for (var i = 0; i < _stale.Count; i++)
            {
                // Nodes already laid out through their parent are skipped.
                if (_stale[i].IsStale)
                    Lay(_stale[i]);
            }
        }
        finally
        {
            _stale.Clear();
            _settling = false;
        }
    }

    /// <summary>
    /// Content decides the size only on axes that don't stretch, since the parent decides the
    /// others.
    /// </summary>
    public static Vector2 SizeOf(UiNode node, Vector2 parent)
    {
        var placement = node.Placement;
        var area = placement.In(parent);
        var size = new Vector2(area.Width, area.Height);
        var (fitsX, fitsY) = node.Fits;
        fitsX &= !placement.StretchesX;
        fitsY &= !placement.StretchesY;
        if (!fitsX && !fitsY)
            return size;
        var content = node.ContentSize(size);
        return new Vector2(fitsX ? content.X : size.X, fitsY ? content.Y : size.Y);
    }

    private static void Lay(UiNode node)
    {
        // Cleared first, so that a node invalidated during its own layout is queued again.
        node.IsStale = false;
        var parent = node.ParentSize;
        if (node.Fits != default)
            node.Placement = node.Placement.Sized(SizeOf(node, parent), parent);
        var resized = node.Take(node.Placement.In(parent));
        if (node.Arrange != null)
            Arranger.Arrange(node);

        foreach (var below in node.ChildSpan)
        {
            // A node that only moved leaves its children alone, unless they are stale themselves.
            // A child laid out before its parent is laid out again if the parent's size changes.
            if (below is UiNode child && (resized || child.IsStale))
                Lay(child);
        }
    }
}
