/*
 * Keeps objects with a count of their current users and lends them out by name. Spawn and Unspawn
 * change the count, and entries with a count of zero that aren't locked are idle and may be
 * released. Update triggers a release after each interval, as does a new capacity or expire time.
 * These releases first drop entries whose target is dead, then let a filter choose among the idle
 * ones, and Remove gives up each chosen object.
 */
using Diorama;
using Diorama.Scenes;

namespace Brevonet;

public sealed class ObjectPool<T> : ObjectPoolBase, IObjectPool<T> where T : ObjectBase
{
    private readonly List<Entry> _entries = [];
    private readonly bool _allowsMultipleSpawns;
    private int _capacity;
    private float _expireTime;
    /// <summary>
    /// Seconds since the last release through a filter, whatever started it.
    /// </summary>
    private float _sinceRelease;

    internal ObjectPool(string fullName, bool allowsMultipleSpawns, float autoReleaseInterval, int capacity, float expireTime, int priority) : base(fullName)
    {
        _allowsMultipleSpawns = allowsMultipleSpawns;
        AutoReleaseInterval = autoReleaseInterval;
        _capacity = Valid(capacity);
        _expireTime = Valid(expireTime);
        Priority = priority;
    }

    /// <summary>Selects what to release: objects last used before <paramref name="expired"/>, and at least <paramref name="count"/> others.</summary>
    public delegate IReadOnlyList<T> ReleaseFilter(List<T> candidates, int count, DateTimeOffset expired);

    public override int Count => _entries.Count;

    public float AutoReleaseInterval { get; set; }

    public int Priority { get; set; }

    /// <summary>
    /// A soft limit: Register doesn't enforce it, and objects that are in use or locked stay even
    /// above it. A new value releases the surplus at once.
    /// </summary>
    public int Capacity
    {
        get => _capacity;
        set
        {
            if (_capacity == Valid(value))
                return;
            _capacity = value;
            Release();
        }
    }

    public float ExpireTime
    {
        get => _expireTime;
        set
        {
            if (_expireTime == Valid(value))
                return;
            _expireTime = value;
            Release();
        }
    }

    /// <summary>
    /// OnSpawn isn't called for an object registered as spawned, so the caller must hand it over
    /// ready for use.
    /// </summary>
    public void Register(T item, bool spawned) =>
        _entries.Add(new Entry(item ?? throw new BrevonetException("Object is invalid.")) { SpawnCount = spawned ? 1 : 0 });

    public bool CanSpawn(string name = "") => Find(name) is not null;

    public T? Spawn(string name = "")
    {
        if (Find(name) is not { } entry)
            return null;

        entry.SpawnCount++;
        entry.Item.LastUseTime = Clock.Wall;
        entry.Item.OnSpawn();
        return entry.Item;
    }

    /// <summary>
    /// A null item passes on a null target, which Get reports as a BrevonetException.
    /// </summary>
    public void Unspawn(T item) => Unspawn(item?.Target!);

    public void Unspawn(object target)
    {
        // Nodes are destroyed with their scene, and their users may still return them.
        if (target is IAlive { IsAlive: false })
            return;
        var entry = Get(target);
        // Returning an object twice would give it to two callers.
        if (entry.SpawnCount == 0)
            return;
        entry.Item.OnUnspawn();
        entry.Item.LastUseTime = Clock.Wall;
        // Lowered after OnUnspawn, so the object doesn't count as idle while its callback is still
        // running.
        entry.SpawnCount--;
    }

    public void SetLocked(object target, bool locked)
    {
        var item = Get(target).Item;
        item.Locked = locked;
        Utils.LogForMat("Object pool '{0}' set locked '{1}' to '{2}.", FullName, item.Name, locked);
    }

    public void SetPriority(object target, int priority)
    {
        var item = Get(target).Item;
        item.Priority = priority;
        Utils.LogForMat("Object pool '{0}' set priority '{1}' to '{2}.", FullName, item.Name, priority);
    }

    public override void Release()
    {
        // Has to run before the subtraction, or dead entries would count as surplus and push out
        // live objects.
        ForgetDead();
        // With 12 entries and a capacity of 10, the expired ones and 2 others go. Below the
        // capacity the count is negative and treated as 0, so that just the expired ones go.
        Release(Count - Capacity);
    }

    public void Release(int count) => Release(count, ChooseOldest);

    public void Release(ReleaseFilter filter)
    {
        ForgetDead();
        Release(Count - Capacity, filter);
    }

