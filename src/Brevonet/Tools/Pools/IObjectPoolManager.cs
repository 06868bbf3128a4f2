namespace Brevonet;

/// <summary>Pools by the type of their objects and a name. The forms that take a type are for callers that know it only while running.</summary>
public interface IObjectPoolManager
{
    int Count { get; }

    /// <summary>An object in use isn't handed out again.</summary>
    IObjectPool<T> CreateSingleSpawnObjectPool<T>(string name = "", float autoReleaseInterval = float.MaxValue, int capacity = int.MaxValue, float expireTime = float.MaxValue, int priority = 0) where T : ObjectBase;

    /// <inheritdoc cref="CreateSingleSpawnObjectPool{T}"/>
    ObjectPoolBase CreateSingleSpawnObjectPool(Type objectType, string name = "", float autoReleaseInterval = float.MaxValue, int capacity = int.MaxValue, float expireTime = float.MaxValue, int priority = 0);

    /// <summary>One object may be handed out several times.</summary>
    IObjectPool<T> CreateMultiSpawnObjectPool<T>(string name = "", float autoReleaseInterval = float.MaxValue, int capacity = int.MaxValue, float expireTime = float.MaxValue, int priority = 0) where T : ObjectBase;

    /// <inheritdoc cref="CreateMultiSpawnObjectPool{T}"/>
    ObjectPoolBase CreateMultiSpawnObjectPool(Type objectType, string name = "", float autoReleaseInterval = float.MaxValue, int capacity = int.MaxValue, float expireTime = float.MaxValue, int priority = 0);

    bool HasObjectPool<T>(string name = "") where T : ObjectBase;
    bool HasObjectPool(Type objectType, string name = "");

    /// <summary>Null when there is no such pool.</summary>
    IObjectPool<T>? GetObjectPool<T>(string name = "") where T : ObjectBase;

    /// <inheritdoc cref="GetObjectPool{T}"/>
    ObjectPoolBase? GetObjectPool(Type objectType, string name = "");

    ObjectPoolBase[] GetAllObjectPools();

    /// <returns>False when there is no such pool.</returns>
    bool DestroyObjectPool<T>(string name = "") where T : ObjectBase;

    /// <inheritdoc cref="DestroyObjectPool{T}"/>
    bool DestroyObjectPool(Type objectType, string name = "");

    void Release();
    void ReleaseAllUnused();
}
