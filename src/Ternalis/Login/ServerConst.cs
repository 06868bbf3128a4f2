using Brevonet;
using VyrSDK;

namespace Ternalis;

/// <summary>Where the game's servers are. The hosts come from the settings of the device.</summary>
public static class ServerConst
{
    public const string ServerPath_Query = "/query";
    public const string ServerPath_Knock = "/knock";

    private const int Query = 8102;
    private const int Knock = 8101;

    public static string ServerRootURL_Intranet_Test => At("http", 8081, "/mini-toplist");
    public static string ServerRootURL_Internet => At("https", 8445, "/");
    public static string ServerRootURL_Internet_Test => At("https", 8445, "/mini-toplist");
    public static string ServerRootURL_Login => At("https", 8445, "/mini-data");
    public static string ServerRootURL_Login_Intranet => At("http", 8084, "");

    private static string Host => SDKToolManager.Instance.GetGameBizDomainStatic_Override("Ternalis", DType.RD, "");

    /// <summary>An address of the game's servers. Whoever names a port with the host in his settings means it for all of them.</summary>
    public static string At(string scheme, int port, string path) => Host.Contains(':') ? $"{scheme}://{Host}{path}" : $"{scheme}://{Host}:{port}{path}";

    /// <summary>Of accounts and progress.</summary>
    public static string GetLoginServersURL() => GlobalData.IsReleaseVersion ? At("https", 8084, "/mini-data") : ServerRootURL_Login_Intranet;

    /// <summary>Of the rank lists. A test build doesn't write into the public ones.</summary>
    public static string GetServersRootURL() => GlobalData.IsReleaseVersion ? ServerRootURL_Internet : At("http", 8081, "/");

    public static string GetUserNetProtocolURL(int id) => id switch
    {
        Query => ServerPath_Query,
        Knock => ServerPath_Knock,
        _ => "",
    };
}
