namespace Brevonet;

/// <summary>A named pool of objects of one type. Idle objects are released when they expire or when the capacity is exceeded.</summary>
public interface IObjectPool<T> where T : ObjectBase
{
    string FullName { get; }
    int Count { get; }
    float AutoReleaseInterval { get; set; } // seconds
    int Capacity { get; set; }
    float ExpireTime { get; set; } // seconds
    int Priority { get; set; }

    void Register(T item, bool spawned);
    bool CanSpawn(string name = "");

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
