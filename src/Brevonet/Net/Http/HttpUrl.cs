/*
 * Maps protocol ids to full addresses. The fixed ones are built by InitPaths from the base address
 * and the built-in paths, and others are added with AddUrl; GetUrl picks the table by id. BaseUrl
 * has to be set before either of them runs, because the addresses are stored as finished text and
 * don't follow a later change.
 */
using Diorama;

namespace Brevonet;

public static class HttpUrl
{
    /// <summary>
    /// The last id with a fixed address, 17. A type placed after it needs AddUrl before GetUrl can
    /// find it.
    /// </summary>
    private const int LastFixed = (int)HttpProtocolType.LoginForcedBind;

    /// <summary>
    /// Heart has no path. DataUploaded and GetUserAttachment have one, but lie beyond LastFixed, so
    /// only PathOf returns theirs.
    /// </summary>
    private static readonly Dictionary<HttpProtocolType, string> Paths = new()
    {
        [HttpProtocolType.ServerTime] = "/sys/nowTime",
        [HttpProtocolType.Login] = "/auth/login",
        [HttpProtocolType.UpLoadPlayerData] = "/data/private/update",
        [HttpProtocolType.GetAllPlayerData] = "/data/private/getall",
        [HttpProtocolType.GetPlayerData] = "/data/private/get",
        [HttpProtocolType.DeletePlayerData] = "/data/private/delete",
        [HttpProtocolType.GetOtherPlayerData] = "/data/visit/get",
        [HttpProtocolType.UploadCommonData] = "/data/public/update",
        [HttpProtocolType.GetCommonData] = "/data/public/get",
        [HttpProtocolType.DeleteCommonData] = "/data/public/delete",
        [HttpProtocolType.Version] = "/data/private/version",
        [HttpProtocolType.UserIsExists] = "/data/private/exists",
        [HttpProtocolType.CutoverLogin] = "/data/bind",
        [HttpProtocolType.LoginOut] = "/data/unreg",
        [HttpProtocolType.UploadUserExt] = "/data/user/ext",
        [HttpProtocolType.LoginForcedBind] = "/auth/unsafe/bind",
        [HttpProtocolType.DataUploaded] = "/data/user/uploaded",
        [HttpProtocolType.GetUserAttachment] = "/data/attachment/get",
    };

    private static readonly PerSession<Addresses> Now = new(() => new Addresses());

    public static string BaseUrl { get => Now.Value.Base; set => Now.Value.Base = value; }

    /// <summary>
    /// Can be run again after a change of BaseUrl: the indexer overwrites the earlier addresses.
    /// </summary>
    public static void InitPaths()
    {
        foreach (var (type, path) in Paths)
            if ((int)type <= LastFixed)
                Now.Value.Fixed[(int)type] = BaseUrl + path;
    }

    /// <summary>
    /// With prefixWithBase the url should begin with a slash like the built-in paths, as nothing is
    /// put in between. For a repeated id the first address stays and an error is logged.
    /// </summary>
    public static void AddUrl(int protocolId, string url, bool prefixWithBase)
    {
        if (!Now.Value.Added.TryAdd(protocolId, prefixWithBase ? BaseUrl + url : url))
            CLog.Error($"重复定义的协议Url{protocolId}");
    }

    /// <summary>
    /// Ids 2 to 17 are looked up only among the fixed addresses, and all others only among the
    /// added ones: 3 is fixed, while 1, 18 and 500 need AddUrl. The result is null for an unknown
    /// id, and for fixed ids before InitPaths.
    /// </summary>
    public static string? GetUrl(int protocolId) =>
        (protocolId is >= (int)HttpProtocolType.ServerTime and <= LastFixed ? Now.Value.Fixed : Now.Value.Added).GetValueOrDefault(protocolId);

    /// <summary>
    /// Returns the path without the base, and throws for a type that has none, such as Heart.
    /// </summary>
    internal static string PathOf(HttpProtocolType type) => Paths[type];

    /// <summary>
    /// The base and the fixed addresses stay; the next InitPaths overwrites the latter.
    /// </summary>
    internal static void ClearAdded() => Now.Value.Added.Clear();

    private sealed class Addresses
    {
        public string Base = "";
        public Dictionary<int, string> Fixed { get; } = [];
        public Dictionary<int, string> Added { get; } = [];
    }
}
