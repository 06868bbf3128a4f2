/*
 * Keeps its state in PackBooks, which the static members reach through Books; the component made
 * by Initialize drives OnFrame. LoadAssetBundle calls Hold for the pack and its dependencies, and
 * Hold adds a use to a loaded pack or counts one for a request on its way. OnFrame takes in
 * arrived packs, advances the operations and runs the countdown, while OpenAsync takes in arrivals
 * itself. Names must pass through RemapVariantName before they reach LoadAssetBundle, and a
 * manifest must be set before ordinary packs are loaded.
 */
using Diorama;
using Diorama.Content;
using Diorama.Motion;
using Diorama.Scenes;

namespace Brevonet;

/// <summary>Opens asset packs with their dependencies and counts their uses. It unloads them a minute of game time after the last use.</summary>
public sealed partial class AssetBundleManager : Component
{
    public enum LogMode { All, JustErrors }

    public static LogMode logMode { get => Books.LogMode; set => Books.LogMode = value; }

    public static AssetBundleManifest? AssetBundleManifestObject { get => Books.Manifest; set => Books.Manifest = value; }
    public static List<string> ActiveVariants { get => Books.Variants; set => Books.Variants = value; } // in order of preference
    public static bool CloseAutoUnLoadAssetBundle { get => Books.KeepsAll; set => Books.KeepsAll = value; } // packs are never unloaded

    private static PackBooks Books => PackBooks.Current.Value;

    /// <summary>
    /// Later calls do nothing until Shutdown has set Component to null.
    /// </summary>
    public static void Initialize() => Books.Component ??= new Node(nameof(AssetBundleManager), Stage.Lasting).Add(new AssetBundleManager());

    public static AssetBundleLoadManifestOperation LoadManifest(string manifestPackName)
    {
        // A pack still loaded from before would satisfy Hold, so it is dropped to have the list
        // opened again.
        Books.Loaded.Remove(manifestPackName);
        LoadAssetBundle(manifestPackName, isManifest: true);
        return Begin(new AssetBundleLoadManifestOperation(manifestPackName));
    }

    public static AssetBundleLoadAssetOperation LoadAssetAsync<T>(string packName, string assetName) where T : class
    {
        packName = RemapVariantName(packName);
        LoadAssetBundle(packName);
        return Begin(new AssetBundleLoadAssetOperationFull(packName, assetName, static async (pack, name) => await pack.LoadAsync<T>(name)));
    }

    public static AssetBundleLoadBundleOperation LoadAssetBundleAsync(string packName)
    {
        if (CLog.IsWritten(LogTAG.AssetBundlesDetailed))
            CLog.Log(LogTAG.AssetBundlesDetailed, $"Loading {packName} bundle");
        packName = RemapVariantName(packName);
        LoadAssetBundle(packName);
        return Begin(new AssetBundleLoadOperationFull(packName));
    }

    public static AssetBundleLoadLevelOperation LoadLevelAsync(string packName, string levelName, bool isAdditive)
    {
        CLog.Log($"Loading {levelName} from {packName} bundle");
        // No use is added here, unlike in the loads above; the operation only gets the remapped
        // name.
        return Begin(new AssetBundleLoadLevelOperation(RemapVariantName(packName), levelName, isAdditive));
    }

    /// <summary>Adds one use to the pack and to each of its dependencies, and starts loading what is missing.</summary>
    public static void LoadAssetBundle(string packName, bool isManifest = false)
    {
        // The manifest pack itself is exempt, since it is what supplies the list.
        if (!isManifest && AssetBundleManifestObject is null)
        {
            CLog.Error("Please initialize AssetBundleManifest by calling AssetBundleManager.Initialize()");
            return;
        }
        Hold(packName);
        if (isManifest)
            return;
        foreach (var name in NeededBy(packName))
        {
            if (CLog.IsWritten(LogTAG.AssetBundlesDetailed))
                CLog.Log(LogTAG.AssetBundlesDetailed, $"加载资源包[{packName}]的依赖资源[{name}]");
            Hold(name);
        }
    }

    /// <summary>
    /// Null has three meanings: error is set if the pack or a dependency failed, lacksDependency is
    /// true if only a dependency isn't loaded, and with neither the pack itself isn't loaded.
    /// </summary>
    public static LoadedAssetBundle? GetLoadedAssetBundle(string packName, out string? error, out bool lacksDependency)
    {
        error = Books.WithDependencies(packName).Select(Books.Errors.GetValueOrDefault).FirstOrDefault(static text => text is not null);
        lacksDependency = false;
        if (error is not null || !Books.Loaded.TryGetValue(packName, out var pack))
            return null;
        lacksDependency = !Books.WithDependencies(packName).All(Books.Loaded.ContainsKey);
        return lacksDependency ? null : pack;
    }

