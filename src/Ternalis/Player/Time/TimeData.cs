namespace Ternalis;

/// <summary>Benefits that last for a time, as they are stored.</summary>
public sealed class TimeData
{
    /// <summary>On the game clock; empty: ads were never removed for a time.</summary>
    public string endRemoveADTime = "";
    public bool isInfiniteRemoveAD;

    /// <inheritdoc cref="Ternalis.PaidOrders"/>
    public List<string> PaidOrders = [];

    /// <summary>When free use was last given. On this device's clock, like the ends that follow.</summary>
    public DateTime givenAt = TimeUtil.DeviceNow;

    public DateTime magnetTime = TimeUtil.DeviceNow;
    public DateTime clockTime = TimeUtil.DeviceNow;
    public DateTime noticeTime = TimeUtil.DeviceNow;
    public DateTime backTime = TimeUtil.DeviceNow;
    public DateTime fanTime = TimeUtil.DeviceNow;
    public DateTime thunderTime = TimeUtil.DeviceNow;
}
