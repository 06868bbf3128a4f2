using Brevonet;

namespace Ternalis;

// Ids in ChannelProcedureConfig for each A/B group on a release platform.
public sealed class ChannelConfig : BaseConfig
{
    public int id; // of the platform
    public int noAB;
    public int channelA;
    public int channelB;
    public int channelC;

    public override object UniqueID => id;
}
