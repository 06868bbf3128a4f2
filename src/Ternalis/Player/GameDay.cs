namespace Ternalis;

/// <summary>Everything that depends on the day counts it in one of these ways.</summary>
public static class GameDay
{
    // Travelling west can repeat a date, so one day back is not a new day. A larger step back means that a wrong clock was corrected.
    private const int DaysOfTravel = 1;

    public static int Today => Of(TimeUtil.DeviceNow); // local, counted from year 1: for daily gifts, the wheel and levels won today

    public static int Shared => (int)(TimeUtil.severTime / TimeUtil.SecondsPerDay); // in UTC, the same for all players: for signing in

    public static int Of(DateTime moment) => DateOnly.FromDateTime(moment.ToLocalTime()).DayNumber;

    // Adding 24 hours a day would be wrong when summer time begins or ends.
    public static DateTime MidnightAfter(DateTime moment, int days) => moment.ToLocalTime().Date.AddDays(days).ToUniversalTime();

    public static bool IsNew(int day, int last) => day > last || day < last - DaysOfTravel;

    public static int WeekOf(int day) => day / 7; // from Monday, like those of the rank lists

    // For limits on videos and sharing: with calendar days, players could use them up twice around midnight.
    public static bool HasPassed(DateTime since, DateTime now) => now - since >= TimeSpan.FromDays(1) || Moments.IsAhead(since, now);
}
