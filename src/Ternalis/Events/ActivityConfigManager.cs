using Brevonet;

namespace Ternalis;

public sealed class ActivityConfigManager : BaseInstance<ActivityConfigManager>
{
    public ActivityConfig? Festival => GetActivityConfigByID((int)ActivityCategory.Spring);

    public ActivityConfig? GetActivityConfigByID(int id)
    {
        var row = ConfigMgr.Instance.dicActivity.GetValueOrDefault(id);
        if (row is { EveryMonth: 1 })
            MoveTo(row, TimeUtil.GameNow);
        return row;
    }

    // The table's times are 32-bit, so monthly festivals end in January 2038.
    private static void MoveTo(ActivityConfig row, DateTime month)
    {
        var first = DateTimeOffset.FromUnixTimeSeconds(row.StartTimeStamp);
        if (month.Year >= 2038 || first.Year == month.Year && first.Month == month.Month)
            return;
        var length = row.EndTimeStamp - row.StartTimeStamp;
        row.StartTimeStamp = (int)new DateTimeOffset(month.Year, month.Month, first.Day, first.Hour, first.Minute, first.Second, TimeSpan.Zero).ToUnixTimeSeconds();
        row.EndTimeStamp = row.StartTimeStamp + length;
    }
}
