/*
 * Models the packaged list of hosts: the publisher, the hosts of each game, and the shared
 * services and storage. DomainIsolationMgr fills it from text and searches it, so field names must
 * match that text. Log writes the contents out, in brief or in full.
 */
namespace VyrSDK;

/// <summary>The hosts that this build connects to.</summary>
public sealed class GameDonmainInfo
{
    /// <summary>
    /// The lowest level at which the shared hosts are left out: Log(1) omits them, Log(0) writes
    /// them.
    /// </summary>
    private const int Brief = 1;

    public string group = "";
    public Publish publish = new();
    public List<Game> game = [];
    /// <summary>
    /// The key is the service's name, which DomainIsolationMgr looks up directly.
    /// </summary>
    public Dictionary<string, SdkDomain> sdk = [];
    public Dictionary<string, CDNDomain> cdn = [];

    public void Log(int level)
    {
        // Written with its namespace, because inside this class the plain name Log means this
        // method.
        Diorama.Log.Info("==========================当前游戏的域名信息=================================");
        Diorama.Log.Info($"当前域名组：{group}");
        Diorama.Log.Info($"隐私协议信息: 主体key[{publish.keyword}] 主体名称[{publish.name}] 域名[{publish.domain}]");
        foreach (var one in game)
        {
            Diorama.Log.Info($"游戏[{one.game_key}]使用到如下[{one.domains.Count}]个域名:");
            foreach (var host in one.domains)
                Diorama.Log.Info($"游戏名称[{one.game_key}] 业务名称[{host.biz}] 域名[{host.domain}] 端口[{host.port}] 协议类型[{host.protocol}]");
        }
        if (level < Brief)
            LogShared();
        Diorama.Log.Info("=============================================================================");
    }

    /// <summary>
    /// Goes through the values only, so the names logged come from the entries and not from the
    /// dictionary keys.
    /// </summary>
    private void LogShared()
    {
        Diorama.Log.Info($"游戏使用到如下[{sdk.Count}]个公共SDK域名:");
        foreach (var host in sdk.Values)
            Diorama.Log.Info($"SDK业务名[{host.biz}] 域名[{host.domain}] 加速[{host.accelerate}] Ip[{host.ip}]");
        Diorama.Log.Info($"游戏使用到如下[{cdn.Count}]个云存储CDN:");
        foreach (var host in cdn.Values)
            Diorama.Log.Info($"CDNKey[{host.cdn_key}] 域名[{host.domain}]");
    }
}

/// <summary>
/// The publisher, whose domain GetPubliish returns.
/// </summary>
public sealed class Publish
{
    public string keyword = "";
    public string name = "";
    public string domain = ""; // the host of the privacy policy
}

/// <summary>
/// The hosts of one game. GetGameDonmain compares game_key exactly, including case.
/// </summary>
public sealed class Game
{
    public string game_key = "";
    public List<Domains> domains = [];

    /// <summary>
    /// One host for one service of the game. A lookup matches biz and returns domain alone, without
    /// port or protocol.
    /// </summary>
    public sealed class Domains
    {
        public string biz = "";
        public string domain = "";
        public int port;
        public string protocol = "";
    }
}

/// <summary>
/// A host shared by all games. Lookups return domain; accelerate and ip appear in the full log.
/// </summary>
public sealed class SdkDomain
{
    public string biz = "";
    public string domain = "";
    public string accelerate = "";
    public string ip = "";
}

/// <summary>
/// A storage host, written only to the full log here.
/// </summary>
public sealed class CDNDomain
{
    public string cdn_key = "";
    public string domain = "";
}
