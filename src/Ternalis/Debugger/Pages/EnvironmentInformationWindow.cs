using System.Globalization;
using System.Net.NetworkInformation;
using System.Reflection;
using Brevonet;
using Diorama;
using VyrSDK;

namespace CommonGameModule.Debugger;

public sealed class EnvironmentInformationWindow : ScrollableDebuggerWindowBase
{
    // Lazy, because every query of the device's services writes a log line.
    private readonly Lazy<(string Package, string Version, string Channel)> _app = new(static () =>
    {
        var info = AppInfoManager.Instance;
        return (info.GetPackageName(), info.GetVersionName(), info.GetAppChannel());
    });

    protected override void DrawScrollableContent()
    {
        var (package, version, channel) = _app.Value;
        var game = GetType().Assembly;
        BeginSection("Environment Information");
        DrawInfoRow("Product Name", AppSetting.MineGameName);
        DrawInfoRow("Company Name", game.GetCustomAttribute<AssemblyCompanyAttribute>()?.Company ?? "");
        DrawInfoRow("Game Identifier", package);
        DrawInfoRow("正式包：", GlobalData.IsReleaseVersion);
        DrawInfoRow("资源是否加密：", "是");
        DrawInfoRow("发布渠道：", $"{AppSetting.EPlatformType}");
        DrawInfoRow("Application Version", version);
        DrawInfoRow("Engine Version", $"{typeof(App).Assembly.GetName().Version}");
        DrawInfoRow("Platform", Platform.Name);
        DrawInfoRow("System Language", CultureInfo.GetCultureInfo(Device.Language).EnglishName);
        DrawInfoRow("Cloud Project Id", "");
        DrawInfoRow("Build Guid", $"{game.ManifestModule.ModuleVersionId}");
        DrawInfoRow("Target Frame Rate", App.TargetFps);
        DrawInfoRow("Internet Reachability", NetworkInterface.GetIsNetworkAvailable() ? "ReachableByLocalNetwork" : "NotReachable");
        DrawInfoRow("Background Loading Priority", "Normal");
        DrawInfoRow("Is Playing", App.IsRunning);
        DrawInfoRow("Splash Screen Is Finished", true);
        DrawInfoRow("Run In Background", true);
        DrawInfoRow("Install Name", channel);
        DrawInfoRow("Install Mode", "DeveloperBuild");
        DrawInfoRow("Sandbox Type", "NotSandboxed");
        DrawInfoRow("Is Mobile Platform", false);
        DrawInfoRow("Is Console Platform", false);
        DrawInfoRow("Is Editor", false);
        DrawInfoRow("Is Focused", App.IsFocused);
        DrawInfoRow("Is Batch Mode", Diorama.Tools.Machine.Graphics is null);
        EndSection();
    }
}
