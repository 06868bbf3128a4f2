namespace Brevonet;

/// <summary>The asset packs beside the program, by their list.</summary>
public sealed class StreamingBundleServices : IBundleServices
{
    private PatchManifest? _manifest;

    public StreamingBundleServices() { }

    internal StreamingBundleServices(PatchManifest manifest) => _manifest = manifest;

    public void ReadStreamingPatchManifest(string text) => _manifest = new PatchManifest(text);

    public BundleAssetInfo GetAssetBundleInfo(string bundleName) => Find(bundleName) is { } element
        ? new BundleAssetInfo(bundleName, PathOf(element), "", element.Version, _manifest!.IsEncrypAB, element.ObfuscatorName, _manifest.RandomSeed)
        : new BundleAssetInfo(bundleName, "");

    public RawAssetInfo GetRawAssetInfo(string assetName) => Find(assetName) is { } element
        ? new RawAssetInfo(assetName, PathOf(element), "", element.Version)
        : new RawAssetInfo(assetName, "");

    public bool CheckHaveLocalAsset(string name) => _manifest?.ContainsByBundleName(name) == true;

    private static string PathOf(PatchElement element) => AppSetting.ABStreamingAssetsPath + element.ObfuscatorName;

    private PatchElement? Find(string name)
    {
        if (_manifest is not null && _manifest.TryGetValue(name, out var element))
            return element;
        CLog.Warning($"Not found element in patch manifest : {name}");
        return null;
    }
}
