/*
 * Forwards requests to the current ResourcesModule and, for some kinds of asset, adds the folder
 * or extension first. It keeps no state and drops the loaders that the module returns, so callers
 * learn the outcome only through their handler.
 */
namespace Brevonet;

/// <summary>Loads assets by path with callbacks. Most of the game does it this way.</summary>
public static class ResLoadHelper
{
    private static ResourcesModule Module => GameFrameEntry.GetModule<ResourcesModule>();

    public static void LoadAsset(string assetBundleName, ResourcesModule.LoadAssetCompleteHandler? handler, params object[] args) =>
        Module.LoadAsset(assetBundleName, handler, args);

    /// <summary>
    /// The handler can run before this method returns, so whatever it uses must be ready before the
    /// call. The other methods here wait for the module's next update.
    /// </summary>
    public static void LoadAssetNow(string assetBundleName, ResourcesModule.LoadAssetCompleteHandler? handler, params object[] args) =>
        Module.LoadAssetNow(assetBundleName, handler, args);

    public static void LoadAssetNoExtName(string assetBundleName, ResourcesModule.LoadAssetCompleteHandler? handler, params object[] args) =>
        Module.LoadAssetNoExtName(assetBundleName, handler, args);

    /// <summary>
    /// "Shop" becomes "Prefabs/Shop"; a name that already has the folder would get it twice.
    /// </summary>
    public static void LoadPrefab(string assetBundleName, ResourcesModule.LoadAssetCompleteHandler? handler, params object[] args) =>
        Module.LoadPrefab("Prefabs/" + assetBundleName, handler, args);

    public static void LoadModelPrefab(string assetBundleName, ResourcesModule.LoadAssetCompleteHandler? handler, params object[] args) =>
        Module.LoadPrefab("Model/" + assetBundleName, handler, args);

    public static void LoadTexture(string assetBundleName, ResourcesModule.LoadAssetCompleteHandler? handler, params object[] args) =>
        Module.LoadAsset("Textures/" + assetBundleName, handler, args);

    /// <summary>
    /// The name comes without its extension: "Stone" becomes "Materials/Stone.mat".
    /// </summary>
    public static void LoadMaterial(string assetBundleName, ResourcesModule.LoadAssetCompleteHandler? handler, params object[] args) =>
        Module.LoadAsset($"Materials/{assetBundleName}.mat", handler, args);

    public static void LoadScene(string sceneName, ResourcesModule.LoadAssetCompleteHandler? handler, bool isAdditive = false, ResourcesModule.LoadProgressHandler? onProgress = null) =>
        Module.LoadScene(sceneName, handler, isAdditive, onProgress);
}
