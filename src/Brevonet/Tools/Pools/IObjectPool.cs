namespace Brevonet;

/// <summary>A named pool of objects of one type. Idle objects are released when they expire or when the capacity is exceeded.</summary>
public interface IObjectPool<T> where T : ObjectBase
{
    string FullName { get; }
    int Count { get; }

    /// <summary>Seconds.</summary>
    float AutoReleaseInterval { get; set; }

    int Capacity { get; set; }

    /// <summary>Seconds.</summary>
    float ExpireTime { get; set; }

    int Priority { get; set; }

    void Register(T item, bool spawned);
    bool CanSpawn(string name = "");

    /// <summary>Null if all objects with that name are in use.</summary>
    T? Spawn(string name = "");

    void Unspawn(T item);
    void Unspawn(object target);
    void SetLocked(object target, bool locked);
    void SetPriority(object target, int priority);
    void Release();
    void Release(int count);
    void Release(ObjectPool<T>.ReleaseFilter filter);
    void Release(int count, ObjectPool<T>.ReleaseFilter filter);
    void ReleaseAllUnused();
    ObjectInfo[] GetAllObjectInfos();
}
