/*
 * Opens a scene through AssetbundleModule as a request to ResourcesModule. The result carries no
 * pack, so ResLoader.Run completes a SceneLoader without needing isReady; a load that throws still
 * ends in State_Error.
 */
namespace Brevonet;

public sealed class SceneLoader : ResLoader
{
    private readonly bool _isAdditive;
    private readonly ResourcesModule.LoadProgressHandler? _onProgress;

    internal SceneLoader(ResourcesModule module, string scenePath, ResourcesModule.LoadAssetCompleteHandler? onComplete, bool isAdditive, ResourcesModule.LoadProgressHandler? onProgress) : base(module, scenePath, onComplete) =>
        (_isAdditive, _onProgress) = (isAdditive, onProgress);

    private protected override async Task<ResourcesInfo> Load()
    {
        // Without a progress handler null is passed on, which spares LoadScene its polling loop.
        await GameFrameEntry.GetModule<AssetbundleModule>().LoadScene(PackName, _isAdditive, _onProgress is { } progress ? progress.Invoke : null);
        return new ResourcesInfo(PackName, null, [], []);
    }
}
