namespace Brevonet;

public sealed class LoadedAssetBundle(AssetPack pack, string name, int count, float spawnTime)
{
    internal const float NotCounting = int.MaxValue;

    public AssetPack m_AssetBundle => pack;
    public string m_assetBundleName => name;
    public int m_ReferencedCount { get; internal set; } = count;
    public float m_retrieveStartTime { get; internal set; } = NotCounting; // seconds until the pack is unloaded
    public float m_SpawnTime => spawnTime; // seconds from the program's start to the loading
}
