/*
 * Creates, finds and destroys object pools, which are identified by the type of their objects and
 * a name. A single-spawn pool lends each object to one caller at a time, while a multi-spawn pool
 * shares it.
 */
namespace Brevonet;

public interface IObjectPoolManager
{
    int Count { get; }

    /// <summary>
    /// The defaults switch the limits off in practice: ObjectPool then has no surplus to release,
    /// and its objects don't expire.
    /// </summary>
    IObjectPool<T> CreateSingleSpawnObjectPool<T>(string name = "", float autoReleaseInterval = float.MaxValue, int capacity = int.MaxValue, float expireTime = float.MaxValue, int priority = 0) where T : ObjectBase;

    /// <summary>
    /// For a type known at run time. The result is the untyped base, which has no Spawn&lt;T&gt;
    /// counterpart to cast for.
    /// </summary>
    ObjectPoolBase CreateSingleSpawnObjectPool(Type objectType, string name = "", float autoReleaseInterval = float.MaxValue, int capacity = int.MaxValue, float expireTime = float.MaxValue, int priority = 0);

    /// <summary>For objects that several callers use at the same time.</summary>
    IObjectPool<T> CreateMultiSpawnObjectPool<T>(string name = "", float autoReleaseInterval = float.MaxValue, int capacity = int.MaxValue, float expireTime = float.MaxValue, int priority = 0) where T : ObjectBase;

    ObjectPoolBase CreateMultiSpawnObjectPool(Type objectType, string name = "", float autoReleaseInterval = float.MaxValue, int capacity = int.MaxValue, float expireTime = float.MaxValue, int priority = 0);

    bool HasObjectPool<T>(string name = "") where T : ObjectBase;
    bool HasObjectPool(Type objectType, string name = "");

    /// <summary>
    /// Null if there is no such pool.
    /// </summary>
    IObjectPool<T>? GetObjectPool<T>(string name = "") where T : ObjectBase;

    ObjectPoolBase? GetObjectPool(Type objectType, string name = "");

    ObjectPoolBase[] GetAllObjectPools();

    bool DestroyObjectPool<T>(string name = "") where T : ObjectBase;

    bool DestroyObjectPool(Type objectType, string name = "");

    void Release();
    void ReleaseAllUnused();
}
