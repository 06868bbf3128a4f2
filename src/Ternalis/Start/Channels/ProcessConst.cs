/*
 * Finds the settings for a group in two steps: the platform's row names an id for each group, and
 * that id leads to the settings.
 */
namespace Ternalis;

public static class ProcessConst
{
    public static ChannelProcedureConfig? GetChannelProcedureConfig(int abChannel, int platform) // an ABChannelType and an EReleasePlatform
    {
        if (ConfigMgr.Instance.dicChannel.GetValueOrDefault(platform) is not { } channel)
            return null;

        int? row = (ABChannelType)abChannel switch
        {
            ABChannelType.NOAB => channel.noAB,
            ABChannelType.channelA => channel.channelA,
            ABChannelType.channelB => channel.channelB,
            ABChannelType.channelC => channel.channelC,
            _ => null,
        };
        // Null if the group or the settings row is unknown; callers need a fallback.
        return row is { } id ? ConfigMgr.Instance.dicChannelProcedure.GetValueOrDefault(id) : null;
    }
}
