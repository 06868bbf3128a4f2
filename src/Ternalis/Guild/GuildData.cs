namespace Ternalis;

public sealed class GuildData
{
    public Dictionary<string, GuildInfo> guildHallList = [];
    public Dictionary<string, GuildChatInfo> guildRecordList = [];
    public Dictionary<string, GuildRewardInfo> guildRewardList = []; // key: the request's id followed by the helper's uid
    public UserInfo? userGuildInfo = new(); // null after leaving a guild
    public string lastGetTimeStamp = ""; // last check of the weekly race: Unix seconds as text
    public bool isRewardDay;
    public WeekEffetData weekEffetData = new();
    public string lastAskTime = ""; // last request for lives in the guild that the player has left; Unix seconds as text
    public string unpaidGuild = ""; // name of a guild that the player is founding; paid for once the server lists it
    public List<string> unpaidHelps = []; // not confirmed by the server yet, with keys as in guildRewardList; each pays once
    public List<string> paidHelps = []; // kept while the server still lists their requests
}

/// <summary>The player's membership.</summary>
public sealed class UserInfo
{
    public string guilId = "";
    public string askHpTime = ""; // last request for lives: Unix seconds as text
    public bool canAsk;
    public GuildNumInfo? guildNumInfo;
}

/// <summary>The player's result in the weekly star race.</summary>
public sealed class WeekEffetData
{
    public int dataWeekIndex;
    public int userGotStarCount;
    public bool uesrReward; // the reward has been taken
    public Dictionary<string, int> guildNumsHelpTime = [];
}

public sealed record GuildTabInfo(string tabName, string ctrName);
