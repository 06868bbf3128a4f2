namespace Brevonet;

/// <summary>Object pools by type and name. The overloads with a type parameter are for types known only at runtime.</summary>
public interface IObjectPoolManager
{
    int Count { get; }

    /// <summary>Objects can only be used by one caller at a time.</summary>
    IObjectPool<T> CreateSingleSpawnObjectPool<T>(string name = "", float autoReleaseInterval = float.MaxValue, int capacity = int.MaxValue, float expireTime = float.MaxValue, int priority = 0) where T : ObjectBase;

    /// <inheritdoc cref="CreateSingleSpawnObjectPool{T}"/>
    ObjectPoolBase CreateSingleSpawnObjectPool(Type objectType, string name = "", float autoReleaseInterval = float.MaxValue, int capacity = int.MaxValue, float expireTime = float.MaxValue, int priority = 0);

    /// <summary>Objects can be used by several callers at the same time.</summary>
    IObjectPool<T> CreateMultiSpawnObjectPool<T>(string name = "", float autoReleaseInterval = float.MaxValue, int capacity = int.MaxValue, float expireTime = float.MaxValue, int priority = 0) where T : ObjectBase;

    /// <inheritdoc cref="CreateMultiSpawnObjectPool{T}"/>
    ObjectPoolBase CreateMultiSpawnObjectPool(Type objectType, string name = "", float autoReleaseInterval = float.MaxValue, int capacity = int.MaxValue, float expireTime = float.MaxValue, int priority = 0);

    bool HasObjectPool<T>(string name = "") where T : ObjectBase;
    bool HasObjectPool(Type objectType, string name = "");

    /// <summary>Null if there is no such pool.</summary>
    IObjectPool<T>? GetObjectPool<T>(string name = "") where T : ObjectBase;

    /// <inheritdoc cref="GetObjectPool{T}"/>
    ObjectPoolBase? GetObjectPool(Type objectType, string name = "");

    ObjectPoolBase[] GetAllObjectPools();

    /// <returns>False if there is no such pool.</returns>
    bool DestroyObjectPool<T>(string name = "") where T : ObjectBase;

    /// <inheritdoc cref="DestroyObjectPool{T}"/>
    bool DestroyObjectPool(Type objectType, string name = "");

    void Release();
    void ReleaseAllUnused();
}
