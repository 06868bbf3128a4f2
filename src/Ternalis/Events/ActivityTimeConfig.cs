using Brevonet;

namespace Ternalis;

// Opening times of an activity. Row 2 is the win streak.
public sealed class ActivityTimeConfig : BaseConfig
{
    public int Id;
    public string Name = "";
    public int SystemId;
    public int TimeType;
    public int[] OpenWeekTime = []; // first and last weekday; both 0 and 7 mean Sunday
    public int[] StartTime = []; // hour and minute
    public int[] EndTime = [];
    public int[] ActivityReward = []; // ids in ActivityRewardConfig

    public override object UniqueID => Id;

    public bool IsOpenAt(DateTime now)
    {
        var (day, minute) = (DayFrom1((int)now.DayOfWeek), now.Hour * 60 + now.Minute);
        return DayFrom1(OpenWeekTime[0]) <= day && day <= DayFrom1(OpenWeekTime[1])
            && StartTime[0] * 60 + StartTime[1] <= minute && minute <= EndTime[0] * 60 + EndTime[1];
    }

    // Counts Sunday as the last day of the week.
    private static int DayFrom1(int day) => day == 0 ? 7 : day;
}
