namespace Ternalis;

/// <summary>The group of players that an install belongs to.</summary>
public enum ABChannelType
{
    NOAB = -1,
    channelA,
    channelB,
    channelC,
}
