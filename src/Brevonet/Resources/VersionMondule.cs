using Diorama;
using Diorama.Content;
using Diorama.Motion;

namespace Brevonet;

/// <summary>
/// Initialised before all others: reads the small files that come with the program, and lists the asset packs for <see cref="ResourcesModule"/>.
/// A package may bring its list along as "ABFiles.txt"; else the content folder itself is the list.
/// </summary>
public sealed class VersionMondule : GameFrameModule
{
    public override int Priority => ModulePriority.VersionMondule;

    public override void Init()
    {
        if (IsInitialized)
            ReportInitialized();
        else
            Routine.Run(_ => LoadAssetList(), UpdateManager.Instance);
    }

    private async Task LoadAssetList()
    {
        await KeywordEncryption.LoadKeywords();
        await AppSetting.LoadProjectSetting();
        await GameFrameEntry.WaitGameInfoLoaded();

        GameFrameEntry.GetModule<ResourcesModule>().bundleServices = await FindPacks();
        CLog.DefaultLog("初始化VersionMondule完成");
        ReportInitialized();
    }

    private static async Task<IBundleServices> FindPacks()
    {
        if (await PackagedFile.Read(AppSetting.ABFiles) is not { } data)
            return new StreamingBundleServices(AssetList.Of(Assets.All));

        var services = new StreamingBundleServices();
        try
        {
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
