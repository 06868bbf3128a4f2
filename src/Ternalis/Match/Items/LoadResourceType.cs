namespace Ternalis;

public enum LoadResourceType
{
    /// <summary>Only what the pool holds.</summary>
    None,

    /// <summary>A layout below "prefabs", loaded when the pool has none.</summary>
    Prefab,
}
