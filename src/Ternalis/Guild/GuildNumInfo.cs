namespace Ternalis;

public sealed class GuildNumInfo
{
    public RankType rankType;

    public bool isMine;
    public string uid = "";
    public int contribute;
    public int star;
    public int weekHelpTime;
    public string ext = ""; // extData as JSON text, the way the server stores it, or just a name
    public Dictionary<string, GuildChatInfo> helps = []; // requests for lives, by id
    public GuildExtNumInfo extData = new();
    public GuildLocalData guildLocalData = new();
}

public sealed class GuildExtNumInfo
{
    public string name = "";
    public int level;
    public int weekHelp;
}

public sealed class GuildLocalData
{
    public Dictionary<string, GuildChatInfo> helps = [];
    public int weekHelpTime;
}

public sealed class GuildRankInfo
{
    public GuildNumInfo rankNumInfo = new();
}

public enum RankType
{
    RankA = 250,
    RankB = 175,
    RankC = 130,
    RankD = 75,
}
