namespace Ternalis;

public enum LoadResourceType
{
    None, // only takes objects from the pool
    Prefab, // loads a layout below "prefabs" if the pool is empty
}
