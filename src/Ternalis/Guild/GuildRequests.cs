using Brevonet;

namespace Ternalis;

public sealed class SendUserGuildData : IRequesData
{
    public const int ById = 1;
    public const int ByMember = 2;

    public int mode;

    /// <summary>A guild's id or a member's uid.</summary>
    public string? arg;
}

public sealed class SendCreatGuildData : IRequesData
{
    public string? uid;
    public string? name;
    public bool appliable;

    /// <summary>A <see cref="GuildExtInfo"/> as JSON text.</summary>
    public string? ext;

    /// <summary>A <see cref="GuildExtNumInfo"/> as JSON text.</summary>
    public string? creatorExt;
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
    /// <summary>Uid of the member who asked for lives.</summary>
    public string? memberUid;

    public string? uid;
    public string? funId;
    public int funCount;
}
