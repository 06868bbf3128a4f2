/*
 * Gives ObjectPoolManager one non-generic view of pools whose object types differ, so that it can
 * update and shut them down together.
 */
namespace Brevonet;

public abstract class ObjectPoolBase(string fullName)
{
    public string FullName { get; } = fullName;

    public abstract int Count { get; }

    public abstract void Release();

    public abstract void ReleaseAllUnused();
    public abstract ObjectInfo[] GetAllObjectInfos();

    internal abstract void Update(float realElapsed);
    internal abstract void Shutdown();
}
