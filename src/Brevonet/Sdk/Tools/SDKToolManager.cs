/*
 * Turns requests from the game into device calls by function name, with Tell where nothing comes
 * back and Ask where the device answers with a value. The NativeCalls instance that a method uses
 * decides how its call is logged. A few wrappers apply a rule of the game first, such as the
 * vibration setting, a default page title or a time zone shift. OnAdded settles IsDebugVer, which
 * OnStart reads for its warning. Quitting goes to App instead, and clearing the cache goes
 * straight to the other platform's SDK object.
 */
using Brevonet;
using Diorama;

namespace VyrSDK;

/// <summary>Small device services: short messages, links, the clipboard, time, network, policy pages and notifications.</summary>
public sealed partial class SDKToolManager : SDKManager<SDKToolManager>
{
    private const string MoreSettings = "更多设置";
    /// <summary>
    /// This is 28,800,000. GetServerTimeByServerTimeZone subtracts it.
    /// </summary>
    private const long ServerZone = 8 * 60 * 60 * 1000; // milliseconds by which the server's time zone is ahead of UTC

    private static readonly NativeCalls Native = new(LogTAG.SDK);

    // For frequent queries, which are not logged.
    private static readonly NativeCalls Quiet = new(null);

    // For calls that are logged twice.
    private static readonly NativeCalls Noted = new(LogTAG.SDK, isOwnNoted: true);

    // For functions that only the SDK of another platform has.
    private static readonly NativeCalls Elsewhere = new(null);

    /// <summary>
    /// Holds the result settled in OnAdded, so reading it costs no device call. IsDebugVersion asks
    /// the device each time and knows nothing of AppSetting.IsIgnoreSDK.
    /// </summary>
    public bool IsDebugVer { get; set; }

    /// <summary>
    /// Each read asks the device again through Instance, and any answer other than 1 counts as
    /// false.
    /// </summary>
    public static bool IsGameHomeEngine => Instance.GetGameHomePageEngineStatic() == 1; // the menu of games runs in this program

    public void ShowToast(string msg) => Native.Tell("showToast", msg);
    public void ShowExitDialog() => Native.Tell("showExitDialog");
    public void VibrateStatic(long milliseconds, int shakeLevel) => Native.Tell("vibrateStatic", milliseconds, shakeLevel);
    public void SetForbiddenBackPressStatic(bool forbidden) => Native.Tell("setForbiddenBackPressStatic", forbidden);
    public int GetKeyboardHeightStatic() => Native.Ask<int>("getKeyboardHeightStatic");
    public void CopyMsgToClipboard(string msg) => Native.Tell("copyMsgToClipboard", msg);
    public string GetClipboardMsg() => Native.Ask<string>("getClipboardMsg");
    public bool IsShowMoreSettingStatic() => Native.Ask<bool>("isShowMoreSettingStatic");
    public void StartSettingStatic(string pageTitle) => Native.Tell("startSettingStatic", pageTitle);

    public void OpenUrl(string url) => Native.Tell("openUrl", url); // only http and https
    public void GotoAppStore(string packageName) => Native.Tell("gotoAppStore", packageName);
    public void OpenApp(int id) => Native.Tell("openApp", id);
    public bool IsAppInstalled(int id) => Native.Ask<int, bool>("isAppInstalled", id);
    public bool CheckCanOpenAppStatic(string packageName, string appleUrl) => Native.Ask<string, string, bool>("checkCanOpenAppStatic", packageName, appleUrl);
    public bool OpenJumpAppActionStatic(string packageName, string appleUrl) => Native.Ask<string, string, bool>("openJumpAppActionStatic", packageName, appleUrl);
    public void ShowUnionGameStatic(int gameType, string gameName) => Native.Tell("showUnionGameStatic", gameType, gameName);
    public void GoUnionGameHomeStatic() => Native.Tell("goUnionGameHomeStatic");
    public int GetGameHomePageEngineStatic() => Native.Ask<int>("getGameHomePageEngineStatic");
    public bool CanShowOppoGameCenterStatic() => Noted.Ask<bool>("canShowOppoGameCenterStatic");
    public void OpenOppoGameCenterStatic() => Native.Tell("openOppoGameCenterStatic");

    public bool IsShowPolicy() => Native.Ask<bool>("isShowPolicy");
    public void GotoTermsServiceStatic() => Native.Tell("gotoTermsServiceStatic");
    public void GotoPrivacyPolicyStatic() => Native.Tell("gotoPrivacyPolicyStatic");
    public bool IsShowRealNameRegistration() => Native.Ask<bool>("isShowRealNameRegistration");
    public bool IsShowContactInformation() => Native.Ask<bool>("isShowContactInformation");
    public int GetGameBanHaoType() => Native.Ask<int>("getGameBanHaoType");
    public void ShowGameBanHao() => Native.Tell("showGameBanHao");
    public string GetShiLingTiShiStatic() => Native.Ask<string>("getShiLingTiShiStatic");
    public int GetAppInfoPageVersion() => Native.Ask<int>("getAppInfoPageVersion");

