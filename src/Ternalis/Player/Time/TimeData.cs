namespace Ternalis;

public sealed class TimeData
{
    public string endRemoveADTime = ""; // on the game clock; empty: never
    public bool isInfiniteRemoveAD;

    public List<string> PaidOrders = [];

    public DateTime givenAt = TimeUtil.DeviceNow; // when free use was last given; on the device's clock, like the following times
    public DateTime magnetTime = TimeUtil.DeviceNow;
    public DateTime clockTime = TimeUtil.DeviceNow;
    public DateTime noticeTime = TimeUtil.DeviceNow;
    public DateTime backTime = TimeUtil.DeviceNow;
    public DateTime fanTime = TimeUtil.DeviceNow;
    public DateTime thunderTime = TimeUtil.DeviceNow;
}
