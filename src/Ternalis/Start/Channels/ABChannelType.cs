namespace Ternalis;

// The A/B group of this installation.
public enum ABChannelType
{
    NOAB = -1,
    channelA,
    channelB,
    channelC,
}
