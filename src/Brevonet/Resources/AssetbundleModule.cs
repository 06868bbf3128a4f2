/*
 * Turns asset paths into pack names and loads assets, prefabs and scenes through
 * AssetBundleManager. Init starts Begin, which loads the game's dependency list and only then
 * reports the module initialized. For assets, the task methods lead to LoadAssetInternal and the
 * callback methods to SynLoad, which looks in _assets first and stores there what it loads. The
 * _sprites and _textures caches are filled by LoadHelper through the Add methods. Shutdown drops
 * the caches, then the manager's packs.
 */
using Diorama;
using Diorama.Content;
using Diorama.Drawing;
using Diorama.Motion;
using Diorama.Scenes;

namespace Brevonet;

/// <summary>Loads assets from packs, with tasks (Load…) or callbacks (SynLoad…), which are called at once if the asset is already loaded.</summary>
public sealed class AssetbundleModule : GameFrameModule
{
    /// <summary>
    /// Values may be null after a failed load. GetLoadedAsset then answers as if the entry were
    /// absent, so the next request tries again.
    /// </summary>
    private readonly Dictionary<string, object?> _assets = [];
    private readonly Dictionary<string, Sprite> _sprites = [];
    private readonly Dictionary<string, Texture> _textures = [];

    public override int Priority => ModulePriority.AssetbundleModule;

    public override void Init()
    {
        // A second Init only reports again and leaves the packs and the dependency list as they
        // are.
        if (IsInitialized)
        {
            ReportInitialized();
            return;
        }
        AssetBundleManager.logMode = AssetBundleManager.LogMode.JustErrors;
        AssetBundleManager.Initialize();
        // Not awaited: Init can return while the list is still loading, and Begin calls
        // ReportInitialized near its end.
        Begin().Watch(nameof(AssetbundleModule));
    }

    public override void Shutdown()
    {
        _assets.Clear();
        _sprites.Clear();
        _textures.Clear();
        AssetBundleManager.Shutdown();
        base.Shutdown();
    }

    public Task<T?> LoadAsset<T>(string assetBundleName, string assetName) where T : class =>
        LoadAssetInternal<T>(PackNames.Asset(assetBundleName), assetName);

    public void SynLoadAsset<T>(string assetBundleName, string assetName, Action<T?>? result) where T : class =>
        SynLoad(PackNames.Asset(assetBundleName), assetName, result).Watch(assetBundleName);

    public async Task<Node?> LoadPrefab(string assetBundleName, string assetName = "")
    {
        var (pack, asset) = PrefabNames(assetBundleName, assetName);
        // The template is cached, the node is not: a call made after the first has finished loads
        // nothing, but still gets a node of its own.
        var template = GetLoadedAsset(Key(pack, asset)) as Template ?? await LoadAssetInternal<Template>(pack, asset);
        AddLoadedAsset(Key(pack, asset), template);
        return template is null ? null : GlobalEngineAPI.Instantiate(template);
    }

    public void SynLoadPrefab(string assetBundleName, Action<Node?>? result, string assetName = "")
    {
        var (pack, asset) = PrefabNames(assetBundleName, assetName);
        SynLoad<Template>(pack, asset, template => result?.Invoke(template is null ? null : GlobalEngineAPI.Instantiate(template))).Watch(assetBundleName);
    }

    public Task<Atlas?> LoadSpriteAtlas(string name) => LoadAssetInternal<Atlas>(PackNames.Atlas(name), PackNames.Last(name));

    public void SynLoadSpriteAtlas(string name, Action<Atlas?>? result) => SynLoad(PackNames.Atlas(name), PackNames.Last(name), result).Watch(name);

    public Task<Material?> LoadMaterial(string name) =>
        LoadAssetInternal<Material>(PackNames.Material(name), PackNames.Last(name));

    public void SynLoadMaterial(string name, Action<Material?>? result) =>
        SynLoad(PackNames.Material(name), PackNames.Last(name), result).Watch(name);

