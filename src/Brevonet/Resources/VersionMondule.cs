/*
 * Prepares settings and finds the list of packs for the current game. LoadAssetList waits for the
 * keywords, settings and game information, then asks either the store's folder or FindPacks, which
 * reuses a known list, fetches one from the web or reads the installed one. If the installed list
 * file is missing, the list is made from the assets in the content. FinishInitialize passes the
 * result to ResourcesModule and reports success; without a result neither happens, and the module
 * stays uninitialized.
 */
using Diorama;
using Diorama.Content;
using Diorama.Motion;
using Diorama.Net;
using Diorama.Storage;
using VyrSDK;

namespace Brevonet;

/// <summary>Starts before all other modules, reads the small installed files and lists the asset packs for <see cref="ResourcesModule"/>.</summary>
public sealed class VersionMondule : GameFrameModule
{
    private const float StoreDelay = 0.5f;

    private static readonly PerSession<Dictionary<string, IBundleServices>> Known = new(() => []);

    public static Dictionary<string, IBundleServices> BundleServicesByGame => Known.Value; // outlives the module, so that each list is read once

    /// <summary>
    /// The content folder added for a package of several games. It is added once and stays until
    /// Shutdown disposes of it.
    /// </summary>
    private IDisposable? _ownFiles;

    public override int Priority => ModulePriority.VersionMondule;

    public override void Init()
    {
        // After a successful start the list is already handed over, so a further Init only repeats
        // the report.
        if (IsInitialized)
            ReportInitialized();
        else
            Routine.Run(_ => LoadAssetList(), UpdateManager.Instance);
    }

    public override void Shutdown()
    {
        _ownFiles?.Dispose();
        _ownFiles = null;
        base.Shutdown();
    }

    private async Task LoadAssetList()
    {
        // These waits come before everything else because the code below depends on them: the
        // folders and the game's name come from AppSetting, and the pack type comes from the game
        // information.
        await KeywordEncryption.LoadKeywords();
        await AppSetting.LoadProjectSetting();
        await GameFrameEntry.WaitGameInfoLoaded();

        // In a package of several games, each game's assets refer to each other without the game's folder.
        if (AppSetting.PackagedFolder.Length > 0)
            _ownFiles ??= Assets.AddFolder(AppSetting.StreamingAssetsPath);

        var type = GameFrameEntry.GetGPAssetPackType(AppSetting.MineGameName);
        // Null means that the chosen source has already logged its error, so nothing is added
        // here.
        if ((type == GPAssetPackType.Disable ? await FindPacks() : await FindStorePacks(type)) is not { } packs)
            return;
        FinishInitialize(packs);
    }

    private void FinishInitialize(IBundleServices packs)
    {
        // The services are set before the report, so that code which reacts to it can request
        // packs at once.
        GameFrameEntry.GetModule<ResourcesModule>().bundleServices = packs;
        CLog.DefaultLog("初始化VersionMondule完成");
        ReportInitialized();
    }

    /// <summary>
    /// A test of whether the list in this folder can be fetched. It logs the error or a line for
    /// success and doesn't use the content.
    /// </summary>
    public static async Task LogPersistentAssetList(string folder)
    {
        var path = $"{folder}/{AppSetting.ABFiles}";
        Log.Info($"测试WebRequest加载,abFiles=file://{path}");
        using var call = Web.Send(new WebRequest(path));
        await call.Done;
        Log.Info(call.Error ?? (AppSetting.IsReleaseAB ? "ABFilePersistent正式：" : "ABFilePersistent测试："));
    }

