/*
 * Answers from a manifest that is passed in or parsed later by ReadStreamingPatchManifest. Until
 * there is one, Manifest is null and CheckHaveLocalAsset returns false for every name.
 */
namespace Brevonet;

/// <summary>Asset packs that are installed beside the program.</summary>
public sealed class StreamingBundleServices : ListedBundleServices
{
    private PatchManifest? _manifest;

    public StreamingBundleServices() { }

    internal StreamingBundleServices(PatchManifest manifest) => _manifest = manifest;

    private protected override PatchManifest? Manifest => _manifest;
    private protected override string Folder => AppSetting.ABStreamingAssetsPath;

    public void ReadStreamingPatchManifest(string text) => _manifest = new PatchManifest(text);

    public override bool CheckHaveLocalAsset(string name) => _manifest?.ContainsByBundleName(name) == true;
}