    public int GetNetworkingStateStatic() => Native.Ask<int>("getNetworkingStateStatic"); // 0: no network
    public string GetNetworkTypeStatic() => Native.Ask<string>("getNetworkTypeStatic");

    public int GetDurationTimeStatic() => Quiet.Ask<int>("getDurationTimeStatic"); // seconds since the program started

    public int GetDaysByFirstLaunch() => Native.Ask<int>("getDaysByFirstLaunch"); // 0 on the first day
    public string GetPreviousVersion() => Native.Ask<string>("getPreviousVersion");
    public bool IsDebugVersion() => Native.Ask<bool>("isDebugVersion");
    public void SetAppDebugStatic(int debug) => Native.Tell("setAppDebugStatic", debug);
    public int GetAppDebugStatic(int debugLevel) => Native.Ask<int, int>("getAppDebugStatic", debugLevel);
    public bool IsAutoTestStatic() => Native.Ask<bool>("IsAutoTestStatic");
    public bool IsSupportLogStatic() => Native.Ask<bool>("isSupportLogStatic");
    public bool OnlineResStatic() => Native.Ask<bool>("onlineResStatic");
    public bool IsCurrentVersionOnlineParam() => Native.Ask<bool>("isCurrentVersionOnlineParam");
    public void SetUserProperty(string jsonString, bool isSaveToLocal) => Native.Tell("setUserProperty", jsonString, isSaveToLocal);
    public string GetGlobeIntent() => Native.Ask<string>("getGlobeIntent");
    public void SetGlobeIntent(string value) => Native.Tell("setGlobeIntent", value);
    public void EngineGameStart() => Native.Tell("engineGameStart");

    /// <summary>
    /// Each call asks the device, so a caller that needs one consistent moment should ask once and
    /// keep the value.
    /// </summary>
    public long GetServerTimeStatic() => Native.Ask<long>("getServerTimeStatic"); // milliseconds since 1970, UTC
    /// <summary>
    /// The value already counts from 1970 in UTC, so zone zero needs no shift.
    /// </summary>
    public long GetServerTimeStaticZeroZone() => GetServerTimeStatic();
    /// <summary>
    /// This value is ahead of UTC by ServerZone. GetServerTimeByServerTimeZone takes that lead off
    /// again.
    /// </summary>
    public long GetServerTimeByServerTimeZoneStatic() => Quiet.Ask<long>("getServerTimeByServerTimeZoneStatic");

    public void DownloadGoogleAsset(string moduleName) => Native.Tell("downloadGoogleAsset", moduleName);

    public string GetGoogleAssetPath(string moduleName) => Native.Ask<string, string>("getGoogleAssetPath", moduleName); // empty: not installed

    public void VibrateStatic_Override(long milliseconds, int shakeLevel)
    {
        // Only 0 blocks the vibration. Calling VibrateStatic directly bypasses this setting.
        if (GlobalData.Vibration != 0)
            VibrateStatic(milliseconds, shakeLevel);
    }

    public void EngineGameStart_Override() => EngineGameStart(); // the game is ready to play

    /// <summary>
    /// Fills in a title only if none was given and LangModule.IsChinaPhone is true. Otherwise
    /// pageTitle goes on unchanged, even if it is null or empty.
    /// </summary>
    public void StartSettingStatic_M(string pageTitle) =>
        StartSettingStatic(string.IsNullOrEmpty(pageTitle) && LangModule.IsChinaPhone ? MoreSettings : pageTitle);

    /// <summary>
    /// An answer of 0 stays 0, because subtracting the zone would turn it into -28,800,000, which
    /// looks like a real time before 1970. An answer of 28,801,000 gives 1,000, one second after
    /// the start of 1970 in UTC.
    /// </summary>
    public long GetServerTimeByServerTimeZone() => GetServerTimeByServerTimeZoneStatic() is var time and not 0 ? time - ServerZone : 0;

    /// <summary>
    /// Ends the program through App, without a call to the device's functions.
    /// </summary>
    public void AppQuit() => App.Quit();

    public string GetOpenAppUserInfoStatic() => Elsewhere.Ask<string>("getOpenAppUserInfoStatic"); // from the app that contains the game

    public void CleanAllFileCache()
    {
        // The log entry is written first, so it appears even if there is no OtherPlatformSdk and
        // the next call does nothing.
        CLog.DefaultLog("CleanAllFileCache清除缓存");
        // Called directly, because it must also work while services are ignored.
        VyrSDKManager.Instance.OtherPlatformSdk?.CleanAllFileCache();
    }

    protected override void OnAdded()
    {
        // With IsIgnoreSDK set, the result is true and the || skips the question to the device.
        // This must be settled here, because OnStart decides by it whether to warn.
        IsDebugVer = AppSetting.IsIgnoreSDK || IsDebugVersion();
        ReceiveAnswers();
    }

    protected override void OnStart()
    {
        // Warns on the screen that this is a test package. It needs both conditions: a version
        // package stays silent even if IsDebugVer is true.
        if (IsDebugVer && !AppSetting.IsVersionPackage)
            ShowToast("请注意，这个包是测试包！！！！");
        // Stands outside the condition, so it runs with or without the warning.
        InitConfig();
    }
}
