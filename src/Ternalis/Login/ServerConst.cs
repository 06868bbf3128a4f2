using Brevonet;
using VyrSDK;

namespace Ternalis;

/// <summary>Where the game's servers are. The hosts come from the settings of the device.</summary>
public static class ServerConst
{
    public const string ServerPath_Query = "/query";
    public const string ServerPath_Knock = "/knock";

    /// <summary>What the game's servers do, by the names under which their hosts are looked up.</summary>
    public const string Accounts = "accounts";
    public const string Ranks = "ranks";
    public const string Guild = "guild";

    private const int Query = 8102;
    private const int Knock = 8101;

    public static string ServerRootURL_Intranet_Test => At(Ranks, "http", 8081, "/mini-toplist");
    public static string ServerRootURL_Internet => At(Ranks, "https", 8445, "/");
    public static string ServerRootURL_Internet_Test => At(Ranks, "https", 8445, "/mini-toplist");
    public static string ServerRootURL_Login => At(Accounts, "https", 8445, "/mini-data");
    public static string ServerRootURL_Login_Intranet => At(Accounts, "http", 8084, "");

    /// <summary>The address of one of the game's servers. A port that the device's settings name with the host counts for all of that host's addresses.</summary>
    public static string At(string business, string scheme, int port, string path)
    {
        var host = SDKToolManager.Instance.GetGameBizDomainStatic_Override("Ternalis", DType.RD, business);
        return host.Contains(':') ? $"{scheme}://{host}{path}" : $"{scheme}://{host}:{port}{path}";
    }

    /// <summary>Of accounts and progress.</summary>
    public static string GetLoginServersURL() => GlobalData.IsReleaseVersion ? At(Accounts, "https", 8084, "/mini-data") : ServerRootURL_Login_Intranet;

    /// <summary>Of the rank lists. A test build doesn't write into the public ones.</summary>
    public static string GetServersRootURL() => GlobalData.IsReleaseVersion ? ServerRootURL_Internet : At(Ranks, "http", 8081, "/");

    public static string GetUserNetProtocolURL(int id) => id switch
    {
        Query => ServerPath_Query,
        Knock => ServerPath_Knock,
        _ => "",
    };
}
