/*
 * Serves packs from a delivered folder by a manifest given as text, which is parsed during
 * construction, so malformed text throws there.
 */
namespace Brevonet;

/// <summary>Asset packs that a store has delivered into a folder.</summary>
public sealed class PlayAssetPackBundleServices(string manifest, string folder, GPAssetPackType type) : ListedBundleServices
{
    private readonly PatchManifest _manifest = new(manifest);

    private protected override PatchManifest? Manifest => _manifest;
    private protected override string Folder => folder + "/";
    /// <summary>
    /// Packs count as in-app only for InstallTime; raw files don't for any type.
    /// </summary>
    private protected override bool IsInApp => type == GPAssetPackType.InstallTime;
    private protected override bool IsRawInApp => false;

    public override bool CheckHaveLocalAsset(string name) => true;
}
