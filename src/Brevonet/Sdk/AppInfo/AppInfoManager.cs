using Brevonet;

namespace VyrSDK;

/// <summary>What the device knows about the app, itself, and the parameters that were set for the game from outside.</summary>
public sealed class AppInfoManager : SDKManager<AppInfoManager>
{
#pragma warning disable IDE1006 // The names are fixed.
    public const string oppo = "oppo";
    public const string vivo = "vivo";
    public const string xiaomi = "xiaomi";
    public const string huawei = "huawei";
    public const string google = "google";
    public const string toutiao = "toutiao";
#pragma warning restore IDE1006

    private const int FirstGameId = 3000;
    private const int LastGameId = 5000;

    /// <summary>Tested in this order; a channel's code is its place, beginning with 1.</summary>
    private static readonly string[] Channels = [oppo, vivo, xiaomi, huawei, google, toutiao];

    private static readonly NativeCalls Native = new(LogTAG.SDK);
    private static readonly NativeCalls Noted = new(LogTAG.SDK, isOwnNoted: true);
    private static readonly NativeCalls Elsewhere = new(LogTAG.SDK, isOwnNoted: true, isCallNoted: false);

    private ChannelInfo? _channelInfo;
    private Action<string>? _afterCountry;

    /// <summary>The id that the bridge itself gave the device.</summary>
    public string Dev_ID => CashDataUtility.SDKGlobalCashData.dev_id;

    public string GetPackageName() => Native.Ask<string>("getPackageName");
    public string GetVersionName() => Native.Ask<string>("getVersionName");
    public string GetInstallVersion() => Native.Ask<string>("getInstallVersion");
    public bool IsInstallVersion() => Native.Ask<bool>("isInstallVersion");
    public bool IsFirstStartVer() => Native.Ask<bool>("isFirstStartVer");
    public int GetStartNum() => Native.Ask<int>("getStartNum");
    public long GetFirstInstallTime() => Native.Ask<long>("getFirstInstallTime");
    public long GetAppLastLaunchTimeStatic() => Native.Ask<long>("getAppLastLaunchTimeStatic");
    public long GetAppBuildTime() => Native.Ask<long>("getAppBuildTime");

    public string GetAppChannel() => Native.Ask<string>("getAppChannel");
    public int GetAppChannelId() => Native.Ask<int>("getAppChannelId");
    public void SetAppChannelId(int channelId) => Native.Tell("setAppChannelId", channelId);
    public string GetChannelInfoStatic() => Native.Ask<string>("getChannelInfoStatic");
    public int GetDesignModeStatic() => Native.Ask<int>("getDesignModeStatic");
    public string GetAnalyticsAppKey() => Native.Ask<string>("getAnalyticsAppKey");

    /// <summary>Empty when the parameter isn't set.</summary>
    public string GetOnlineConfigParams(string param) => Native.Ask<string, string>("getOnlineConfigParams", param);
    public string GetOnlineConfigParams_Override(string param) => GetOnlineConfigParams(param);
    public string GetOnlineConfigParamsByAppVer(string param) => Native.Ask<string, string>("getOnlineConfigParamsByAppVer", param);
    public string GetAllOnlineConfigParamsStatic() => Native.Ask<string>("getAllOnlineConfigParamsStatic");

    public string GetDeviceId() => Native.Ask<string>("getDeviceId");
    public string GetUUID() => Native.Ask<string>("getUUID");
    public string GetPhoneInfo() => Native.Ask<string>("getPhoneInfo");
    public string GetLocalMacAddress() => Native.Ask<string>("getLocalMacAddress");
    public string GetAndroidId() => Noted.Ask<string>("getAndroidId");
    public string GetIMEI() => Noted.Ask<string>("getIMEI");
    public string GetIMSI() => Noted.Ask<string>("getIMSI");
    public int GetScreenWidth() => Native.Ask<int>("getScreenWidth");
    public int GetScreenHeight() => Native.Ask<int>("getScreenHeight");
    public int GetSDAvailableSizeStatic() => Native.Ask<int>("getSDAvailableSizeStatic");
    public bool IsWifi() => Native.Ask<bool>("isWifi");

