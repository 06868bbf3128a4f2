using Brevonet;

namespace Ternalis;

public static class GuildGameEvent
{
    public const string UPDATE_GUILDHALL = nameof(UPDATE_GUILDHALL);
    public const string UPDATE_GUILDCHAT = nameof(UPDATE_GUILDCHAT);
    public const string UPDATE_HALLDATA = nameof(UPDATE_HALLDATA);
    public const string SEND_GUILDCHAT = nameof(SEND_GUILDCHAT);
    public const string SEND_GUILDHELP = nameof(SEND_GUILDHELP);
    public const string SEND_GUILDETAIL = nameof(SEND_GUILDETAIL);
}

public static class GuildMessages
{
    public static readonly Message MembershipChanged = new(GuildGameEvent.UPDATE_GUILDHALL); // the player has joined or left a guild
    public static readonly Message RequestsChanged = new(GuildGameEvent.UPDATE_GUILDCHAT);
    public static readonly Message NumbersChanged = new(GuildGameEvent.UPDATE_HALLDATA); // the lists of guilds or members need new numbers
    public static readonly Message<GuildInfo> Described = new(GuildGameEvent.SEND_GUILDETAIL); // a guild's details have arrived
    public static readonly Message<object[]> AddRequests = new(GuildGameEvent.SEND_GUILDCHAT);
    public static readonly Message<object[]> AddHelpers = new(GuildGameEvent.SEND_GUILDHELP);
}
