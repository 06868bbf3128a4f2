using Brevonet;

namespace Ternalis;

/// <summary>Assigns a <see cref="ChannelProcedureConfig"/> to each release platform.</summary>
public sealed class ChannelConfig : BaseConfig
{
    /// <summary>The platform's id.</summary>
    public int id;

    public int noAB;
    public int channelA;
    public int channelB;
    public int channelC;

    public override object UniqueID => id;
}
