/*
 * Holds plain debug records about packs and the packs they depend on; the main record sorts by
 * BundleName in ordinal order, independent of the culture.
 */
namespace Brevonet;

public sealed class DebugProviderInfo : IComparable<DebugProviderInfo>
{
    public string BundleName = "";
    public int DependCount;
    public string SpawnTime = "";
    public int RefCount;
    public int Status;
    public List<DependBundle> DependBundleInfos = [];

    public static int Compare(DebugProviderInfo a, DebugProviderInfo b) => string.CompareOrdinal(a.BundleName, b.BundleName);

    /// <summary>
    /// Null counts as smaller, so it sorts before each real entry.
    /// </summary>
    public int CompareTo(DebugProviderInfo? other) => other is null ? 1 : Compare(this, other);
}

public sealed class DependBundle
{
    public string BundleName = "";
    public int RefCount;
    public int Status;
}
