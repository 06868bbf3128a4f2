/*
 * Answers lookups from a patch manifest, while subclasses supply the manifest, the folder and the
 * in-app flags. Both lookups go through Find; a name that isn't listed yields a result with an
 * empty path instead of null or an exception.
 */
namespace Brevonet;

public abstract class ListedBundleServices : IBundleServices
{
    private protected abstract PatchManifest? Manifest { get; }
    /// <summary>
    /// Put directly before the file name, so it must end with a separator.
    /// </summary>
    private protected abstract string Folder { get; }
    private protected virtual bool IsInApp => true;
    private protected virtual bool IsRawInApp => true;

    public bool CheckContentIntegrity(string name) => true; // damaged packs are detected when they are opened

    /// <summary>
    /// Manifest can't be null in the first branch, since Find returned an element from it. A
    /// checksum of another length than DigestLength leaves Check null.
    /// </summary>
    public BundleAssetInfo GetAssetBundleInfo(string bundleName) => Find(bundleName) is { } element
        ? new BundleAssetInfo(bundleName, Folder + element.ObfuscatorName, "", element.Version, Manifest!.IsEncrypAB, element.ObfuscatorName, Manifest.RandomSeed, IsInApp)
        {
            Check = element.MD5.Length == DownloadCheck.DigestLength ? new DownloadCheck((long)element.Size, element.MD5) : null,
        }
        : new BundleAssetInfo(bundleName, "");

    public RawAssetInfo GetRawAssetInfo(string assetName) => Find(assetName) is { } element
        ? new RawAssetInfo(assetName, Folder + element.ObfuscatorName, "", element.Version, IsRawInApp)
        : new RawAssetInfo(assetName, "");

    public abstract bool CheckHaveLocalAsset(string name);

    private PatchElement? Find(string name)
    {
        // A missing manifest is treated like a missing name: a warning and null.
        if (Manifest is { } manifest && manifest.TryGetValue(name, out var element))
            return element;
        CLog.Warning($"Not found element in patch manifest : {name}");
        return null;
    }
}
