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
        var months = 12 * (month.Year - first.Year) + month.Month - first.Month;
        if (month.Year >= 2038 || months == 0)
            return;
        var length = row.EndTimeStamp - row.StartTimeStamp;
        row.StartTimeStamp = (int)first.AddMonths(months).ToUnixTimeSeconds(); // the last day, if the month is too short
        row.EndTimeStamp = row.StartTimeStamp + length;
    }
}
