/*
 * These are the typed bodies of the guild server's answers. Handlers check for code 0 before they
 * use data, since a refusal need not carry any.
 */
using Brevonet;

namespace Ternalis;

public sealed class GuildResponseData : IResponseData<GuildResponseData.Data>
{
    public sealed class Data
    {
        public List<GuildInfo> list = [];
    }
}

public sealed class GuildCreatorResponse : IResponseData<GuildCreatorResponse.Data>
{
    public sealed class Data
    {
        public GuildInfo guild = new();
    }
}

public sealed class GuildOnlineResponse : IResponseData<GuildOnlineResponse.Data>
{
    public sealed class Data
    {
        public int number;
    }
}

public sealed class GuildHelpResponse : IResponseData<GuildHelpInfo>;
