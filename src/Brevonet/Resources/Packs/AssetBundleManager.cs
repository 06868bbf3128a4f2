using Diorama;
using Diorama.Content;
using Diorama.Motion;
using Diorama.Scenes;

namespace Brevonet;

/// <summary>
/// Opens asset packs by their full names, with those they need, and counts their users. A pack is unloaded sixty seconds of game time after
/// its last user has given it back. Assets that were loaded from it stay valid.
/// </summary>
public sealed partial class AssetBundleManager : Component
{
    public enum LogMode { All, JustErrors }

    public static LogMode logMode { get => Books.LogMode; set => Books.LogMode = value; }

    /// <summary>Null until it is loaded.</summary>
    public static AssetBundleManifest? AssetBundleManifestObject { get => Books.Manifest; set => Books.Manifest = value; }

    /// <summary>The best first.</summary>
    public static List<string> ActiveVariants { get => Books.Variants; set => Books.Variants = value; }

    /// <summary>While it is on, nothing is given back.</summary>
    public static bool CloseAutoUnLoadAssetBundle { get => Books.KeepsAll; set => Books.KeepsAll = value; }

    private static PackBooks Books => PackBooks.Current.Value;

    public static void Initialize() => Books.Component ??= new Node(nameof(AssetBundleManager), Stage.Lasting).Add(new AssetBundleManager());

    /// <summary>Lists what packs need. A game whose content has no such pack needs none.</summary>
    public static AssetBundleLoadManifestOperation LoadManifest(string manifestPackName)
    {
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
        return Begin(new AssetBundleLoadLevelOperation(RemapVariantName(packName), levelName, isAdditive));
    }

    /// <summary>Begins to load a pack and all it needs, as far as they are missing, and counts one more user of each.</summary>
    public static void LoadAssetBundle(string packName, bool isManifest = false)
    {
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

    /// <summary>Null while the pack or one that it needs is missing.</summary>
    /// <param name="error">Why it won't come.</param>
    public static LoadedAssetBundle? GetLoadedAssetBundle(string packName, out string? error, out bool lacksDependency)
    {
        error = Books.WithDependencies(packName).Select(Books.Errors.GetValueOrDefault).FirstOrDefault(static text => text is not null);
        lacksDependency = false;
        if (error is not null || !Books.Loaded.TryGetValue(packName, out var pack))
            return null;
        lacksDependency = !Books.WithDependencies(packName).All(Books.Loaded.ContainsKey);
        return lacksDependency ? null : pack;
    }

    /// <summary>Gives back one use of the pack and of all that it needs.</summary>
    public static void UnloadAssetBundle(string packName)
    {
        foreach (var name in Books.WithDependencies(packName))
            Books.Release(name);
    }

    /// <summary>Unloads the pack although it may still be in use.</summary>
    public static void UnloadAssetBundleNow(string packName)
    {
        if (Books.Loaded.Remove(packName, out var pack))
            Books.Leaving.Remove(pack);
    }

    public static void UnloadAllExcept(List<string> keep)
    {
        keep.Add(AppSetting.MineGameName);
        var kept = keep.SelectMany(Books.WithDependencies).ToHashSet();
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

    /// <summary>For callers that await. The pack comes on a later frame; null if there is none.</summary>
    internal static async Task<AssetPack?> OpenAsync(string packName)
    {
        // Without the module that loads the list of dependencies there are none.
        if (Books.Component is null)
            AssetBundleManifestObject ??= AssetBundleManifest.Empty;
        packName = RemapVariantName(packName);
        LoadAssetBundle(packName);
        var coming = Books.WithDependencies(packName).Select(Books.Coming.GetValueOrDefault).OfType<BundleOpenRequest>().Select(static request => request.Opening).ToList();
        await (coming.Count > 0 ? Task.WhenAll(coming) : Wait.Frame(time: TimeKind.Always));
        Books.TakeArrived();
        return Look(packName).Pack;
    }

    /// <inheritdoc cref="OpenAsync"/>
    internal static async Task<T?> OpenAsync<T>(string packName, string assetName) where T : class =>
        await OpenAsync(packName) is { } pack ? await pack.LoadAsync<T>(assetName) : null;

    /// <summary>The pack when it is here with all it needs, else why it won't come. Neither: it is on its way.</summary>
    internal static (AssetPack? Pack, string? Error) Look(string packName)
    {
        string? error = null;
        foreach (var name in Books.WithDependencies(packName))
        {
            if (Books.Coming.ContainsKey(name))
                return default;
            if (!Books.Loaded.ContainsKey(name))
                error ??= Books.Errors.GetValueOrDefault(name) ?? $"{name} is not available.";
        }
        return error is null ? (Books.Loaded[packName].m_AssetBundle, null) : (null, error);
    }

    /// <summary>From 0 to 1, over the pack and all it needs.</summary>
    internal static float ProgressOf(string packName) =>
        Books.WithDependencies(packName).Average(static name => Books.Coming.TryGetValue(name, out var request) ? request.Progress() : 1);

    /// <summary>Ends when the files of all packs that this one needs are in the content, or can't be.</summary>
    internal static async Task PlaceNeeded(string packName)
    {
        if (NeededBy(packName) is not { Length: > 0 } needed)
            return;
        // They are asked for right after the pack itself.
        await Wait.Frame(time: TimeKind.Always);
        await Task.WhenAll(needed.Select(Books.Coming.GetValueOrDefault).OfType<BundleOpenRequest>().Select(static request => request.Placing));
    }

    protected override void OnFrame(float delta)
    {
        var books = Books;
        books.TakeArrived();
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

    private static string[] NeededBy(string packName)
    {
        if (Books.Dependencies.TryGetValue(packName, out var known))
            return known;
        string[] needed = [.. (AssetBundleManifestObject?.GetAllDependencies(packName) ?? []).Select(RemapVariantName)];
        if (needed.Length > 0)
            Books.Dependencies[packName] = needed;
        return needed;
    }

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
        if (DownloadedPacks.Find(info) is { } downloaded)
            info = info with { LocalPath = downloaded, IsInApp = false };
        var offset = info.IsEncrypAB ? (ulong)AppSetting.BundleOffset : 0;
        if (info.LocalPath.Length == 0)
        {
            CLog.Warning($"[{info.BundleName}]本地资源未找到 offset={offset}");
            return null;
        }
        var isCiphered = info.IsEncrypAB && info.BundleName.StartsWith("data/", StringComparison.Ordinal);
        var address = isCiphered && info.IsInApp ? AppSetting.ABStreamingAssetsPath + info.ObfuscatorName : info.LocalPath;
        if (CLog.IsWritten(LogTAG.AssetBundlesDetailed))
            CLog.Log(LogTAG.AssetBundlesDetailed, $"{(isCiphered ? "配置表" : "")}资源加载路径：{address}");
        if (isCiphered)
            return new EncryptedBundleOpenRequest(info.BundleName, address, info.RandomSeed ?? "", info.Check);
        return AppSetting.IsXYXMode_Web ? new WebBundleOpenRequest(info.BundleName, address, info.Check) : new FileBundleOpenRequest(info.BundleName, address, offset);
    }
}