    /// <summary>
    /// Gives back one use of the pack and of each dependency, so it matches one LoadAssetBundle
    /// call. Expects the name after remapping.
    /// </summary>
    public static void UnloadAssetBundle(string packName)
    {
        foreach (var name in Books.WithDependencies(packName))
            Books.Release(name);
    }

    /// <summary>
    /// Ignores the count of uses and leaves those of the dependencies unchanged.
    /// </summary>
    public static void UnloadAssetBundleNow(string packName)
    {
        if (Books.Loaded.Remove(packName, out var pack))
            Books.Leaving.Remove(pack);
    }

    /// <summary>
    /// Changes the caller's list by adding the game's own pack, which holds the dependency list.
    /// Dependencies of kept packs are kept too, and requests in Coming go on.
    /// </summary>
    public static void UnloadAllExcept(List<string> keep)
    {
        keep.Add(AppSetting.MineGameName);
        var kept = keep.SelectMany(Books.WithDependencies).ToHashSet();
        // The names are copied first, because the loop removes from the dictionary it filters.
        foreach (var name in Books.Loaded.Keys.Where(name => !kept.Contains(name)).ToArray())
            Books.Loaded.Remove(name);
        Books.Leaving.Clear();
        Books.Errors.Clear();
        Assets.Trim();
    }

    public static void Shutdown()
    {
        Books.Clear();
        Books.Component?.Node.Destroy();
        Books.Component = null;
        Assets.Trim();
    }

    public static DebugReport GetDebugReport()
    {
        var report = new DebugReport { FrameCount = (int)Clock.Frame, BundleCount = Books.Loaded.Count };
        foreach (var (name, pack) in Books.Loaded)
        {
            var needed = Books.Dependencies.GetValueOrDefault(name) ?? [];
            report.ProviderInfos.Add(new DebugProviderInfo
            {
                BundleName = name,
                SpawnTime = $"{pack.m_SpawnTime}",
                RefCount = pack.m_ReferencedCount,
                DependCount = needed.Length,
                DependBundleInfos = [.. needed.Select(static other => Books.Loaded.TryGetValue(other, out var there)
                    ? new DependBundle { BundleName = other, RefCount = there.m_ReferencedCount }
                    : new DependBundle { BundleName = other, Status = (int)ProviderBase.EStatus.Fail })],
            });
        }
        return report;
    }

    internal static async Task<AssetPack?> OpenAsync(string packName)
    {
        // The module that loads the list of dependencies isn't running, so there are none.
        if (Books.Component is null)
            AssetBundleManifestObject ??= AssetBundleManifest.Empty;
        packName = RemapVariantName(packName);
        // Must come before Look, since it puts missing packs into Coming; Look would otherwise
        // call them unavailable.
        LoadAssetBundle(packName);
        // An open pack can be used even if it is unloaded during this frame.
        var open = Look(packName).Pack;
        var coming = Books.WithDependencies(packName).Select(Books.Coming.GetValueOrDefault).OfType<BundleOpenRequest>().Select(static request => request.Opening).ToList();
        await (coming.Count > 0 ? Task.WhenAll(coming) : Wait.Frame(time: TimeKind.Always));
        // Takes in the packs that have just arrived, so Look finds them now and not after the next
        // OnFrame.
        Books.TakeArrived();
        return open ?? Look(packName).Pack;
    }

    internal static async Task<T?> OpenAsync<T>(string packName, string assetName) where T : class =>
        await OpenAsync(packName) is { } pack ? await pack.LoadAsync<T>(assetName) : null;

    /// <summary>The pack if it is loaded with all its dependencies, or the reason why it failed. Both are null while it is loading.</summary>
    internal static (AssetPack? Pack, string? Error) Look(string packName)
    {
        string? error = null;
        foreach (var name in Books.WithDependencies(packName))
        {
            // A pack still coming ends the search without a verdict, even if another has failed,
            // so callers get an error only when nothing needed is loading.
            if (Books.Coming.ContainsKey(name))
                return default;
            if (!Books.Loaded.ContainsKey(name))
                error ??= Books.Errors.GetValueOrDefault(name) ?? $"{name} is not available.";
        }
        // No error means that the loop found packName itself in Loaded, so the index exists.
        return error is null ? (Books.Loaded[packName].m_AssetBundle, null) : (null, error);
    }

