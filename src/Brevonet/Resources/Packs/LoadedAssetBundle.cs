namespace Brevonet;

/// <summary>A loaded pack and its use count.</summary>
public sealed class LoadedAssetBundle(AssetPack pack, string name, int count, float spawnTime)
{
    internal const float NotCounting = int.MaxValue;

    public AssetPack m_AssetBundle => pack;
    public string m_assetBundleName => name;
    public int m_ReferencedCount { get; internal set; } = count;

    /// <summary>Seconds until the pack is unloaded.</summary>
    public float m_retrieveStartTime { get; internal set; } = NotCounting;

    /// <summary>When the pack was loaded, in seconds since the program started.</summary>
    public float m_SpawnTime => spawnTime;
}
