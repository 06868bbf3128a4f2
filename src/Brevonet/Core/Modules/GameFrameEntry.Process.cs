using System.Globalization;
using Diorama;

namespace Brevonet;

/// <summary>Beside the modules: common settings, the pause that the game itself asks for, and leaving for another game.</summary>
public static partial class GameFrameEntry
{
    private const float DefaultScreenDpi = 96;

    private static readonly PerSession<int> HomeVisits = new(() => 0);

    private static HostServices Host => HostServices.Current;

    public static bool IsPauseGame => BrevonetHost.GetInstance().State == PauseState.Pause;

    public static void PauseGame(bool pause, bool setTimeScale)
    {
        if (setTimeScale)
            Clock.Scale = pause ? 0 : 1;
        BrevonetHost.GetInstance().SetPause(pause, PauseSource.ActiveTriggerPause);
    }

    public static void CommonSettings()
    {
        Host.InitSDK();
        TakeDpi();
        View.Resized += TakeDpi;
        App.TargetFps = AppSetting.GameFrameRate;
        CultureInfo.CurrentCulture = CultureInfo.GetCultureInfo("en-US");
        Host.SetAdsGameName($"{AppSetting.MineGameName},{AppSetting.mineGameModelName}");

        var isLogOn = !GlobalData.IsReleaseVersion || Host.IsLogAllowed;
        CLog.SetIsShowLog(isLogOn);
        if (isLogOn && GlobalData.IsReleaseVersion)
            Host.ReportLogOpen();
    }

    /// <summary>The window may still be opening, and go to another screen later.</summary>
    private static void TakeDpi() => Utility.Converter.ScreenDpi = View.Dpi > 0 ? View.Dpi : DefaultScreenDpi;

    /// <summary>Call it each time the home window is shown: the device services may then ask for something that is due.</summary>
    public static void EnterHomeUI() => Host.EnterHome(++HomeVisits.Value, (float)Clock.RealNow);

    private static void CleanUpProcess()
    {
        ConfigRead.IsUserJsonUtility = false;
        InputManager.Instance.Shutdown();
        Host.ForgetRequests();
    }
}
