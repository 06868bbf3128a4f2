namespace Brevonet;

/// <summary>A pack in memory and how many use it.</summary>
public sealed class LoadedAssetBundle(AssetPack pack, string name, int count, float spawnTime)
{
    internal const float NotCounting = int.MaxValue;

    public AssetPack m_AssetBundle => pack;
    public string m_assetBundleName => name;
    public int m_ReferencedCount { get; internal set; } = count;

    /// <summary>Seconds until it goes.</summary>
    public float m_retrieveStartTime { get; internal set; } = NotCounting;

    /// <summary>Seconds from the start of the program until it came.</summary>
    public float m_SpawnTime => spawnTime;
}
