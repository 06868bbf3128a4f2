namespace Ternalis;

// Toys of the same kind are side by side in the order of picking. New kinds are added at the end.
public sealed class SlotRow<T>(Func<T, string> kindOf) where T : class
{
    private readonly List<T> _items = [];
    private readonly List<T> _history = [];

    public IReadOnlyList<T> Items => _items;
    public IReadOnlyList<T> History => _history; // in the order of picking, including toys that have left the row
    public IEnumerable<IGrouping<string, T>> Kinds => _items.GroupBy(kindOf);

    public IReadOnlyList<T> OfKind(string kind) => _items.FindAll(item => kindOf(item) == kind);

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

    public IReadOnlyList<T> TakeKind(string kind)
    {
        var taken = OfKind(kind);
        _items.RemoveAll(taken.Contains);
        return taken;
    }

    public IEnumerable<T> Latest(int count) => _history.Where(_items.Contains).TakeLast(count); // the last one last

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
