using Diorama;

namespace Brevonet;

/// <summary>
/// Loads asset packs for callers that are called back. Requests begin with the module's next update, and every one gets its answer, with the arguments
/// it was made with. What has been loaded stays valid: the engine frees the data of what nobody shows any more, and fetches them again.
/// </summary>
public sealed class ResourcesModule : GameFrameModule
{
    private readonly Dictionary<string, AssetPack> _loaded = [];
    private List<Action> _new = [];
    private List<Action> _begun = [];

    /// <summary>Never null; without <see cref="ResourcesInfo.mainObject"/> when the load has failed.</summary>
    public delegate void LoadAssetCompleteHandler(ResourcesInfo info);

    /// <param name="progress">From 0 to 1.</param>
    public delegate void LoadProgressHandler(float progress);

    public override int Priority => ModulePriority.ResourcesModule;

    /// <summary>Where the packs lie; set by <see cref="VersionMondule"/>.</summary>
    public IBundleServices? bundleServices { get; set; }

    public override void Init() => ReportInitialized();

    public override void Update(float elapsed, float realElapsed)
    {
        (_begun, _new) = (_new, _begun);
        foreach (var request in _begun)
            request();
        _begun.Clear();
    }

    public override void Shutdown()
    {
        _new.Clear();
        _loaded.Clear();
        base.Shutdown();
    }

    public void LoadAsset(string name, LoadAssetCompleteHandler? onComplete, params object[] args) => Request(PackNames.Asset(name), onComplete, args);

    public void LoadPrefab(string name, LoadAssetCompleteHandler? onComplete, params object[] args) => Request(PackNames.Prefab(name), onComplete, args);

    /// <param name="name">The pack's name with its ending.</param>
    public void LoadAssetNoExtName(string name, LoadAssetCompleteHandler? onComplete, params object[] args) => Request(name.ToLowerInvariant(), onComplete, args);

    /// <summary>Begins at once, and answers within the call when the pack is loaded already.</summary>
    public void LoadAssetNow(string name, LoadAssetCompleteHandler? onComplete, params object[] args) => Load(PackNames.Asset(name), onComplete, args).Watch(name);

    /// <inheritdoc cref="AssetbundleModule.LoadScene"/>
    public void LoadScene(string scenePath, LoadAssetCompleteHandler? onComplete, bool isAdditive = false, LoadProgressHandler? onProgress = null)
    {
        _new.Add(() => Open().Watch(scenePath));

        async Task Open()
        {
            await GameFrameEntry.GetModule<AssetbundleModule>().LoadScene(scenePath, isAdditive, progress => onProgress?.Invoke(progress));
            onComplete?.Invoke(new ResourcesInfo(scenePath, null, []));
        }
    }

    public void UnloadUnusedBundle(ResourcesInfo? info)
    {
        if (info is not null)
            Forget(info.bundleName);
    }

    public void UnloadUnusedBundle(string name) => Forget(PackNames.Asset(name));

    public void UnloadAtlasForce(string atlas)
    {
        Forget(PackNames.Atlas(atlas));
        AssetBundleManager.UnloadAssetBundleNow(PackNames.Atlas(atlas));
    }

    public void UnloadAllAssetBundle(params string[] keep)
    {
        var kept = keep.Append("data/config").Select(PackNames.Asset).ToHashSet();
        foreach (var name in _loaded.Keys.Where(name => !kept.Contains(name)).ToArray())
            _loaded.Remove(name);
        AssetBundleManager.UnloadAllExcept([.. kept]);
    }

    public bool CheckLocalAssetHave(string packName) => bundleServices?.CheckHaveLocalAsset(packName) == true;

    private void Request(string packName, LoadAssetCompleteHandler? onComplete, object[] args) =>
        _new.Add(() => Load(packName, onComplete, args).Watch(packName));

    private async Task Load(string packName, LoadAssetCompleteHandler? onComplete, object[] args)
    {
        if (!_loaded.TryGetValue(packName, out var pack))
        {
            pack = await AssetBundleManager.OpenAsync(packName);
            if (pack is null)
                CLog.Warning($"Cant load AB : {packName}");
            else
                _loaded[packName] = pack;
        }
        onComplete?.Invoke(new ResourcesInfo(packName, pack, args));
    }

    /// <summary>The next request opens the pack anew. Whoever holds something of it keeps it.</summary>
    private void Forget(string packName)
    {
        if (_loaded.Remove(packName))
            AssetBundleManager.UnloadAssetBundle(packName);
        else
            CLog.Warning($"卸载资源失败，未找到资源：[{packName}]");
    }
}
