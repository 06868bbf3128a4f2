using Diorama;
using Diorama.Motion;
using Diorama.Scenes;

namespace Brevonet;

/// <summary>Opens asset packs by their full names. Every answer comes on a later frame, and every question gets one: null for what isn't there.</summary>
public static class AssetBundleManager
{
    public static async Task<AssetPack?> LoadAssetBundleAsync(string packName)
    {
        var info = GameFrameEntry.GetModule<ResourcesModule>().bundleServices?.GetAssetBundleInfo(packName);
        if (info is { LocalPath.Length: > 0 })
            return await AssetPack.Open(packName, info.ObfuscatorName);

        CLog.Warning($"[{packName}]本地资源未找到 offset=0");
        await Wait.Frame(time: TimeKind.Always);
        return null;
    }

    public static async Task<T?> LoadAssetAsync<T>(string packName, string assetName) where T : class =>
        await LoadAssetBundleAsync(packName) is { } pack ? await pack.LoadAsync<T>(assetName) : null;

    /// <summary>Opens a scene in place of the present one; null when it is missing.</summary>
    public static Task<Node?> LoadLevelAsync(string levelName)
    {
        CLog.Log($"Loading {levelName}");
        return Stage.Open(levelName);
    }
}
