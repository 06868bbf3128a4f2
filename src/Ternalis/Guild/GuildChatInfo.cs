namespace Ternalis;

/// <summary>A request for lives.</summary>
public sealed class GuildChatInfo
{
    public long time; // Unix seconds
    public bool isMine;
    public string uid = ""; // of the member who asks
    public string funId = "";
    public ChatType chatType;
    public GuildExtNumInfo guildNumInfo = new();
    public bool finished; // enough members have helped
    public int count;
    public string content = "";
    public List<string> items = []; // uids of the members who have helped
}

public enum ChatType
{
    askHp,
    message,
    readPacket,
}

public sealed class GuildHelpInfo // the server's answer to a help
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
    public GuildNumInfo helpNumInfo = new(); // the sender
}