    /// <summary>
    /// A pack without a request counts as 1, whether loaded or failed. One request at 0.5 beside
    /// three loaded packs gives (0.5 + 1 + 1 + 1) / 4 = 0.875.
    /// </summary>
    internal static float ProgressOf(string packName) =>
        Books.WithDependencies(packName).Average(static name => Books.Coming.TryGetValue(name, out var request) ? request.Progress() : 1);

    /// <summary>Completes when the files of all dependencies are in the content folder, or have failed.</summary>
    internal static async Task PlaceNeeded(string packName)
    {
        if (NeededBy(packName) is not { Length: > 0 } needed)
            return;
        // The dependencies are requested right after the pack itself.
        await Wait.Frame(time: TimeKind.Always);
        // Dependencies already loaded have no request and aren't waited for.
        await Task.WhenAll(needed.Select(Books.Coming.GetValueOrDefault).OfType<BundleOpenRequest>().Select(static request => request.Placing));
    }

    protected override void OnFrame(float delta)
    {
        var books = Books;
        // Arrivals come first, so operations can finish in the frame in which their packs arrive.
        books.TakeArrived();
        // An operation whose Update returns false is done and leaves the list. The index then
        // steps back, or the next operation would miss this frame.
        for (var i = 0; i < books.Operations.Count; i++)
            if (!books.Operations[i].Update())
                books.Operations.RemoveAt(i--);
        books.CountDown(delta);
    }

    private static T Begin<T>(T operation) where T : AssetBundleLoadOperation
    {
        Books.Operations.Add(operation);
        return operation;
    }

    /// <summary>
    /// Returns remapped names. An empty result isn't stored, so the manifest is asked again next
    /// time, for instance after another one has been set.
    /// </summary>
    private static string[] NeededBy(string packName)
    {
        if (Books.Dependencies.TryGetValue(packName, out var known))
            return known;
        string[] needed = [.. (AssetBundleManifestObject?.GetAllDependencies(packName) ?? []).Select(RemapVariantName)];
        if (needed.Length > 0)
            Books.Dependencies[packName] = needed;
        return needed;
    }

    /// <summary>
    /// Three calls during one load open a single request and raise Pending to 3. A pack that isn't
    /// listed or has no file is not counted, and Look then reports an error for it.
    /// </summary>
    private static void Hold(string packName)
    {
        if (Books.Loaded.TryGetValue(packName, out var loaded))
        {
            Books.Hold(loaded);
            return;
        }
        if (!Books.Coming.ContainsKey(packName))
        {
            if (GameFrameEntry.GetModule<ResourcesModule>().bundleServices?.GetAssetBundleInfo(packName) is not { } info || Open(info) is not { } request)
                return;
            Books.Coming[packName] = request;
        }
        Books.Pending[packName] = Books.Pending.GetValueOrDefault(packName) + 1;
    }

    private static BundleOpenRequest? Open(BundleAssetInfo info)
    {
        // A downloaded copy replaces the listed file, and IsInApp is cleared so that its own path
        // is used below.
        if (DownloadedPacks.Find(info) is { } downloaded)
            info = info with { LocalPath = downloaded, IsInApp = false };
        var offset = info.IsEncrypAB ? (ulong)AppSetting.BundleOffset : 0;
        if (info.LocalPath.Length == 0)
        {
            CLog.Warning($"[{info.BundleName}]本地资源未找到 offset={offset}");
            return null;
        }
        // Of the packs marked IsEncrypAB, those under "data/" go to EncryptedBundleOpenRequest;
        // the offset matters only for packs opened as plain files.
        var isCiphered = info.IsEncrypAB && info.BundleName.StartsWith("data/", StringComparison.Ordinal);
        var address = isCiphered && info.IsInApp ? AppSetting.ABStreamingAssetsPath + info.ObfuscatorName : info.LocalPath;
        if (CLog.IsWritten(LogTAG.AssetBundlesDetailed))
            CLog.Log(LogTAG.AssetBundlesDetailed, $"{(isCiphered ? "配置表" : "")}资源加载路径：{address}");
        if (isCiphered)
            return new EncryptedBundleOpenRequest(info.BundleName, address, info.RandomSeed ?? "", info.Check);
        return AppSetting.IsXYXMode_Web ? new WebBundleOpenRequest(info.BundleName, address, info.Check) : new FileBundleOpenRequest(info.BundleName, address, offset);
    }
}
