namespace Brevonet;

/// <summary>Owns the pools of <see cref="ObjectBase"/> objects, by type and name.</summary>
public sealed class ObjectPoolManager : GameFrameModule
{
    private readonly Dictionary<string, ObjectPoolBase> _pools = [];

    public override int Priority => ModulePriority.ObjectPoolPriority;

    public int Count => _pools.Count;

    public override void Init() => ReportInitialized();

    public override void Update(float elapsed, float realElapsed)
    {
        foreach (var pool in _pools.Values)
            pool.Update(realElapsed);
    }

    public override void Shutdown()
    {
        foreach (var pool in _pools.Values)
            pool.Shutdown();
        _pools.Clear();
        base.Shutdown();
    }

    /// <summary>An object in use isn't handed out again.</summary>
    public ObjectPool<T> CreateSingleSpawnObjectPool<T>(string name = "", float autoReleaseInterval = float.MaxValue, int capacity = int.MaxValue, float expireTime = float.MaxValue, int priority = 0)
        where T : ObjectBase => Add(new ObjectPool<T>(Utility.Text.GetFullName(typeof(T), name), false, autoReleaseInterval, capacity, expireTime, priority));

    /// <summary>One object may be handed out several times.</summary>
    public ObjectPool<T> CreateMultiSpawnObjectPool<T>(string name = "", float autoReleaseInterval = float.MaxValue, int capacity = int.MaxValue, float expireTime = float.MaxValue, int priority = 0)
        where T : ObjectBase => Add(new ObjectPool<T>(Utility.Text.GetFullName(typeof(T), name), true, autoReleaseInterval, capacity, expireTime, priority));

    public bool HasObjectPool<T>(string name = "") where T : ObjectBase => GetObjectPool<T>(name) is not null;

    public ObjectPool<T>? GetObjectPool<T>(string name = "") where T : ObjectBase =>
        (ObjectPool<T>?)_pools.GetValueOrDefault(Utility.Text.GetFullName(typeof(T), name));

    public ObjectPoolBase[] GetAllObjectPools() => [.. _pools.Values];

    public bool DestroyObjectPool<T>(string name = "") where T : ObjectBase
    {
        if (!_pools.Remove(Utility.Text.GetFullName(typeof(T), name), out var pool))
            return false;
        pool.Shutdown();
        return true;
    }

    public void Release()
    {
        foreach (var pool in _pools.Values)
            pool.Release();
    }

    public void ReleaseAllUnused()
    {
        foreach (var pool in _pools.Values)
            pool.ReleaseAllUnused();
    }

    private ObjectPool<T> Add<T>(ObjectPool<T> pool) where T : ObjectBase =>
        _pools.TryAdd(pool.FullName, pool) ? pool : throw new BrevonetException($"Already exist object pool '{pool.FullName}'.");
}
