namespace Ternalis;

/// <summary>The order of the slot row. Toys of the same kind are side by side in the order of picking. New kinds are added at the end.</summary>
public sealed class SlotRow<T>(Func<T, string> kindOf) where T : class
{
    private readonly List<T> _items = [];
    private readonly List<T> _history = [];

    /// <summary>The first is in the first slot.</summary>
    public IReadOnlyList<T> Items => _items;

    /// <summary>In the order of picking, including toys that have left the row.</summary>
    public IReadOnlyList<T> History => _history;

    /// <summary>From left to right.</summary>
    public IEnumerable<IGrouping<string, T>> Kinds => _items.GroupBy(kindOf);

    public IReadOnlyList<T> OfKind(string kind) => _items.FindAll(item => kindOf(item) == kind);

    /// <summary>Index for another toy of this kind: after the last equal one, or at the end.</summary>
    public int PlaceFor(string kind)
    {
        var last = _items.FindLastIndex(other => kindOf(other) == kind);
        return last < 0 ? _items.Count : last + 1;
    }

    public void Insert(T item)
    {
        _items.Insert(PlaceFor(kindOf(item)), item);
        _history.Add(item);
    }

    /// <returns>The removed toys, from left to right.</returns>
    public IReadOnlyList<T> TakeKind(string kind)
    {
        var taken = OfKind(kind);
        _items.RemoveAll(taken.Contains);
        return taken;
    }

    /// <summary>Removes the latest toy that is still in the row. Returns null if it is empty.</summary>
    public T? TakeLatest()
    {
        while (_history.Count > 0)
        {
            var latest = _history[^1];
            _history.RemoveAt(_history.Count - 1);
            if (_items.Remove(latest))
                return latest;
        }
        return null;
    }

    public void Clear()
    {
        _items.Clear();
        _history.Clear();
    }
}