    public async Task LoadScene(string sceneName, bool isAdditive = false, Action<float>? cbProgress = null)
    {
        var start = Clock.AlwaysNow;
        var name = PackNames.Last(sceneName);
        var scene = AssetBundleManager.LoadLevelAsync(PackNames.Asset($"scene/{sceneName}{AppSetting.SceneExtName}"), name, isAdditive);
        // Without a callback nothing needs polling, so the loop is skipped and Opened alone is
        // awaited.
        if (cbProgress is not null)
            while (!scene.IsDone())
            {
                cbProgress(scene.Progress());
                await Wait.Frame(time: TimeKind.Always);
            }
        await scene.Opened;
        // The loop stops as soon as IsDone is true and may not have reported 1, so the end is
        // reported here.
        cbProgress?.Invoke(1);
        CLog.Log($"Finished loading scene {name} in {Clock.AlwaysNow - start} seconds");
        CLog.Log($"当前场景 {Stage.SceneName}");
    }

    public void SynLoadScene(string sceneName, bool isAdditive, Action<string>? complete, Action<float>? cbProgress = null)
    {
        Load().Watch(sceneName);

        async Task Load()
        {
            await LoadScene(sceneName, isAdditive, cbProgress);
            // Passes the name of the scene that is current after loading, not the requested path.
            complete?.Invoke(Stage.SceneName);
        }
    }

    /// <summary>
    /// Takes a final pack name, as PackNames returns it. A missing asset is logged and returned as
    /// null; an exception reaches whoever awaits the task.
    /// </summary>
    public async Task<T?> LoadAssetInternal<T>(string packName, string assetName, int unused = 0) where T : class
    {
        var asset = await AssetBundleManager.OpenAsync<T>(packName, assetName);
        if (asset is null)
            CLog.Error($"加载资源失败:{packName}  AssName:{assetName}");
        return asset;
    }

    public void AddSprite(string name, Sprite sprite) => _sprites[name] = sprite;

    public Sprite? GetSprite(string name) => _sprites.GetValueOrDefault(name);

    public void AddGetTexture2D(string name, Texture texture) => _textures[name] = texture;

    public Texture? GetTexture2D(string name) => _textures.GetValueOrDefault(name);

    public void AddLoadedAsset(string entryName, object? asset) => _assets[entryName] = asset;

    public object? GetLoadedAsset(string entryName) => _assets.GetValueOrDefault(entryName);

    // Loads the list of dependencies if there is a pack with the game's name that contains one.
    private async Task Begin()
    {
        var game = AppSetting.MineGameName;
        // The previous game's list doesn't apply to this one.
        AssetBundleManager.AssetBundleManifestObject = null;
        // The list is loaded only if the pack services exist, have the game's pack locally and
        // give it a path; otherwise Empty is used below.
        if (GameFrameEntry.GetModule<ResourcesModule>().bundleServices is { } packs && packs.CheckHaveLocalAsset(game) && packs.GetAssetBundleInfo(game).LocalPath.Length > 0)
        {
            // LoadManifest is called once, here; what gets polled is the IsDone of the operation
            // it returned.
            await Wait.Until(AssetBundleManager.LoadManifest(game).IsDone, time: TimeKind.Always);
            if (AssetBundleManager.AssetBundleManifestObject is null)
                CLog.AssetBundleLog($"{game}的Manifest文件加载失败");
        }
        // AssetBundleManager.LoadAssetBundle refuses ordinary packs while this is null, so it must
        // be set before the module reports itself initialized.
        AssetBundleManager.AssetBundleManifestObject ??= AssetBundleManifest.Empty;
        ReportInitialized();
        CLog.AssetBundleLog("AssetbundleModule初始化完成");
    }

    private static (string Pack, string Asset) PrefabNames(string path, string assetName) =>
        (PackNames.Prefab(path), string.IsNullOrEmpty(assetName) ? PackNames.Last(path) : assetName);

    // Unambiguous, since the names of all packs end in ".pack".
    private static string Key(string packName, string assetName) => packName + assetName;

    /// <summary>
    /// Calls made for one asset before the first has finished each load it; the last to finish sets
    /// the cache entry.
    /// </summary>
    private async Task SynLoad<T>(string packName, string assetName, Action<T?>? result) where T : class
    {
        if (GetLoadedAsset(Key(packName, assetName)) is { } known)
        {
            result?.Invoke(known as T);
            return;
        }

        var asset = await LoadAssetInternal<T>(packName, assetName);
        // Stored before the callback runs, so a callback that asks for the same asset finds it.
        AddLoadedAsset(Key(packName, assetName), asset);
        result?.Invoke(asset);
    }
}
