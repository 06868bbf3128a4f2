namespace Brevonet;

/// <summary>The short way from a path to an asset for callers that are called back, over <see cref="ResourcesModule"/>. Most of the game loads with it.</summary>
public static class ResLoadHelper
{
    private static ResourcesModule Module => GameFrameEntry.GetModule<ResourcesModule>();

    public static void LoadAsset(string assetBundleName, ResourcesModule.LoadAssetCompleteHandler? handler, params object[] args) =>
        Module.LoadAsset(assetBundleName, InThisGame(handler), args);

    /// <inheritdoc cref="ResourcesModule.LoadAssetNow"/>
    public static void LoadAssetNow(string assetBundleName, ResourcesModule.LoadAssetCompleteHandler? handler, params object[] args) =>
        Module.LoadAssetNow(assetBundleName, InThisGame(handler), args);

    /// <inheritdoc cref="ResourcesModule.LoadAssetNoExtName"/>
    public static void LoadAssetNoExtName(string assetBundleName, ResourcesModule.LoadAssetCompleteHandler? handler, params object[] args) =>
        Module.LoadAssetNoExtName(assetBundleName, InThisGame(handler), args);

    public static void LoadPrefab(string assetBundleName, ResourcesModule.LoadAssetCompleteHandler? handler, params object[] args) =>
        Module.LoadPrefab("Prefabs/" + assetBundleName, InThisGame(handler), args);

    public static void LoadModelPrefab(string assetBundleName, ResourcesModule.LoadAssetCompleteHandler? handler, params object[] args) =>
        Module.LoadPrefab("Model/" + assetBundleName, InThisGame(handler), args);

    public static void LoadTexture(string assetBundleName, ResourcesModule.LoadAssetCompleteHandler? handler, params object[] args) =>
        Module.LoadAsset("Textures/" + assetBundleName, InThisGame(handler), args);

    public static void LoadMaterial(string assetBundleName, ResourcesModule.LoadAssetCompleteHandler? handler, params object[] args) =>
        Module.LoadAsset($"Materials/{assetBundleName}.mat", InThisGame(handler), args);

    public static void LoadScene(string sceneName, ResourcesModule.LoadAssetCompleteHandler? handler, bool isAdditive = false, ResourcesModule.LoadProgressHandler? onProgress = null) =>
        Module.LoadScene(sceneName, InThisGame(handler), isAdditive, onProgress);

    /// <summary>Who asked in a game that has been left since is gone, and isn't called back.</summary>
    private static ResourcesModule.LoadAssetCompleteHandler? InThisGame(ResourcesModule.LoadAssetCompleteHandler? handler)
    {
        if (handler is null)
            return null;
        var game = GameFrameEntry.GameNumber;
        return info =>
        {
            if (game == GameFrameEntry.GameNumber)
                handler(info);
        };
    }
}
