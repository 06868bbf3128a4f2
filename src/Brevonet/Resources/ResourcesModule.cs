using Diorama.Scenes;

namespace Brevonet;

/// <summary>
/// Loads asset packs for callers that are called back. Requests begin with the module's next update, and every one gets its answer, with the arguments
/// it was made with. What has been loaded stays valid: the engine frees the data of what nobody shows any more, and fetches them again.
/// </summary>
public sealed class ResourcesModule : GameFrameModule
{
    /// <summary>So many loads run at once.</summary>
    private const int Places = 100;

    /// <summary>What the last request for a pack has got.</summary>
    private readonly Dictionary<string, ResourcesInfo> _loaded = [];
    private readonly Dictionary<string, Task<AssetPack?>> _opening = [];
    private readonly Queue<ResLoader> _waiting = [];
    private readonly HashSet<ResLoader> _running = [];
    private List<ResLoader> _new = [];
    private List<ResLoader> _begun = [];
    private ResourcesMono? _host;

    /// <summary>Never null; without <see cref="ResourcesInfo.mainObject"/> when the load has failed.</summary>
    public delegate void LoadAssetCompleteHandler(ResourcesInfo info);

    /// <param name="progress">From 0 to 1.</param>
    public delegate void LoadProgressHandler(float progress);

    public override int Priority => ModulePriority.ResourcesModule;

    /// <summary>Where the packs lie; set by <see cref="VersionMondule"/>.</summary>
    public IBundleServices? bundleServices { get; set; }

    /// <summary>Whether something is being loaded.</summary>
    public bool IsBusy => _new.Count + _waiting.Count + _running.Count > 0;

    public override void Init()
    {
        _host ??= new Node(nameof(ResourcesMono), Stage.Lasting).Add(new ResourcesMono());
        ReportInitialized();
    }

    public override void Update(float elapsed, float realElapsed)
    {
        (_begun, _new) = (_new, _begun);
        foreach (var loader in _begun)
            loader.Start(isImmediate: false);
        _begun.Clear();
        while (_running.Count < Places && _waiting.TryDequeue(out var next))
        {
            _running.Add(next);
            next.LoadBundle();
        }
    }

    public override void Shutdown()
    {
        _new.Clear();
        _waiting.Clear();
        _running.Clear();
        _loaded.Clear();
        _opening.Clear();
        _host?.Node.Destroy();
        _host = null;
        base.Shutdown();
    }

    public ResLoader LoadAsset(string name, LoadAssetCompleteHandler? onComplete, params object[] args) => Request(PackNames.Asset(name), onComplete, args);

    public ResLoader LoadPrefab(string name, LoadAssetCompleteHandler? onComplete, params object[] args) => Request(PackNames.Prefab(name), onComplete, args);

    /// <param name="name">The pack's name with its ending.</param>
    public ResLoader LoadAssetNoExtName(string name, LoadAssetCompleteHandler? onComplete, params object[] args) => Request(name.ToLowerInvariant(), onComplete, args);

    /// <summary>Begins at once, and answers within the call when the pack is loaded already.</summary>
    public ResLoader LoadAssetNow(string name, LoadAssetCompleteHandler? onComplete, params object[] args)
    {
        var loader = new AssetResLoader(this, PackNames.Asset(name), onComplete, args);
        loader.Start(isImmediate: true);
        return loader;
    }

    /// <inheritdoc cref="AssetbundleModule.LoadScene"/>
    public ResLoader LoadScene(string scenePath, LoadAssetCompleteHandler? onComplete, bool isAdditive = false, LoadProgressHandler? onProgress = null) =>
        Request(new SceneLoader(this, scenePath, onComplete, isAdditive, onProgress));

    public void UnloadUnusedBundle(ResourcesInfo? info)
    {
        if (info is null)
            return;
        CLog.AssetBundleLog($"准备卸载资源：[{info.bundleName}]");
        // Another caller may have given the pack back, and a third one loaded it anew.
        if (info.MyAssetBundle is not { } pack || _loaded.GetValueOrDefault(info.bundleName) is not { } last || last.MyAssetBundle != pack)
        {
            CLog.Warning($"卸载资源失败,资源已经被释放了[{info.bundleName}]");
            return;
        }
        _loaded.Remove(info.bundleName);
        AssetBundleManager.UnloadAssetBundle(pack.Name);
        foreach (var holder in last.Holders.ToArray())
            holder.TellUnloaded();
    }

    /// <summary>The next request opens the pack anew. Assets that were loaded from it stay valid.</summary>
    public void UnloadUnusedBundle(string name)
    {
        if (GetBundleInfo(PackNames.Asset(name)) is { } info)
            UnloadUnusedBundle(info);
        else
            CLog.Warning($"卸载资源失败，未找到资源：[{PackNames.Asset(name)}]");
    }

