namespace Ternalis;

/// <summary>A guild, as the server tells it and the player's record keeps it.</summary>
public sealed class GuildInfo
{
    public string id = "";
    public string leaderName = "";

    /// <summary>The levels of all members together.</summary>
    public int level;

    public string name = "";
    public int numMember;
    public int numOnline;
    public int maxNum;
    public int allStar;
    public int allWeekHelp;

    /// <summary><see cref="guildExtInfo"/> as the server keeps it: a text of its own.</summary>
    public string ext = "";

    public GuildExtInfo? guildExtInfo;

    /// <summary>By their uids. A list of guilds comes without them.</summary>
    public Dictionary<string, GuildNumInfo> members = [];
}

public sealed class GuildExtInfo
{
    public bool requiredOpen;
    public int requiredLevels;
    public string leaderName = "";
}
