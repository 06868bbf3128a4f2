namespace Brevonet;

/// <summary>Objects of one type under one name. Idle ones are thrown away when they have expired, and when there are more than the capacity.</summary>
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

    /// <summary>Null when every object of that name is in use.</summary>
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
