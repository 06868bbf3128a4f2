/*
 * Describes one pooled object at the moment of the query.
 */
namespace Brevonet;

public readonly record struct ObjectInfo(string Name, bool Locked, int Priority, DateTimeOffset LastUseTime, int SpawnCount)
{
    public bool IsInUse => SpawnCount > 0;
}
