/*
 * Holds the free objects of one type and counts their traffic for ReferencePoolInfo. The lock on
 * _free guards the queue and the counters together, so Info reads figures that belong to the same
 * moment.
 */
namespace Brevonet;

internal sealed class ReferenceCollection(Type type)
{
    private readonly Queue<IReference> _free = [];
    private int _using;
    private int _acquired;
    private int _released;
    private int _added;
    private int _removed;

    public IReference Acquire()
    {
        lock (_free)
        {
            _using++;
            _acquired++;
            if (_free.TryDequeue(out var reference))
                return reference;
            _added++;
        }
        // The constructor runs outside the lock, so it doesn't hold up other threads.
        return Create();
    }

    public void Release(IReference reference, bool strict)
    {
        // Cleared before it is queued, because another thread may acquire it right afterwards.
        reference.Clear();
        lock (_free)
        {
            if (strict && _free.Contains(reference))
                throw new BrevonetException("The reference has been released.");
            _free.Enqueue(reference);
            _released++;
            _using--;
        }
    }

    public void Add(int count)
    {
        lock (_free)
        {
            _added += count;
            for (var i = 0; i < count; i++)
                _free.Enqueue(Create());
        }
    }

    public void Remove(int count)
    {
        lock (_free)
        {
            // The limit is fixed before the loop shrinks the queue; int.MaxValue therefore empties
            // it, and zero or less removes nothing.
            for (var i = Math.Min(count, _free.Count); i > 0; i--)
            {
                _free.Dequeue();
                _removed++;
            }
        }
    }

    public ReferencePoolInfo Info()
    {
        lock (_free)
            return new ReferencePoolInfo(type, _free.Count, _using, _acquired, _released, _added, _removed);
    }

    /// <summary>
    /// The type needs a public constructor without parameters.
    /// </summary>
    private IReference Create() => (IReference)Activator.CreateInstance(type)!;
}
