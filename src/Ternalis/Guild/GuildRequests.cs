using Brevonet;

namespace Ternalis;

public sealed class SendUserGuildData : IRequesData
{
    public const int ById = 1;
    public const int ByMember = 2;

    public int mode;
    public string? arg; // a guild's id or a member's uid
}

public sealed class SendCreatGuildData : IRequesData
{
    public string? uid;
    public string? name;
    public bool appliable;
    public string? ext; // a GuildExtInfo as JSON text
    public string? creatorExt; // a GuildExtNumInfo as JSON text
}

public sealed class SendGuildDissloveData : IRequesData
{
    public string? uid;
}

public sealed class SendUpdateExtData : IRequesData
{
    public string? uid;
    public GuildExtNumInfo? ext;
}

public sealed class SendApplyGuildData : IRequesData
{
    public string? guildId;
    public string? uid;
    public GuildExtNumInfo? applyExt;
}

public sealed class SendHelpRegData : IRequesData
{
    public string? memberUid; // of the member who asked for lives
    public string? uid;
    public string? funId;
    public int funCount;
}
