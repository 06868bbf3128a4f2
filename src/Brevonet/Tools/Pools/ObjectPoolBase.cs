namespace Brevonet;

/// <summary>A pool as its manager sees it, whatever it holds.</summary>
public abstract class ObjectPoolBase(string fullName)
{
    public string FullName { get; } = fullName;

    public abstract int Count { get; }

    /// <summary>Throws away what goes beyond the capacity, and what has not been used for too long.</summary>
    public abstract void Release();

    public abstract void ReleaseAllUnused();
    public abstract ObjectInfo[] GetAllObjectInfos();

    internal abstract void Update(float realElapsed);
    internal abstract void Shutdown();
}
