/*
 * Wraps a LinkedList and reuses its nodes, so that frequent adding and removing allocates little.
 * The Add methods get their node from Node, which prefers the cache, and each removal ends in
 * Remove(LinkedListNode), which puts the node back there. The cache has no limit and shrinks
 * through reuse or ClearCachedNodes.
 */
using System.Collections;

namespace Brevonet;

public sealed class BrevonetLinkedList<T> : IReadOnlyCollection<T>
{
    private readonly LinkedList<T> _list = [];
    private readonly Queue<LinkedListNode<T>> _cache = [];

    public int Count => _list.Count;
    public int CachedNodeCount => _cache.Count;
    public LinkedListNode<T>? First => _list.First;
    public LinkedListNode<T>? Last => _list.Last;

    public LinkedListNode<T> AddFirst(T value)
    {
        var node = Node(value);
        _list.AddFirst(node);
        return node;
    }

    public LinkedListNode<T> AddLast(T value)
    {
        var node = Node(value);
        _list.AddLast(node);
        return node;
    }

    /// <summary>
    /// The neighbour must belong to this list, or LinkedList throws.
    /// </summary>
    public LinkedListNode<T> AddBefore(LinkedListNode<T> next, T value)
    {
        var node = Node(value);
        _list.AddBefore(next, node);
        return node;
    }

    public LinkedListNode<T> AddAfter(LinkedListNode<T> previous, T value)
    {
        var node = Node(value);
        _list.AddAfter(previous, node);
        return node;
    }

    public LinkedListNode<T>? Find(T value) => _list.Find(value);

    public LinkedListNode<T>? FindLast(T value) => _list.FindLast(value);

    public bool Contains(T value) => _list.Contains(value);

    public bool Remove(T value)
    {
        if (_list.Find(value) is not { } node)
            return false;
        Remove(node);
        return true;
    }

    /// <summary>
    /// Callers must not keep a removed node, because a later Add may hand out the same node with
    /// another value.
    /// </summary>
    public void Remove(LinkedListNode<T> node)
    {
        // This comes first because it throws for a node of another list, which then doesn't get
        // into the cache.
        _list.Remove(node);
        // Without this, the cached node would keep the removed value from being collected.
        node.Value = default!;
        _cache.Enqueue(node);
    }

    public void RemoveFirst() => Remove(_list.First ?? throw new BrevonetException("The linked list is empty."));

    public void RemoveLast() => Remove(_list.Last ?? throw new BrevonetException("The linked list is empty."));

    /// <summary>
    /// Removes the nodes one by one so that they reach the cache, which LinkedList.Clear would
    /// bypass.
    /// </summary>
    public void Clear()
    {
        while (_list.First is { } node)
            Remove(node);
    }

    public void ClearCachedNodes() => _cache.Clear();

    public void CopyTo(T[] array, int index) => _list.CopyTo(array, index);

    public Enumerator GetEnumerator() => new(_list);

    IEnumerator<T> IEnumerable<T>.GetEnumerator() => GetEnumerator();

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();

    private LinkedListNode<T> Node(T value)
    {
        if (!_cache.TryDequeue(out var node))
            return new LinkedListNode<T>(value);
        node.Value = value;
        return node;
    }

    public struct Enumerator : IEnumerator<T> // a struct, which creates no garbage
    {
        /// <summary>
        /// Must not be readonly: MoveNext would then advance a copy, and the enumeration would stay
        /// at its start.
        /// </summary>
        private LinkedList<T>.Enumerator _values;

        internal Enumerator(LinkedList<T>? list) =>
            _values = (list ?? throw new BrevonetException("Linked list is invalid.")).GetEnumerator();

        public readonly T Current => _values.Current;

        readonly object? IEnumerator.Current => Current;

        public bool MoveNext() => _values.MoveNext();

        public void Dispose() => _values.Dispose();

        void IEnumerator.Reset() => ((IEnumerator)_values).Reset();
    }
}
