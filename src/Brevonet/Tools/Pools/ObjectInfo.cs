namespace Brevonet;

/// <summary>The state of an object in its pool.</summary>
public readonly record struct ObjectInfo(string Name, bool Locked, int Priority, DateTimeOffset LastUseTime, int SpawnCount)
{
    public bool IsInUse => SpawnCount > 0;
}
