namespace Ternalis;

/// <summary>
/// The order of what lies in the row. Things of one kind lie side by side, in the order in which they came;
/// kinds follow each other as they first appeared.
/// </summary>
public sealed class SlotRow<T>(Func<T, string> kindOf) where T : class
{
    private readonly List<T> _items = [];
    private readonly List<T> _history = [];

    /// <summary>The first lies in the first slot.</summary>
    public IReadOnlyList<T> Items => _items;

    /// <summary>In the order in which they came, those included that have left the row.</summary>
    public IReadOnlyList<T> History => _history;

    /// <summary>From left to right.</summary>
    public IEnumerable<IGrouping<string, T>> Kinds => _items.GroupBy(kindOf);

    public IReadOnlyList<T> OfKind(string kind) => _items.FindAll(item => kindOf(item) == kind);

    /// <summary>The place that another one of a kind will take: behind the last one of it; a new kind comes last.</summary>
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

    /// <returns>What has left the row, from left to right.</returns>
    public IReadOnlyList<T> TakeKind(string kind)
    {
        var taken = OfKind(kind);
        _items.RemoveAll(taken.Contains);
        return taken;
    }

    /// <summary>Takes back what came last and still lies here. Null when nothing does.</summary>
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
