namespace Ternalis;

/// <summary>A member of a guild.</summary>
public sealed class GuildNumInfo
{
    public RankType rankType;

    /// <summary>It is the player.</summary>
    public bool isMine;

    public string uid = "";
    public int contribute;
    public int star;
    public int weekHelpTime;

    /// <summary><see cref="extData"/> as the server keeps it, or just a name.</summary>
    public string ext = "";

    /// <summary>His requests for lives, by their ids.</summary>
    public Dictionary<string, GuildChatInfo> helps = [];

    public GuildExtNumInfo extData = new();
    public GuildLocalData guildLocalData = new();
}

public sealed class GuildExtNumInfo
{
    public string name = "";
    public int level;

    /// <summary>Helps that he has given this week.</summary>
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
