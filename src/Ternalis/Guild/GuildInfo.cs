namespace Ternalis;

public sealed class GuildInfo
{
    public string id = "";
    public string leaderName = "";
    public int level; // sum of all members' levels
    public string name = "";
    public int numMember;
    public int numOnline;
    public int maxNum;
    public int allStar;
    public int allWeekHelp;
    public string ext = ""; // guildExtInfo as JSON text, the way the server stores it
    public GuildExtInfo? guildExtInfo;
    public Dictionary<string, GuildNumInfo> members = []; // by uid; empty in lists of guilds
}

public sealed class GuildExtInfo
{
    public bool requiredOpen;
    public int requiredLevels;
    public string leaderName = "";
}
