using Brevonet;

namespace Ternalis;

/// <summary>Finds festivals.</summary>
public sealed class ActivityConfigManager : BaseInstance<ActivityConfigManager>
{
    /// <summary>One that comes every month has the times of this month.</summary>
    public ActivityConfig? GetActivityConfigByID(int id)
    {
        var row = ConfigMgr.Instance.dicActivity.GetValueOrDefault(id);
        if (row is { EveryMonth: 1 })
            MoveTo(row, TimeUtil.GameNow);
        return row;
    }

    /// <summary>The row's times have 32 bits, which end in January 2038: the festival comes no more then.</summary>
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
