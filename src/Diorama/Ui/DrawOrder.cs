using Diorama.Scenes;

namespace Diorama.Ui;

/// <summary>The drawing order of UI branches: the layers, and nodes raised by <see cref="UiNode.Sort"/>.</summary>
internal sealed class DrawOrder(IReadOnlyList<LayerRoot> layers)
{
    private readonly List<UiNode> _lifted = [];
    private readonly List<UiNode> _branches = [];
    private bool _isStale = true;

    // The top nodes of all branches, back to front. Painting and hit tests skip raised nodes inside a branch, since they have their own.
    public List<UiNode> Branches
    {
        get
        {
            if (_isStale)
                Sort();
            return _branches;
        }
    }

    // Must be called when a node moves in the tree or changes its Sort.
    public void Changed(UiNode node)
    {
        if (node.Sort != null && !_lifted.Contains(node))
            _lifted.Add(node);
        else if (_lifted.Count == 0)
            return;
        _isStale = true;
    }

    public static UiLayer LayerOf(UiNode node)
    {
        for (Node? above = node; above != null; above = above.Parent)
        {
            if (above is UiNode { Sort: { } sort })
                return sort.Layer;
            if (above is LayerRoot root)
                return root.Level;
        }
        return UiLayer.UIMain;
    }

    private void Sort()
    {
        _isStale = false;
        _lifted.RemoveAll(static node => !node.IsAlive || node.Sort == null);
        _branches.Clear();
        _branches.AddRange(layers);
        _branches.AddRange(_lifted);
        _branches.Sort(Compare);
    }

    private static int Compare(UiNode a, UiNode b)
    {
        var (layerA, orderA) = Place(a);
        var (layerB, orderB) = Place(b);
        if (layerA != layerB)
            return layerA.CompareTo(layerB);
        return orderA != orderB ? orderA.CompareTo(orderB) : CompareInTree(a, b);
    }

    private static UiSort Place(UiNode node) => node.Sort ?? new UiSort(((LayerRoot)node).Level, 0);

    private static int CompareInTree(Node a, Node b)
    {
        if (a == b)
            return 0;
        var pathA = Path(a);
        var pathB = Path(b);
        for (var i = 0; i < pathA.Count && i < pathB.Count; i++)
        {
            if (pathA[i] != pathB[i])
                return pathA[i].CompareTo(pathB[i]);
        }
        return pathA.Count.CompareTo(pathB.Count);
    }

    private static List<int> Path(Node node)
    {
        var path = new List<int>();
        for (var above = node; above != null; above = above.Parent)
            path.Add(above is LayerRoot root ? (int)root.Level : above.Index);
        path.Reverse();
        return path;
    }
}
