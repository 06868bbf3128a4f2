namespace Ternalis;

/// <summary>The A/B group of this installation.</summary>
public enum ABChannelType
{
    NOAB = -1,
    channelA,
    channelB,
    channelC,
}
