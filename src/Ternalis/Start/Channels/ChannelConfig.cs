using Brevonet;

namespace Ternalis;

/// <summary>Which <see cref="ChannelProcedureConfig"/> an install gets.</summary>
public sealed class ChannelConfig : BaseConfig
{
    /// <summary>A release platform.</summary>
    public int id;

    public int noAB;
    public int channelA;
    public int channelB;
    public int channelC;

    public override object UniqueID => id;
}
