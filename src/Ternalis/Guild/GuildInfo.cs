namespace Ternalis;

/// <summary>A guild, as the server sends it and the player's save file keeps it.</summary>
public sealed class GuildInfo
{
    public string id = "";
    public string leaderName = "";

    /// <summary>Sum of all members' levels.</summary>
    public int level;

    public string name = "";
    public int numMember;
    public int numOnline;
    public int maxNum;
    public int allStar;
    public int allWeekHelp;

    /// <summary><see cref="guildExtInfo"/> as JSON text, the way the server stores it.</summary>
    public string ext = "";

    public GuildExtInfo? guildExtInfo;

    /// <summary>By uid. Empty in lists of guilds.</summary>
    public Dictionary<string, GuildNumInfo> members = [];
}

public sealed class GuildExtInfo
{
    public bool requiredOpen;
    public int requiredLevels;
    public string leaderName = "";
}
