/*
 * Keeps object pools under a key built from object type and name, and passes updates, releases and
 * shutdown on to them. The create methods all end in Add, and the destroy methods in
 * DestroyObjectPool(Type, string); both change the dictionary first and then rebuild the _all
 * array from it. The loops run over that array and not over the dictionary, so a pool may appear
 * or vanish while a loop is running.
 */
using System.Reflection;

namespace Brevonet;

public sealed class ObjectPoolManager : GameFrameModule, IObjectPoolManager
{
    private readonly Dictionary<string, ObjectPoolBase> _pools = [];

    // Replaced on every change, because releasing an object may create or destroy a pool.
    private ObjectPoolBase[] _all = [];

    public override int Priority => ModulePriority.ObjectPoolPriority;

    public int Count => _pools.Count;

    public override void Init() => ReportInitialized();

    public override void Update(float elapsed, float realElapsed)
    {
        // The loop keeps the array it started with: a pool created during the pass gets its first
        // update in the next one. Pools receive only the real time.
        foreach (var pool in _all)
            pool.Update(realElapsed);
    }

    public override void Shutdown()
    {
        // The pools are still registered while they shut down, so a lookup made from there finds
        // them.
        foreach (var pool in _all)
            pool.Shutdown();
        _pools.Clear();
        _all = [];
        base.Shutdown();
    }

    public IObjectPool<T> CreateSingleSpawnObjectPool<T>(string name = "", float autoReleaseInterval = float.MaxValue, int capacity = int.MaxValue, float expireTime = float.MaxValue, int priority = 0)
        where T : ObjectBase => Add(new ObjectPool<T>(FullName(typeof(T), name), false, autoReleaseInterval, capacity, expireTime, priority));

    /// <summary>
    /// For types known only at run time. The caller gets the base class, because
    /// IObjectPool&lt;T&gt; can't be named without T.
    /// </summary>
    public ObjectPoolBase CreateSingleSpawnObjectPool(Type objectType, string name = "", float autoReleaseInterval = float.MaxValue, int capacity = int.MaxValue, float expireTime = float.MaxValue, int priority = 0) =>
        Create(objectType, FullName(objectType, name), false, autoReleaseInterval, capacity, expireTime, priority);

    public IObjectPool<T> CreateMultiSpawnObjectPool<T>(string name = "", float autoReleaseInterval = float.MaxValue, int capacity = int.MaxValue, float expireTime = float.MaxValue, int priority = 0)
        where T : ObjectBase => Add(new ObjectPool<T>(FullName(typeof(T), name), true, autoReleaseInterval, capacity, expireTime, priority));

    public ObjectPoolBase CreateMultiSpawnObjectPool(Type objectType, string name = "", float autoReleaseInterval = float.MaxValue, int capacity = int.MaxValue, float expireTime = float.MaxValue, int priority = 0) =>
        Create(objectType, FullName(objectType, name), true, autoReleaseInterval, capacity, expireTime, priority);

    public bool HasObjectPool<T>(string name = "") where T : ObjectBase => HasObjectPool(typeof(T), name);

    public bool HasObjectPool(Type objectType, string name = "") => GetObjectPool(objectType, name) is not null;

    public IObjectPool<T>? GetObjectPool<T>(string name = "") where T : ObjectBase => (IObjectPool<T>?)GetObjectPool(typeof(T), name);

    public ObjectPoolBase? GetObjectPool(Type objectType, string name = "") => _pools.GetValueOrDefault(FullName(objectType, name));

    /// <summary>
    /// A copy, so that callers can't change the array the loops use.
    /// </summary>
    public ObjectPoolBase[] GetAllObjectPools() => [.. _all];

    public bool DestroyObjectPool<T>(string name = "") where T : ObjectBase => DestroyObjectPool(typeof(T), name);

    public bool DestroyObjectPool(Type objectType, string name = "")
    {
        // An unknown pool gives false, but an invalid type throws in FullName.
        if (!_pools.Remove(FullName(objectType, name), out var pool))
            return false;
        _all = [.. _pools.Values];
        // Comes after the removal, so code that runs during the shutdown no longer finds this pool
        // and can register a new one under the same key.
        pool.Shutdown();
        return true;
    }

    public void Release()
    {
        foreach (var pool in _all)
            pool.Release();
    }

    public void ReleaseAllUnused()
    {
        foreach (var pool in _all)
            pool.ReleaseAllUnused();
    }

    /// <summary>
    /// Checks the type for every lookup and creation, and builds the key: type Game.Bullet with the
    /// name "fast" gives "Game.Bullet.fast", and without a name "Game.Bullet".
    /// </summary>
    private static string FullName(Type objectType, string name)
    {
        if (objectType is null)
            throw new BrevonetException("Object type is invalid.");
        if (!objectType.IsAssignableTo(typeof(ObjectBase)))
            throw new BrevonetException($"Object type '{objectType.FullName}' is invalid.");
        return Utility.Text.GetFullName(objectType, name);
    }

    /// <summary>
    /// The settings are matched to a non-public constructor of ObjectPool&lt;T&gt; at run time, so
    /// their order and types must follow its parameters; the compiler doesn't notice a mismatch.
    /// </summary>
    private ObjectPoolBase Create(Type objectType, params object[] settings) =>
        Add((ObjectPoolBase)Activator.CreateInstance(typeof(ObjectPool<>).MakeGenericType(objectType), BindingFlags.Instance | BindingFlags.NonPublic, null, settings, null)!);

    /// <summary>
    /// Returns the pool under its own type, so that the generic create methods can hand it out as
    /// IObjectPool&lt;T&gt;. A duplicate key throws and leaves the existing pool in place.
    /// </summary>
    private T Add<T>(T pool) where T : ObjectPoolBase
    {
        if (!_pools.TryAdd(pool.FullName, pool))
            throw new BrevonetException($"Already exist object pool '{pool.FullName}'.");
        _all = [.. _pools.Values];
        return pool;
    }
}
