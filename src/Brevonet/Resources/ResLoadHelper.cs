namespace Brevonet;

/// <summary>Short methods for loading assets by path with callbacks, using <see cref="ResourcesModule"/>. Most of the game loads assets this way.</summary>
public static class ResLoadHelper
{
    private static ResourcesModule Module => GameFrameEntry.GetModule<ResourcesModule>();

    public static void LoadAsset(string assetBundleName, ResourcesModule.LoadAssetCompleteHandler? handler, params object[] args) =>
        Module.LoadAsset(assetBundleName, handler, args);

    /// <inheritdoc cref="ResourcesModule.LoadAssetNow"/>
    public static void LoadAssetNow(string assetBundleName, ResourcesModule.LoadAssetCompleteHandler? handler, params object[] args) =>
        Module.LoadAssetNow(assetBundleName, handler, args);

    /// <inheritdoc cref="ResourcesModule.LoadAssetNoExtName"/>
    public static void LoadAssetNoExtName(string assetBundleName, ResourcesModule.LoadAssetCompleteHandler? handler, params object[] args) =>
        Module.LoadAssetNoExtName(assetBundleName, handler, args);

    public static void LoadPrefab(string assetBundleName, ResourcesModule.LoadAssetCompleteHandler? handler, params object[] args) =>
        Module.LoadPrefab("Prefabs/" + assetBundleName, handler, args);

    public static void LoadModelPrefab(string assetBundleName, ResourcesModule.LoadAssetCompleteHandler? handler, params object[] args) =>
        Module.LoadPrefab("Model/" + assetBundleName, handler, args);

    public static void LoadTexture(string assetBundleName, ResourcesModule.LoadAssetCompleteHandler? handler, params object[] args) =>
        Module.LoadAsset("Textures/" + assetBundleName, handler, args);

    public static void LoadMaterial(string assetBundleName, ResourcesModule.LoadAssetCompleteHandler? handler, params object[] args) =>
        Module.LoadAsset($"Materials/{assetBundleName}.mat", handler, args);

    public static void LoadScene(string sceneName, ResourcesModule.LoadAssetCompleteHandler? handler, bool isAdditive = false, ResourcesModule.LoadProgressHandler? onProgress = null) =>
        Module.LoadScene(sceneName, handler, isAdditive, onProgress);
}
