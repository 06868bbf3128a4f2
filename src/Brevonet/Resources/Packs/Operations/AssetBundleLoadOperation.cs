using System.Collections;

namespace Brevonet;

/// <summary>An operation that needs packs. Routines can wait for it as an enumerator.</summary>
public abstract class AssetBundleLoadOperation : IEnumerator
{
    public object? Current => null;

    public bool MoveNext() => !IsDone();

    public void Reset() { }

    public abstract bool Update(); // once a frame, until it returns false

    public abstract bool IsDone();

    public abstract float Progress(); // from 0 to 1
}

public abstract class AssetBundleLoadAssetOperation : AssetBundleLoadOperation
{
    public abstract T? GetAsset<T>() where T : class;
}

public abstract class AssetBundleLoadBundleOperation : AssetBundleLoadOperation
{
    public abstract AssetPack? GetAssetBundle();
}
