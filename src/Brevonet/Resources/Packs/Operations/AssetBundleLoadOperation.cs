using System.Collections;

namespace Brevonet;

/// <summary>Something that packs are loaded for. Routines may wait for it as an enumerator.</summary>
public abstract class AssetBundleLoadOperation : IEnumerator
{
    public object? Current => null;

    public bool MoveNext() => !IsDone();

    public void Reset() { }

    /// <summary>The manager calls it once a frame, for as long as it answers true.</summary>
    public abstract bool Update();

    public abstract bool IsDone();

    /// <summary>From 0 to 1.</summary>
    public abstract float Progress();
}

public abstract class AssetBundleLoadAssetOperation : AssetBundleLoadOperation
{
    public abstract T? GetAsset<T>() where T : class;
}

public abstract class AssetBundleLoadBundleOperation : AssetBundleLoadOperation
{
    public abstract AssetPack? GetAssetBundle();
}
