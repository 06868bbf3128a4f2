namespace Ternalis;

public sealed class TimeData
{
    /// <summary>On the game clock; empty: never.</summary>
    public string endRemoveADTime = "";
    public bool isInfiniteRemoveAD;

    /// <inheritdoc cref="Ternalis.PaidOrders"/>
    public List<string> PaidOrders = [];

    /// <summary>Last time that free use was given. Device clock, like the following end times.</summary>
    public DateTime givenAt = TimeUtil.DeviceNow;

    public DateTime magnetTime = TimeUtil.DeviceNow;
    public DateTime clockTime = TimeUtil.DeviceNow;
    public DateTime noticeTime = TimeUtil.DeviceNow;
    public DateTime backTime = TimeUtil.DeviceNow;
    public DateTime fanTime = TimeUtil.DeviceNow;
    public DateTime thunderTime = TimeUtil.DeviceNow;
}