    public void Release(int count, ReleaseFilter filter)
    {
        if (filter is null)
            throw new BrevonetException("Release object filter callback is invalid.");

        _sinceRelease = 0;
        var now = Clock.Wall;
        // An expire time longer than the calendar reaches back would make AddSeconds throw, so the
        // earliest date is used, and nothing counts as expired.
        var expired = _expireTime < (now - DateTimeOffset.MinValue).TotalSeconds ? now.AddSeconds(-_expireTime) : DateTimeOffset.MinValue;
        // The filter gets a fresh list, so Remove can change the entries meanwhile. It must return
        // each object once, because Remove throws for one that is already gone.
        foreach (var item in filter(Idle(), Math.Max(count, 0), expired))
            Remove(item);
    }

    /// <summary>
    /// Ignores age, priority and capacity, but keeps locked objects.
    /// </summary>
    public override void ReleaseAllUnused()
    {
        foreach (var item in Idle())
            Remove(item);
    }

    public override ObjectInfo[] GetAllObjectInfos() =>
        [.. _entries.Select(entry => new ObjectInfo(entry.Item.Name, entry.Item.Locked, entry.Item.Priority, entry.Item.LastUseTime, entry.SpawnCount))];

    internal override void Update(float realElapsed)
    {
        _sinceRelease += realElapsed;
        if (_sinceRelease < AutoReleaseInterval)
            return;

        Utils.LogForMat("Object pool '{0}' auto release start.", FullName);
        // Also sets the timer back to zero, in Release(int, ReleaseFilter).
        Release();
        Utils.LogForMat("Object pool '{0}' auto release complete.", FullName);
    }

    /// <summary>
    /// Gives up objects that are in use or locked as well. The loop needs a copy because Remove
    /// changes the list.
    /// </summary>
    internal override void Shutdown()
    {
        foreach (var entry in _entries.ToArray())
            Remove(entry.Item);
    }

    /// <summary>
    /// Takes the expired objects in addition to the count, and fills the count from the rest by
    /// lowest priority, then by longest time unused.
    /// </summary>
    private static IReadOnlyList<T> ChooseOldest(List<T> candidates, int count, DateTimeOffset expired) =>
    [
        .. candidates.Where(item => item.LastUseTime <= expired),
        .. candidates.Where(item => item.LastUseTime > expired).OrderBy(item => item.Priority).ThenBy(item => item.LastUseTime).Take(count),
    ];

    private static int Valid(int capacity) => capacity >= 0 ? capacity : throw new BrevonetException("Capacity is invalid.");

    /// <summary>
    /// NaN fails this comparison too and is refused.
    /// </summary>
    private static float Valid(float expireTime) => expireTime >= 0 ? expireTime : throw new BrevonetException("ExpireTime is invalid.");

    private List<T> Idle() => [.. _entries.Where(entry => entry.SpawnCount == 0 && !entry.Item.Locked).Select(entry => entry.Item)];

    // Nodes are destroyed with their scene, even while in use. Their entries must not count towards the capacity.
    private void ForgetDead() => _entries.RemoveAll(static entry => entry.Item.Target is IAlive { IsAlive: false });

    /// <summary>
    /// Takes the first match in order of registration, so a pool with multiple spawns shares that
    /// one object. Dead targets are skipped here because they stay in the list until the next
    /// release.
    /// </summary>
    private Entry? Find(string name) => _entries.Find(entry => entry.Item.Name == name && (_allowsMultipleSpawns || entry.SpawnCount == 0) && entry.Item.Target is not IAlive { IsAlive: false });

    private Entry Get(object target)
    {
        if (target is null)
            throw new BrevonetException("Target is invalid.");
        // Compares references, so an Equals override on the target has no effect.
        return _entries.Find(entry => entry.Item.Target == target)
            ?? throw new BrevonetException($"Can not find target in object pool '{FullName}'.");
    }

    private void Remove(T item)
    {
        if (item is null)
            throw new BrevonetException("Can not release null object.");
        // The entry goes before the object's Release runs, so a callback into the pool can't find
        // or spawn it any more.
        if (_entries.RemoveAll(entry => entry.Item == item) == 0)
            throw new BrevonetException("Can not release object which is not found.");

        Utils.LogForMat("Object pool '{0}' release '{1}'.", FullName, item.Name);
        Guard.Run(item.Release, FullName);
    }

    /// <summary>
    /// The count exceeds 1 just in pools that allow multiple spawns.
    /// </summary>
    private sealed class Entry(T item)
    {
        public T Item => item;
        public int SpawnCount { get; set; }
    }
}
