/*
 * Turns requests for packs into loaders, limits how many load together and remembers the result
 * for each pack name. A request lies in _new until the next Update starts it; loaders handed to
 * Enqueue wait in _waiting, move to _running while there is room, and leave through Finish. Load
 * produces the result, either from the pack in _loaded or by opening it through
 * AssetBundleManager. UnloadUnusedBundle takes the opposite way: it drops the entry, gives the
 * pack back to the manager and notifies the holders.
 */
using Diorama.Scenes;

namespace Brevonet;

/// <summary>Loads asset packs with callbacks. Requests start at the module's next update, and each is answered, even if it fails.</summary>
public sealed class ResourcesModule : GameFrameModule
{
    // Maximum number of simultaneous loads.
    private const int Places = 100;

    // The result of the last request for each pack.
    private readonly Dictionary<string, ResourcesInfo> _loaded = [];
    /// <summary>
    /// Packs being opened, by name. Requests that overlap await the same task, so the manager is
    /// asked only once.
    /// </summary>
    private readonly Dictionary<string, Task<AssetPack?>> _opening = [];
    private readonly Queue<ResLoader> _waiting = [];
    private readonly HashSet<ResLoader> _running = [];
    /// <summary>
    /// Update swaps these two lists. A request made by a callback during the walk over _begun lands
    /// in the other list, so it doesn't disturb the walk and starts one update later.
    /// </summary>
    private List<ResLoader> _new = [];
    private List<ResLoader> _begun = [];
    private ResourcesMono? _host;

    public delegate void LoadAssetCompleteHandler(ResourcesInfo info); // its mainObject is null if loading has failed
    public delegate void LoadProgressHandler(float progress); // from 0 to 1

    public override int Priority => ModulePriority.ResourcesModule;

    public IBundleServices? bundleServices { get; set; } // finds the packs; set by VersionMondule

    public bool IsBusy => _new.Count + _waiting.Count + _running.Count > 0;

    public override void Init()
    {
        // A repeated Init keeps the existing node. Shutdown clears the field, so that an Init
        // after it creates a new one.
        _host ??= new Node(nameof(ResourcesMono), Stage.Lasting).Add(new ResourcesMono());
        ReportInitialized();
    }

