namespace Ternalis;

/// <summary>A request for lives.</summary>
public sealed class GuildChatInfo
{
    /// <summary>Unix seconds.</summary>
    public long time;

    public bool isMine;

    /// <summary>Uid of the member who asks.</summary>
    public string uid = "";

    public string funId = "";
    public ChatType chatType;
    public GuildExtNumInfo guildNumInfo = new();

    /// <summary>True once enough members have helped.</summary>
    public bool finished;

    public int count;
    public string content = "";

    /// <summary>Uids of the members who have helped.</summary>
    public List<string> items = [];
}

public enum ChatType
{
    askHp,
    message,
    readPacket,
}

/// <summary>The server's answer to a help request.</summary>
public sealed class GuildHelpInfo
{
    public string memberUid = "";
    public int count;
    public string funId = "";
}

/// <summary>A life sent by a member.</summary>
public sealed class GuildRewardInfo
{
    public string uid = "";

    public bool hadReceived;

    /// <summary>The sender.</summary>
    public GuildNumInfo helpNumInfo = new();
}
