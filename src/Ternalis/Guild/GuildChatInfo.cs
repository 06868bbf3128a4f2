namespace Ternalis;

/// <summary>A request for lives.</summary>
public sealed class GuildChatInfo
{
    /// <summary>Unix seconds.</summary>
    public long time;

    public bool isMine;

    /// <summary>Who asks.</summary>
    public string uid = "";

    public string funId = "";
    public ChatType chatType;
    public GuildExtNumInfo guildNumInfo = new();

    /// <summary>Enough members have helped.</summary>
    public bool finished;

    public int count;
    public string content = "";

    /// <summary>The uids of those who have helped.</summary>
    public List<string> items = [];
}

public enum ChatType
{
    askHp,
    message,
    readPacket,
}

/// <summary>What the server answers to a help.</summary>
public sealed class GuildHelpInfo
{
    public string memberUid = "";
    public int count;
    public string funId = "";
}

/// <summary>A life that a member has sent.</summary>
public sealed class GuildRewardInfo
{
    public string uid = "";

    /// <summary>The player has taken it.</summary>
    public bool hadReceived;

    /// <summary>Who sent it.</summary>
    public GuildNumInfo helpNumInfo = new();
}
