using Brevonet;

namespace VyrSDK;

public sealed partial class SDKToolManager
{
    private const string TestServers = "NetDType";
    private const int Home = 100;

    /// <summary>Test builds may look their servers up in a table.</summary>
    public bool IsActiveD { get; private set; }

    /// <summary>Reads whether this build talks to test servers.</summary>
    public void InitConfig()
    {
        IsActiveD = AppInfoManager.Instance.GetOnlineConfigParams(TestServers) is not ("" or "1");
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

    /// <summary>The host of a game's server, without scheme and port. Empty when there is none.</summary>
    public string GetGameBizDomainStatic_Override(string gamename, DType dType, string businessName)
    {
        if (dType == DType.RD)
            return GetGameBizDomainStatic(gamename, businessName);
        if (IsActiveD)
            return BrevonetHost.GetInstance().GetDomainValue(gamename, dType, businessName);
        CLog.SDKLog("要获取测试域名，请打开[NetDType]在线参数");
        return "";
    }

    public string GetGameCDNDomainStatic_Override(CdnType cdnType) => GetGameCDNDomainStatic(
        AppInfoManager.Instance.GetLocaleCountryCode() != Home ? "cdn-xjp"
        : cdnType == CdnType.Old ? "cdn-home-old"
        : "cdn-hz");

    public string GetGameNewCDNDomainByTeam(TeamType teamType)
    {
        var team = teamType switch
        {
            TeamType.Team4 => "team-4",
            TeamType.Team5 => "team-5",
            _ => "team-3",
        };
        var stage = GlobalData.IsReleaseVersion ? "Release" : "Test";
        return $"{GetGameCDNDomainStatic_Override(CdnType.New)}/{team}/{stage}/{AppSetting.MineGameName}/{AppSetting.PlatformName}";
    }

    /// <summary>Whether the developers' tools may be shown. Nothing from outside opens them in a release build.</summary>
    public Task<bool> IsCanShowGM() => Task.FromResult(IsDebugVer);
}
