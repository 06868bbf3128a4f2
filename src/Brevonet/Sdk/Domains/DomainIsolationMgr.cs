/*
 * Loads the packaged list once on request and answers lookups from memory. LoadDomainCongfig must
 * succeed first; until then every lookup logs an error and returns an empty string or null. Hosts
 * of a game are found by game key and service, shared ones by service alone.
 */
using Brevonet;
using Diorama;
using Diorama.Content;

namespace VyrSDK;

/// <summary>Finds hosts in the list packaged with the game.</summary>
public static class DomainIsolationMgr
{
    private static readonly PerSession<GameDonmainInfo?> Loaded = new(() => null);

    public static void LoadDomainCongfig()
    {
        CLog.Log("加载域名隔离文件");
        try
        {
            // A missing file becomes an exception that the catch below handles like an unreadable
            // one.
            var text = Assets.Now<TextFile>(DomainDefine.DomainFileName)?.Text ?? throw new FileNotFoundException(DomainDefine.DomainFileName);
            CLog.Log($"完成加载域名隔离文件：{text}");
            Loaded.Value = RowReader.Read<GameDonmainInfo>(text.AsMemory());
            // Level 1 leaves the shared hosts out of the log.
            Loaded.Value?.Log(1);
        }
        catch (Exception error) when (error is IOException or System.Text.Json.JsonException or InvalidOperationException)
        {
            // The error ends here, so callers notice a failed load only through their lookups.
            Log.Error($"域名文件加载异常:{error.Message}");
        }
    }

    /// <summary>
    /// An empty or null biz means "default". Returns an empty string if nothing matches.
    /// </summary>
    public static string GetGameDonmain(string gameKey, string? biz)
    {
        var wanted = string.IsNullOrEmpty(biz) ? DomainDefine.DefaultBiz : biz;
        if (Loaded.Value is not { } list)
        {
            CLog.Error("获取域名失败：域名信为空");
            return "";
        }
        // Searches all entries with this key, and the first matching host wins.
        if (list.game.Where(game => game.game_key == gameKey).SelectMany(game => game.domains).FirstOrDefault(host => host.biz == wanted) is { } found)
            return found.domain;
        CLog.Error($"未找到[{gameKey}]游戏对应[{wanted}]业务的游戏域名");
        return "";
    }

    /// <summary>
    /// The result has the order and length of the services. If the second of three is unknown, its
    /// place holds an empty string. Null means that no list is loaded.
    /// </summary>
    public static List<string>? GetSDKDomain(List<string> services)
    {
        if (Loaded.Value is { } list)
            return services.ConvertAll(service => Find(list, service));
        CLog.Error("获取SDK公共域名失败：域名信为空");
        return null;
    }

    /// <summary>
    /// The enum's member names serve as keys, so renaming a member changes what is looked up.
    /// </summary>
    public static List<string>? GetSDKDomain(List<XYXSDKBiz> services) => GetSDKDomain(services.ConvertAll(service => $"{service}"));

    public static string? GetPubliish()
    {
        if (Loaded.Value is not { publish: { } publisher })
        {
            CLog.Error("获取主体隐私域名失败：域名信为空");
            return null;
        }
        CLog.Log($"获取[{publisher.keyword}]主体隐私域名[{publisher.domain}]");
        return publisher.domain; // the host of the privacy policy
    }

    private static string Find(GameDonmainInfo list, string service)
    {
        if (list.sdk.TryGetValue(service, out var host))
            return host.domain;
        CLog.Error($"未找到[{service}]公共SDK对应域名");
        return "";
    }
}
