using Brevonet;
using VyrSDK;

namespace Ternalis;

/// <summary>Addresses of the game's servers. The hosts come from the device's settings.</summary>
public static class ServerConst
{
    public const string ServerPath_Query = "/query";
    public const string ServerPath_Knock = "/knock";

    // Keys for looking up the hosts.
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

    public static string At(string business, string scheme, int port, string path)
    {
        var host = SDKToolManager.Instance.GetGameBizDomainStatic_Override("Ternalis", DType.RD, business);
        // The device's settings may give a full address, a host with a port, or just a host.
        if (Uri.TryCreate(host, UriKind.Absolute, out var address) && address.Scheme is "http" or "https")
            return $"{(address.IsLoopback ? address.Scheme : "https")}://{address.Authority}{path}"; // plain http only on this computer
        return host.Contains(':') ? $"{scheme}://{host}{path}" : $"{scheme}://{host}:{port}{path}";
    }

    public static string GetLoginServersURL() => GlobalData.IsReleaseVersion ? At(Accounts, "https", 8084, "/mini-data") : ServerRootURL_Login_Intranet;

    public static string GetServersRootURL() => ServerRootURL_Internet; // for test builds, too

    public static string GetUserNetProtocolURL(int id) => id switch
    {
        Query => ServerPath_Query,
        Knock => ServerPath_Knock,
        _ => "",
    };
}
