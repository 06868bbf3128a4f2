/*
 * Holds the limits of the guild feature and builds the addresses of its server requests. A caller
 * passes the number of a GuildNetProtocolType to GetUserNetProtocolURL, which appends the matching
 * path to the server's root. GuildModel applies the limits for helps, members, stars and waiting
 * time.
 */
namespace Ternalis;

public static class GuildConsts
{
#pragma warning disable IDE1006 // The names are fixed.
    /// <summary>
    /// Compared with the guild's stars of the week, including the player's own; reaching it exactly
    /// is enough for the prize.
    /// </summary>
    public const long totalGoalStar = 250000;
    public const int maxHelpTime = 5; // helps that complete a request
    public const int creatGuildCost = 200;
    /// <summary>
    /// GuildModel writes this into maxNum of the guilds it receives, over whatever the server sent.
    /// </summary>
    public const int maxTotalCount = 50;
    public const int HelpPay = 3; // coins for a help
    /// <summary>
    /// Four hours. A request at 1000 allows the next one after 15400.
    /// </summary>
    public const int AskEvery = 14400; // seconds between two requests by the same player

    public const string guildList = "/briefs/list";
    public const string guildQuery = "/query";
    public const string guildHelpQuery = "/help/query";
    public const string guildOnlineNumber = "/online/number";
    public const string guildCreate = "/create";
    public const string guildDissolve = "/dissolve";
    public const string guildLeave = "/leave";
    public const string guildMemberExt = "/member/ext";
    public const string guildApply = "/apply";
    public const string guildHelpReg = "/help/reg";
    public const string guildHelpUpdate = "/help/update";
    public const string guildOnlinePing = "/online/ping";
#pragma warning restore IDE1006

    public const string Folder = "/mini-guild/guild";

    public static string ServerRootURL_Guild => ServerConst.At(ServerConst.Guild, "https", 20020, Folder);

    /// <summary>
    /// The switch binds tighter than the plus, so only the path is chosen here: 9101 gives the root
    /// followed by "/briefs/list". An unknown number gives the bare root and no error.
    /// </summary>
    public static string GetUserNetProtocolURL(int id) => ServerRootURL_Guild + (GuildNetProtocolType)id switch
    {
        GuildNetProtocolType.GET_LIST => guildList,
        GuildNetProtocolType.GET_QUERY => guildQuery,
        GuildNetProtocolType.GET_HELPQUERY => guildHelpQuery,
        GuildNetProtocolType.GET_ONLINENUM => guildOnlineNumber,
        GuildNetProtocolType.SEND_CREATE => guildCreate,
        GuildNetProtocolType.SEND_DISSOLVE => guildDissolve,
        GuildNetProtocolType.SEND_LEAVE => guildLeave,
        GuildNetProtocolType.SEND_MENBEREXT => guildMemberExt,
        GuildNetProtocolType.SEND_APPLY => guildApply,
        GuildNetProtocolType.SEND_HELPREG => guildHelpReg,
        GuildNetProtocolType.SEND_HELPUPDATE => guildHelpUpdate,
        GuildNetProtocolType.SEND_OINlINEPING => guildOnlinePing,
        _ => "",
    };
}

public enum GuildNetProtocolType
{
    /// <summary>
    /// The numbers are passed around as plain ints, so a new request needs both a value here and a
    /// case in GetUserNetProtocolURL.
    /// </summary>
    GET_LIST = 9101,
    GET_QUERY = 9102,
    GET_HELPQUERY = 9103,
    GET_ONLINENUM = 9104,
    SEND_CREATE = 9201,
    SEND_DISSOLVE = 9202,
    SEND_LEAVE = 9203,
    SEND_MENBEREXT = 9204,
    SEND_APPLY = 9205,
    SEND_HELPREG = 9206,
    SEND_HELPUPDATE = 9207,
    SEND_OINlINEPING = 9208,
}
