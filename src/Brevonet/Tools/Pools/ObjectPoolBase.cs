namespace Brevonet;

/// <summary>A pool without its object type, for the manager.</summary>
public abstract class ObjectPoolBase(string fullName)
{
    public string FullName { get; } = fullName;

    public abstract int Count { get; }

    /// <summary>Releases objects that exceed the capacity or have expired.</summary>
    public abstract void Release();

    public abstract void ReleaseAllUnused();
    public abstract ObjectInfo[] GetAllObjectInfos();

    internal abstract void Update(float realElapsed);
    internal abstract void Shutdown();
}
