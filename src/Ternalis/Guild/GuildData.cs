namespace Ternalis;

public sealed class GuildData
{
    /// <summary>All guilds that are known, by their ids.</summary>
    public Dictionary<string, GuildInfo> guildHallList = [];

    public Dictionary<string, GuildChatInfo> guildRecordList = [];

    /// <summary>By the id of the request, followed by the uid of who helped.</summary>
    public Dictionary<string, GuildRewardInfo> guildRewardList = [];

    /// <summary>Null after leaving a guild.</summary>
    public UserInfo? userGuildInfo = new();

    /// <summary>When the week was last looked at: Unix seconds as text.</summary>
    public string lastGetTimeStamp = "";

    public bool isRewardDay;
    public WeekEffetData weekEffetData = new();

    /// <summary>When the player last asked for lives in the guild that he has left, as in <see cref="UserInfo.askHpTime"/>.</summary>
    public string lastAskTime = "";

    /// <summary>The name of a guild that the player founds. It is paid for when the server shows it.</summary>
    public string unpaidGuild = "";

    /// <summary>Helps that the server has not confirmed yet, as in <see cref="guildRewardList"/>. Each pays once.</summary>
    public List<string> unpaidHelps = [];

    /// <summary>Those that have paid, as long as their requests are to be seen.</summary>
    public List<string> paidHelps = [];
}

/// <summary>The player's place in a guild.</summary>
public sealed class UserInfo
{
    public string guilId = "";

    /// <summary>When he last asked for lives: Unix seconds as text.</summary>
    public string askHpTime = "";

    public bool canAsk;
    public GuildNumInfo? guildNumInfo;
}

/// <summary>The player's part in the weekly star race.</summary>
public sealed class WeekEffetData
{
    public int dataWeekIndex;
    public int userGotStarCount;

    /// <summary>The reward has been taken.</summary>
    public bool uesrReward;

    public Dictionary<string, int> guildNumsHelpTime = [];
}

/// <summary>A tab of the guild hall, and the page that it shows.</summary>
public sealed record GuildTabInfo(string tabName, string ctrName);
