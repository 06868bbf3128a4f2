namespace Ternalis;

public static class ProcessConst
{
    /// <param name="abChannel">An <see cref="ABChannelType"/>.</param>
    /// <param name="platform">A <see cref="Brevonet.EReleasePlatform"/>.</param>
    public static ChannelProcedureConfig? GetChannelProcedureConfig(int abChannel, int platform)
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
        return row is { } id ? ConfigMgr.Instance.dicChannelProcedure.GetValueOrDefault(id) : null;
    }
}
