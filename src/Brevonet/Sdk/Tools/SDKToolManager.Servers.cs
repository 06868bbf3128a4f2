/*
 * Finds the addresses of game and content servers and decides whether testing tools may be shown.
 * InitConfig must run before test domains are requested, because it sets IsActiveD and loads their
 * table. The network check takes several frames: IsIntranet clears two flags and asks the device,
 * checkTestModeCallback sets them, and Await looks at them every frame until an answer or the time
 * limit. IsCanShowGM joins this result with an online parameter.
 */
using System.Globalization;
using Brevonet;
using Diorama;
using Diorama.Motion;

namespace VyrSDK;

public sealed partial class SDKToolManager
{
    private const string TestToolsParameter = "gm_tool_param";
    private const int Home = 100;
    private const double LongestWait = 3;

    private bool _isTestMode;
    /// <summary>
    /// Separates "no" from "not answered yet", which _isTestMode alone can't do.
    /// </summary>
    private bool _isTestModeKnown;

    public bool IsActiveD { get; private set; } // this test build reads its servers from a table

    public void InitConfig()
    {
        // An empty parameter and "1" leave the table off; another text, such as "2", turns it on.
        IsActiveD = AppInfoManager.Instance.GetOnlineConfigParams(SdkDefine.DParam) is not ("" or "1");
        if (!IsActiveD)
            return;
        if (!IsDebugVer)
        {
            ShowToast("错误!，非法的域名获取模式");
            ReportManager.Instance.ReportGetDType();
        }
        CLog.SDKLog("准备加载域名配置");
        BrevonetHost.GetInstance().LoadDomainData();
    }

    public string GetGameBizDomainStatic(string gamename, string businessName) => Native.Ask<string, string, string>("getGameBizDomainStatic", gamename, businessName);
    public string GetGameBizIpStatic(string gamename, string businessName) => Native.Ask<string, string, string>("getGameBizIpStatic", gamename, businessName);
    public string GetGameCDNDomainStatic(string key) => Native.Ask<string, string>("getGameCDNDomainStatic", key);

    public string GetGameBizDomainStatic_Override(string gamename, DType dType, string businessName)
    {
        if (dType == DType.RD)
            return GetGameBizDomainStatic(gamename, businessName); // without scheme and port
        // Only the table knows domains of types other than RD. While it is off, callers get an
        // empty text and a log entry.
        if (IsActiveD)
            return BrevonetHost.GetInstance().GetDomainValue(gamename, dType, businessName);
        CLog.SDKLog("要获取测试域名，请打开[NetDType]在线参数");
        return "";
    }

    public string GetGameCDNDomainStatic_Override(CdnType cdnType)
    {
        // The first case takes every country other than Home, whatever the type: with New, code 65
        // gives "cdn-xjp" and code 100 gives "cdn-hz". An undefined type gives an empty key, and
        // the device isn't asked.
        var key = (AppInfoManager.Instance.GetLocaleCountryCode(), cdnType) switch
        {
            (not Home, _) => "cdn-xjp",
            (_, CdnType.Old) => "cdn-home-old",
            (_, CdnType.New) => "cdn-hz",
            _ => "",
        };
        return key.Length > 0 ? GetGameCDNDomainStatic(key) : "";
    }

    public string GetGameNewCDNDomainByTeam(TeamType teamType)
    {
        // Teams without their own case share the folder "team-3".
        var team = teamType switch
        {
            TeamType.Team4 => "team-4",
            TeamType.Team5 => "team-5",
            _ => "team-3",
        };
        var stage = GlobalData.IsReleaseVersion ? "Release" : "Test";
        // For Team4 in a test build, the path after the domain is team-4/Test, then the game and
        // the platform.
        var address = $"{GetGameCDNDomainStatic_Override(CdnType.New)}/{team}/{stage}/{AppSetting.MineGameName}/{AppSetting.PlatformName}";
        CLog.SDKLog($"获取的CDN地址：{address}");
        return address;
    }

    public void CheckTestModeStatic() => Native.Tell("checkTestModeStatic");

    /// <summary>Asks whether the device is in the developers' internal network. <see cref="Await"/> returns the answer.</summary>
    public void IsIntranet()
    {
        (_isTestMode, _isTestModeKnown) = (false, false);
        // Asked only after the flags are cleared, so that even an immediate answer isn't wiped
        // out.
        CheckTestModeStatic();
    }

    /// <summary>
    /// Call IsIntranet first, or this returns the previous answer. If none arrives within
    /// LongestWait the result is false, the same as for a device outside the network.
    /// </summary>
    public async Task<bool> Await()
    {
        for (var end = Clock.AlwaysNow + LongestWait; !_isTestModeKnown && Clock.AlwaysNow < end;)
            await Wait.Frame(Lifetime, TimeKind.Always);
        return _isTestMode;
    }

    public void checkTestModeCallback(string data)
    {
        Log.Info($"获取内网情况：{data}");
        if (Util.DataParse(data).Number("code") == Success)
        {
            _isTestMode = true;
            CLog.SetIsShowLog(true);
            if (GlobalData.IsReleaseVersion)
            {
                ShowToast("警告：正式包开启GM模块");
                ReportManager.Instance.ReportGMLogOpen();
            }
        }
        // Set after every answer, also a negative one. Otherwise Await would use up its whole
        // waiting time on each device outside the network.
        _isTestModeKnown = true;
    }

    /// <summary>Whether testing tools may be shown. In release builds the online parameter decides, or without it the internal network.</summary>
    public async Task<bool> IsCanShowGM()
    {
        if (IsDebugVer)
            return true;
        // Runs even if the parameter decides in the end, so the caller may have to wait up to
        // LongestWait.
        IsIntranet();
        var isInternal = await Await();
        // A parameter that is set overrules the network in both directions: "1" shows the tools
        // outside it, and "0" hides them inside.
        if (AppInfoManager.Instance.GetOnlineConfigParams_Override(TestToolsParameter) is not { Length: > 0 } parameter)
            return isInternal;
        // Text that isn't a number counts as not allowed, and the log then shows 0.
        var isAllowed = int.TryParse(parameter, CultureInfo.InvariantCulture, out var number) && number == 1;
        Log.Info($"GM在线参数值为{number}");
        if (isAllowed)
            ShowToast("警告！，GM在线参数为1");
        return isAllowed;
    }
}
