using Brevonet;
using Diorama;

namespace VyrSDK;

/// <summary>Small device services: short messages, links, the clipboard, time, network, policy pages and notifications.</summary>
public sealed partial class SDKToolManager : SDKManager<SDKToolManager>
{
    private const string MoreSettings = "更多设置";
    private const long ServerZone = 8 * 60 * 60 * 1000;

    private static readonly NativeCalls Native = new(LogTAG.SDK);

    // For frequent queries, which are not logged.
    private static readonly NativeCalls Quiet = new(null);

    // For calls that are logged twice.
    private static readonly NativeCalls Noted = new(LogTAG.SDK, isOwnNoted: true);

    // For functions that only the SDK of another platform has.
    private static readonly NativeCalls Elsewhere = new(null);

    /// <summary>True in test builds.</summary>
    public bool IsDebugVer { get; set; }

    /// <summary>True if the home screen of an app with several games runs in this program.</summary>
    public static bool IsGameHomeEngine => Instance.GetGameHomePageEngineStatic() == 1;

    public void ShowToast(string msg) => Native.Tell("showToast", msg);
    public void ShowExitDialog() => Native.Tell("showExitDialog");
    public void VibrateStatic(long milliseconds, int shakeLevel) => Native.Tell("vibrateStatic", milliseconds, shakeLevel);
    public void SetForbiddenBackPressStatic(bool forbidden) => Native.Tell("setForbiddenBackPressStatic", forbidden);
    public int GetKeyboardHeightStatic() => Native.Ask<int>("getKeyboardHeightStatic");
    public void CopyMsgToClipboard(string msg) => Native.Tell("copyMsgToClipboard", msg);
    public string GetClipboardMsg() => Native.Ask<string>("getClipboardMsg");
    public bool IsShowMoreSettingStatic() => Native.Ask<bool>("isShowMoreSettingStatic");
    public void StartSettingStatic(string pageTitle) => Native.Tell("startSettingStatic", pageTitle);

    /// <summary>Opens a web page. Only http and https addresses are allowed.</summary>
    public void OpenUrl(string url) => Native.Tell("openUrl", url);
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

    /// <summary>0: no network.</summary>
    public int GetNetworkingStateStatic() => Native.Ask<int>("getNetworkingStateStatic");
    public string GetNetworkTypeStatic() => Native.Ask<string>("getNetworkTypeStatic");

    /// <summary>Seconds since the program started.</summary>
    public int GetDurationTimeStatic() => Quiet.Ask<int>("getDurationTimeStatic");

    /// <summary>0 on the first day.</summary>
    public int GetDaysByFirstLaunch() => Native.Ask<int>("getDaysByFirstLaunch");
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

    /// <summary>Milliseconds since 1970, UTC.</summary>
    public long GetServerTimeStatic() => Native.Ask<long>("getServerTimeStatic");
    public long GetServerTimeStaticZeroZone() => GetServerTimeStatic();
    public long GetServerTimeByServerTimeZoneStatic() => Quiet.Ask<long>("getServerTimeByServerTimeZoneStatic");

    public void DownloadGoogleAsset(string moduleName) => Native.Tell("downloadGoogleAsset", moduleName);

    /// <summary>Empty if the pack isn't installed.</summary>
    public string GetGoogleAssetPath(string moduleName) => Native.Ask<string, string>("getGoogleAssetPath", moduleName);

    /// <summary>Has no effect if the player has turned vibration off.</summary>
    public void VibrateStatic_Override(long milliseconds, int shakeLevel)
    {
        if (GlobalData.Vibration != 0)
            VibrateStatic(milliseconds, shakeLevel);
    }

    /// <summary>Reports that the game is ready to play.</summary>
    public void EngineGameStart_Override() => EngineGameStart();

    public void StartSettingStatic_M(string pageTitle) =>
        StartSettingStatic(string.IsNullOrEmpty(pageTitle) && LangModule.IsChinaPhone ? MoreSettings : pageTitle);

    /// <summary>The server's time zone is eight hours ahead of UTC.</summary>
    public long GetServerTimeByServerTimeZone() => GetServerTimeByServerTimeZoneStatic() is var time and not 0 ? time - ServerZone : 0;

    public void AppQuit() => App.Quit();

    /// <summary>The player's data in the app that contains the game.</summary>
    public string GetOpenAppUserInfoStatic() => Elsewhere.Ask<string>("getOpenAppUserInfoStatic");

    /// <summary>Deletes the stored files of another platform's SDK, even while services are ignored.</summary>
    public void CleanAllFileCache()
    {
        CLog.DefaultLog("CleanAllFileCache清除缓存");
        VyrSDKManager.Instance.OtherPlatformSdk?.CleanAllFileCache();
    }

    protected override void OnAdded()
    {
        IsDebugVer = AppSetting.IsIgnoreSDK || IsDebugVersion();
        ReceiveAnswers();
    }

    protected override void OnStart()
    {
        if (IsDebugVer && !AppSetting.IsVersionPackage)
            ShowToast("请注意，这个包是测试包！！！！");
        InitConfig();
    }
}
