/*
 * Hands out the most recently released object, or a new one if none is idle. Active objects are
 * not tracked, only derived as created minus idle.
 */
using Diorama;

namespace Brevonet;

public sealed class RecyclePool<T>(Action<T>? onGet, Action<T>? onRelease) where T : class, new()
{
    private readonly Stack<T> _idle = [];

    public int countAll { get; private set; }
    public int countInactive => _idle.Count;
    public int countActive => countAll - countInactive;

    public T Get()
    {
        if (!_idle.TryPop(out var item))
        {
            item = new T();
            countAll++;
        }
        onGet?.Invoke(item);
        return item;
    }

    public void Release(T item)
    {
        // Compares only with the top of the stack, which costs the same at any size.
        if (_idle.TryPeek(out var last) && ReferenceEquals(last, item))
        {
            Log.Error("Internal error. Trying to destroy object that is already released to pool.");
            return;
        }
        // Runs before the push, so an item whose callback throws does not become idle.
        onRelease?.Invoke(item);
        _idle.Push(item);
    }
}
