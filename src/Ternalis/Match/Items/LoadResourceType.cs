namespace Ternalis;

public enum LoadResourceType
{
    /// <summary>Only takes objects from the pool.</summary>
    None,

    /// <summary>Loads a layout below "prefabs" if the pool is empty.</summary>
    Prefab,
}