    public void UnloadAtlasForce(string atlas)
    {
        var name = PackNames.Atlas(atlas);
        if (GetBundleInfo(name) is { } info)
            UnloadUnusedBundle(info);
        else
            CLog.Warning("图集资源未通过ResourcesModule加载，跳过此步骤");
        AssetBundleManager.UnloadAssetBundleNow(name);
    }

    public void UnloadAllAssetBundle(params string[] keep)
    {
        CLog.AssetBundleLog("ResourcesModule:开始卸载所有资源");
        var kept = new HashSet<string>();
        foreach (var name in keep.Append("data/config").Select(PackNames.Asset))
            CLog.AssetBundleLog(kept.Add(name) ? $"ResourcesModule:保留资源[{name}]" : $"ResourcesModule:资源重复[{name}]");
        CLog.AssetBundleLog($"ResourcesModule：开始卸载资源异常，_loaderCache个数[{_new.Count + _waiting.Count + _running.Count}]和_loadedAssetBundle个数[{_loaded.Count}]");
        foreach (var name in _loaded.Keys.Where(name => !kept.Contains(name)).ToArray())
            _loaded.Remove(name);
        AssetBundleManager.UnloadAllExcept([.. kept]);
    }

    public bool CheckLocalAssetHave(string packName) => bundleServices?.CheckHaveLocalAsset(packName) == true;

    /// <summary>A loader for nothing yet.</summary>
    public ResLoader CreateLoader(bool isAsset) => isAsset ? new AssetResLoader(this, "", null, []) : new SceneLoader(this, "", null, isAdditive: false, null);

    /// <summary>The loaded pack whose name this is, with the arguments of the last request for it.</summary>
    public ResourcesInfo? GetBundleInfo(string packName) => _loaded.GetValueOrDefault(packName);

    /// <summary>Fetches a pack that isn't here yet. Asked for again, it only moves to the new place in the queue.</summary>
    /// <returns>The download's id; -1 when there is nothing to fetch.</returns>
    public int DownloadAsset(string packName, int priority)
    {
        if (CheckLocalAssetHave(packName))
        {
            CLog.AssetBundleLog($"不进行资源下载-因为资源已经存在与本地={packName}");
            return -1;
        }
        if (bundleServices?.GetAssetBundleInfo(packName) is not { RemoteURL.Length: > 0 } pack)
        {
            CLog.Warning($"The pack '{packName}' has no address to download it from.");
            return -1;
        }
        if (DownloadManager.Instance.HaveDownTask(pack.RemoteURL) is not -1 and var waiting)
        {
            ChangeDownloadPriority(waiting, priority);
            CLog.AssetBundleLog($"资源已经在等待下载中{packName}");
            return waiting;
        }
        return DownloadManager.Instance.AddDownload(DownloadedPacks.PathOf(pack), pack.RemoteURL, priority, null, pack.Check);
    }

    public void ChangeDownloadPriority(int id, int priority)
    {
        if (DownloadManager.Instance.HaveDownTask(id))
            DownloadManager.Instance.ChangeDownTaskPriority(id, priority);
    }

    /// <summary>A pack that is loaded already is there at once.</summary>
    internal async Task<ResourcesInfo> Load(string packName, object[] args)
    {
        var pack = GetBundleInfo(packName)?.MyAssetBundle ?? await Open(packName);
        var info = new ResourcesInfo(packName, pack, args, GetBundleInfo(packName)?.Holders ?? []);
        if (pack is not null)
            _loaded[packName] = info;
        return info;
    }

    internal void Enqueue(ResLoader loader) => _waiting.Enqueue(loader);

    internal void Finish(ResLoader loader) => _running.Remove(loader);

    /// <summary>Null when there is no such pack. The module counts as one user, however many ask it.</summary>
    private async Task<AssetPack?> Open(string packName)
    {
        if (_opening.TryGetValue(packName, out var opening))
            return await opening;
        _opening[packName] = opening = AssetBundleManager.OpenAsync(packName);
        var pack = await opening;
        _opening.Remove(packName);
        if (pack is not null)
            return pack;

        // A pack that isn't listed has only been warned of.
        AssetBundleManager.GetLoadedAssetBundle(AssetBundleManager.RemapVariantName(packName), out var error, out _);
        if (error is not null)
            CLog.Error($"加载资源发生错误{error}");
        return null;
    }

    private AssetResLoader Request(string packName, LoadAssetCompleteHandler? onComplete, object[] args) => Request(new AssetResLoader(this, packName, onComplete, args));

    private T Request<T>(T loader) where T : ResLoader
    {
        _new.Add(loader);
        return loader;
    }
}
