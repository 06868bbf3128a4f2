/*
 * Answers the engine's requests for atlases while the component is enabled. Bring first looks in
 * the loaded packs through FindLoaded, then loads the atlas by its path, and ends each route by
 * calling answer, with null if nothing was found.
 */
using Diorama;
using Diorama.Content;
using Diorama.Scenes;

namespace Brevonet;

/// <summary>Loads atlases that are missing in the content folder from packs.</summary>
public sealed class AtlasLoader : Component
{
    private static readonly PerSession<bool> Disabled = new(() => false);

    public static bool IsDisabled { get => Disabled.Value; set => Disabled.Value = value; }

    public bool isAutoLoaderAtlas { get; set; } = true; // false: only packs that are already loaded are searched

    protected override void OnEnabled() => Assets.AtlasRequested += Bring;

    /// <summary>
    /// Must mirror OnEnabled, or a disabled component would go on answering.
    /// </summary>
    protected override void OnDisabled() => Assets.AtlasRequested -= Bring;

    private void Bring(string tag, Action<Atlas?> answer)
    {
        if (IsDisabled)
        {
            answer(null);
            return;
        }
        CLog.AssetBundleLog($"RequestAtlas:{tag}");
        var atlas = FindLoaded(tag);
        // With isAutoLoaderAtlas false, the search ends here and the answer may be null.
        if (atlas is not null || !isAutoLoaderAtlas)
        {
            answer(atlas);
            return;
        }
        if (CLog.IsShowLog)
            CLog.AssetBundleLog($"{tag}图集未找到，重新加载");
        ResLoadHelper.LoadAsset($"{AppSetting.UIAtlasDir}{tag}.spriteatlas", info =>
        {
            if (info.mainObject is Atlas loaded)
            {
                CLog.Log($"图集重新加载成功：{tag}");
                answer(loaded);
            }
            else
            {
                CLog.Warning("图集加载失败");
                answer(null);
            }
        });
    }

    /// <summary>
    /// Starts no load and adds no use. The atlas must be the pack's MainAsset; a pack that failed
    /// or lacks a dependency counts as not loaded.
    /// </summary>
    private static Atlas? FindLoaded(string tag)
    {
        var name = PackNames.Atlas(tag);
        if (AssetBundleManager.GetLoadedAssetBundle(name, out _, out _) is not { } pack)
            CLog.AssetBundleLog($"图集资源包未加载：{name}");
        else if (pack.m_AssetBundle.MainAsset is Atlas atlas)
            return atlas;
        else
            CLog.AssetBundleLog($"图集资源加载失败：{tag}");
        return null;
    }
}