    // A store delivers the packs to a separate folder, with a list that is always encrypted.
    private static async Task<IBundleServices?> FindStorePacks(GPAssetPackType type)
    {
        CLog.DefaultLog("资源进行了谷歌资源分包");
        await Wait.Seconds(StoreDelay, TimeKind.Always);
        var folder = SDKToolManager.Instance.GetGoogleAssetPath(AppSetting.MineGameName);
        if (string.IsNullOrEmpty(folder))
        {
            CLog.Error("谷歌资源未下载完成");
            SDKToolManager.Instance.ShowToast("警告：谷歌资源未下载完成");
            return null;
        }
        // Packs delivered at installation lie in the package, in the folder that the store calls "assets".
        if (type == GPAssetPackType.InstallTime && !Path.IsPathRooted(folder))
            folder = folder.Replace("assets", Folders.Content, StringComparison.Ordinal);
        var text = await ReadStoreList(type, $"{folder}/{AppSetting.ABFiles}");
        if (text.Length > 0)
            return new PlayAssetPackBundleServices(text, folder, type);
        CLog.Error("谷歌资源abfile文件为空");
        return null;
    }

    private static async Task<string> ReadStoreList(GPAssetPackType type, string path)
    {
        // Packs that come after installation have a list that is read straight from its path. The
        // list of an InstallTime pack lies in the package and is fetched through Web instead.
        if (type != GPAssetPackType.InstallTime)
        {
            CLog.DefaultLog($"开始读取abfile文件Ondemand:{path}");
            return FileManager.Instance.ReadFilByEncrypt(path);
        }
        CLog.DefaultLog($"开始加载谷歌分包资源abfile文件:{path}");
        using var call = Web.Send(new WebRequest(path));
        await call.Done;
        if (call.Error is null)
            return FileManager.Instance.DecryptString(call.Body);
        CLog.Error($"加载谷歌资源abfile错误：{call.Error}");
        // An empty text is the sign of failure that FindStorePacks tests for; it then logs and
        // returns null.
        return "";
    }

    private static async Task<IBundleServices?> FindPacks()
    {
        if (BundleServicesByGame.TryGetValue(AppSetting.MineGameName, out var known))
            return known;
        var packs = await (AppSetting.IsXYXMode_Web ? FetchPacks() : ReadPacks());
        // The module may have been started twice.
        if (packs is not null && !BundleServicesByGame.TryAdd(AppSetting.MineGameName, packs))
            CLog.Warning("已经缓存了ABFile文件，又重新加载了一遍");
        // If another start was first, this is still the list that was just read, while the
        // dictionary keeps the earlier one.
        return packs;
    }

    private static async Task<IBundleServices?> FetchPacks()
    {
        // DynamicABFile replaces the usual file name if it is set. The parts are joined as they
        // are, so StreamingAssetsURL has to bring its own slash at the end.
        var url = AppSetting.StreamingAssetsURL + (AppSetting.DynamicABFile.Length > 0 ? AppSetting.DynamicABFile : AppSetting.ABFiles);
        Log.Info($"StreamingABFiles{url}");
        using var call = Web.Send(new WebRequest(url));
        await call.Done;
        if (call.Error is null)
            return Parse(call.Body);
        CLog.Error($"加载ABFileStreaming错误：{call.Error}");
        App.Fail("The game's files can't be reached. Please check the connection and start the game again.");
        return null;
    }

    private static async Task<IBundleServices?> ReadPacks() =>
        await PackagedFile.Read($"{AppSetting.PackagedFolder}/{AppSetting.ABFiles}") is { } data ? Parse(data) : new StreamingBundleServices(AssetList.Of(Assets.All));

    private static StreamingBundleServices Parse(byte[] data)
    {
        Log.Info(AppSetting.IsReleaseAB ? "ABFileStreaming正式：" : "ABFileStreaming测试：");
        var services = new StreamingBundleServices();
        // Only exceptions that point to bad data are caught, since the advice to install anew fits
        // those alone. Others pass to the caller.
        try
        {
            // A release list is enciphered, while a test list only needs decoding, so the setting
            // must match the installed file.
            services.ReadStreamingPatchManifest(AppSetting.IsReleaseAB ? FileManager.Instance.DecryptString(data) : FileManager.Decode(data));
        }
        catch (Exception error) when (error is FormatException or OverflowException or InvalidDataException)
        {
            CLog.Error($"加载ABFileStreaming错误：{error.Message}");
            App.Fail("The list of the game's files is damaged. Please install the game anew.");
        }
        return services;
    }
}
