namespace Ternalis;

public sealed class GuildData
{
    public Dictionary<string, GuildInfo> guildHallList = [];

    public Dictionary<string, GuildChatInfo> guildRecordList = [];

    /// <summary>Key: the request's id followed by the helper's uid.</summary>
    public Dictionary<string, GuildRewardInfo> guildRewardList = [];

    /// <summary>Null after leaving a guild.</summary>
    public UserInfo? userGuildInfo = new();

    /// <summary>Last check of the weekly race: Unix seconds as text.</summary>
    public string lastGetTimeStamp = "";

    public bool isRewardDay;
    public WeekEffetData weekEffetData = new();

    /// <summary>Last request for lives in the guild that the player has left, as in <see cref="UserInfo.askHpTime"/>.</summary>
    public string lastAskTime = "";

    /// <summary>Name of a guild that the player is founding. Paid for once the server lists the guild.</summary>
    public string unpaidGuild = "";

    /// <summary>Helps not confirmed by the server yet, with keys as in <see cref="guildRewardList"/>. Each pays once.</summary>
    public List<string> unpaidHelps = [];

    /// <summary>Helps that have already paid. Kept while the server still lists their requests.</summary>
    public List<string> paidHelps = [];
}

/// <summary>The player's membership.</summary>
public sealed class UserInfo
{
    public string guilId = "";

    /// <summary>Last request for lives: Unix seconds as text.</summary>
    public string askHpTime = "";

    public bool canAsk;
    public GuildNumInfo? guildNumInfo;
}

/// <summary>The player's result in the weekly star race.</summary>
public sealed class WeekEffetData
{
    public int dataWeekIndex;
    public int userGotStarCount;

    /// <summary>True once the reward has been taken.</summary>
    public bool uesrReward;

    public Dictionary<string, int> guildNumsHelpTime = [];
}

public sealed record GuildTabInfo(string tabName, string ctrName);