    public int GetSystemLanguage() => Native.Ask<int>("getSystemLanguage");
    public int GetLocaleLanguageCode() => Native.Ask<int>("getLocaleLanguageCode");
    public int GetLocaleCountryCode() => Native.Ask<int>("getLocaleCountryCode");
    public int GetPublishCountryCode() => Native.Ask<int>("getPublishCountryCode");
    public int GetDeviceLocalStatic() => Native.Ask<int>("getDeviceLocalStatic");
    public string GetOsCountryCode() => Native.Ask<string>("getOsCountryCode");
    public void GetOnlineOsCountryCode() => Native.Tell("getOnlineOsCountryCode");

    public bool ShowMoreGameStatic() => Native.Ask<bool>("showMoreGameStatic");
    public bool ShowPrivacyRecallStatic() => Native.Ask<bool>("showPrivacyRecallStatic");
    public void OpenPrivacyRecallActStatic() => Native.Tell("openPrivacyRecallActStatic");
    public void ShowPreferences() => Native.Tell("showPreferences");
    public void JumpToAppSetting() => Native.Tell("jumpToAppSetting");
    public void JumpToPermissionSettingStatic() => Native.Tell("jumpToPermissionSettingStatic");

    // Only the SDK of another platform knows of these.
    public string GetIDFA() => Elsewhere.Ask<string>("getIDFA");

    /// <summary>Whether the player may be recognised by advertisers: 1 allowed, 2 impossible, -1 not asked yet.</summary>
    public int GetATTrackStateStatic() => Elsewhere.Ask<int>("getATTrackStateStatic");
    public void ShowAllowedUserATTrackStatic() => Elsewhere.Tell("showAllowedUserATTrackStatic");

    public void SetGameId(int gameId)
    {
        if (gameId is < FirstGameId or > LastGameId)
        {
            CLog.Error($"GameID=[{gameId}]错误");
            SDKToolManager.Instance.ShowToast($"GameID=[{gameId}]错误");
        }
        AppSetting.GameId = gameId;
        Native.Tell("setGameId", gameId);
    }

    /// <summary>The store that the app comes from, and the number behind its name: "vivo12" is (2, 12). (0, 0): none that is known.</summary>
    public (int Channel, int Child) GetAppChannel_Override()
    {
        var channel = GetAppChannel();
        if (channel.Length == 0)
            CLog.SDKLog("AppInfo:APPChannel为空");
        var code = Array.FindIndex(Channels, name => channel.Contains(name, StringComparison.Ordinal)) + 1;
        return code == 0 ? (0, 0) : (code, GetAppChannelChild(channel, Channels[code - 1]));
    }

    public ChannelInfo GetChannelInfoStatic_Override()
    {
        if (_channelInfo is not null)
            return _channelInfo;
        var payload = Util.DataParse(GetChannelInfoStatic());
        return _channelInfo = new(payload["chnlAzb"], payload["chnlAb"], payload["chnlFlag"], payload["chnlCountry"]);
    }

    /// <param name="callback">Gets the country where the device is, in two letters.</param>
    public void GetOnlineOsCountryCode_Override(Action<string> callback)
    {
        _afterCountry = callback;
        GetOnlineOsCountryCode();
    }

    public void OnlineIsoCountryCodeCallback(string data)
    {
        CLog.SDKLog($"AppInfo:收到设备地区回调：{data}");
        var country = Util.DataParse(data)["result"];
        if (country.Length == 0)
            CLog.SDKLog("AppInfo:通过在线参数获取的设备地区为null，调用本地的：");
        _afterCountry?.Invoke(country.Length > 0 ? country : GetOsCountryCode());
    }

    protected override void OnAdded() => SDKMessage.Receive(OnlineIsoCountryCodeCallback);

    private static int GetAppChannelChild(string channel, string key) => int.TryParse(channel.Replace(key, ""), out var child) ? child : 0;
}