    public override void Update(float elapsed, float realElapsed)
    {
        (_begun, _new) = (_new, _begun);
        foreach (var loader in _begun)
            loader.Start(isImmediate: false);
        _begun.Clear();
        // This follows the starts above, so a loader that is enqueued by its start can begin in
        // the same update. With 98 running and five waiting, two begin and three stay in the
        // queue.
        while (_running.Count < Places && _waiting.TryDequeue(out var next))
        {
            // The loader must be listed before it loads: if it finished within LoadBundle, Finish
            // would find nothing to remove, and the loader added afterwards would keep its place.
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

    /// <param name="name">The pack's name with its extension.</param>
    public ResLoader LoadAssetNoExtName(string name, LoadAssetCompleteHandler? onComplete, params object[] args) => Request(name.ToLowerInvariant(), onComplete, args);

    /// <summary>Starts at once. If the pack is already loaded, the callback runs before the method returns.</summary>
    public ResLoader LoadAssetNow(string name, LoadAssetCompleteHandler? onComplete, params object[] args)
    {
        // Going past Request and _new is what saves the wait for the next update.
        var loader = new AssetResLoader(this, PackNames.Asset(name), onComplete, args);
        loader.Start(isImmediate: true);
        return loader;
    }

    public ResLoader LoadScene(string scenePath, LoadAssetCompleteHandler? onComplete, bool isAdditive = false, LoadProgressHandler? onProgress = null) =>
        Request(new SceneLoader(this, scenePath, onComplete, isAdditive, onProgress));

    public void UnloadUnusedBundle(ResourcesInfo? info)
    {
        if (info is null)
            return;
        CLog.AssetBundleLog($"准备卸载资源：[{info.bundleName}]");
        // Another caller may have released the pack, and a third one loaded it again.
        if (info.MyAssetBundle is not { } pack || _loaded.GetValueOrDefault(info.bundleName) is not { } last || last.MyAssetBundle != pack)
        {
            CLog.Warning($"卸载资源失败,资源已经被释放了[{info.bundleName}]");
            return;
        }
        // Its assets stay valid: the engine frees data that is no longer shown, and loads it again when needed.
        _loaded.Remove(info.bundleName);
        AssetBundleManager.UnloadAssetBundle(pack.Name);
        // The results for a pack share this set, so callbacks set on earlier results run too. The
        // loop needs a copy because TellUnloaded removes each holder from the set.
        foreach (var holder in last.Holders.ToArray())
            holder.TellUnloaded();
    }

    public void UnloadUnusedBundle(string name)
    {
        // PackNames.Asset is applied as in LoadAsset, so the name that was given there finds the
        // pack here.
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
        // This also runs for an atlas that the module doesn't know, as it can have been opened
        // through AssetBundleManager directly.
        AssetBundleManager.UnloadAssetBundleNow(name);
    }

    public void UnloadAllAssetBundle(params IEnumerable<string> keep)
    {
        CLog.AssetBundleLog("ResourcesModule:开始卸载所有资源");
        // Names to keep get the same form as the keys that LoadAsset produces, or they wouldn't
        // match. "data/config" is kept whatever the caller passes.
        var kept = new HashSet<string>();
        foreach (var name in keep.Append("data/config").Select(PackNames.Asset))
            CLog.AssetBundleLog(kept.Add(name) ? $"ResourcesModule:保留资源[{name}]" : $"ResourcesModule:资源重复[{name}]");
        CLog.AssetBundleLog($"ResourcesModule：开始卸载资源异常，_loaderCache个数[{_new.Count + _waiting.Count + _running.Count}]和_loadedAssetBundle个数[{_loaded.Count}]");
        // The names are copied first, so that the loop doesn't walk the dictionary that it
        // changes.
        foreach (var name in _loaded.Keys.Where(name => !kept.Contains(name)).ToArray())
            _loaded.Remove(name);
        AssetBundleManager.UnloadAllExcept([.. kept]);
    }

    public bool CheckLocalAssetHave(string packName) => bundleServices?.CheckHaveLocalAsset(packName) == true;

    public ResLoader CreateLoader(bool isAsset) => isAsset ? new AssetResLoader(this, "", null, []) : new SceneLoader(this, "", null, isAdditive: false, null);

    public ResourcesInfo? GetBundleInfo(string packName) => _loaded.GetValueOrDefault(packName);

    /// <returns>The download's id; -1 if there is nothing to download.</returns>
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
        // A download that is already waiting keeps its id and only gets the new priority, so the
        // same address isn't queued twice. Here -1 means that there is no such task.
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

    internal async Task<ResourcesInfo> Load(string packName, object[] args)
    {
        // A pack that is already loaded is taken from the last result and isn't opened again, so
        // the module doesn't add another use.
        var pack = GetBundleInfo(packName)?.MyAssetBundle ?? await Open(packName);
        // The holders are looked up after the wait, because an overlapping request may have stored
        // its result meanwhile. Both results must share one set, or unloading would miss
        // callbacks.
        var info = new ResourcesInfo(packName, pack, args, GetBundleInfo(packName)?.Holders ?? []);
        // A failure isn't remembered, so the next request for the pack tries again.
        if (pack is not null)
            _loaded[packName] = info;
        return info;
    }

    internal void Enqueue(ResLoader loader) => _waiting.Enqueue(loader);

    internal void Finish(ResLoader loader) => _running.Remove(loader);

    // Returns null if there is no such pack. The module counts as a single user of the pack.
    private async Task<AssetPack?> Open(string packName)
    {
        // Callers that join get the same pack, null or exception as the first one. Only the first
        // goes on to log why nothing was opened.
        if (_opening.TryGetValue(packName, out var opening))
            return await opening;
        _opening[packName] = opening = AssetBundleManager.OpenAsync(packName);
        try
        {
            if (await opening is { } pack)
                return pack;
        }
        finally
        {
            // This must happen after an exception too. A finished task left here would answer
            // later requests with its old outcome, even after the pack was released.
            _opening.Remove(packName);
        }

        // For an unlisted pack only a warning has been logged so far.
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
