namespace Ternalis;

/// <summary>All ways to count days. Use one of these for everything that depends on the day.</summary>
public static class GameDay
{
    // Travelling west can repeat a date, so one day back is not a new day. A larger step back means that a wrong clock was corrected.
    private const int DaysOfTravel = 1;

    /// <summary>The player's local day, counted from year 1: for daily gifts, the wheel and levels won today.</summary>
    public static int Today => Of(TimeUtil.DeviceNow);

    /// <summary>The same day for all players in UTC, counted from 1970: for signing in.</summary>
    public static int Shared => (int)(TimeUtil.severTime / TimeUtil.SecondsPerDay);

    /// <summary>The player's local day of a moment, counted like <see cref="Today"/>.</summary>
    public static int Of(DateTime moment) => DateOnly.FromDateTime(moment.ToLocalTime()).DayNumber;

    /// <summary>Local midnight a number of days after the given moment. Days with a change to or from summer time have a different length.</summary>
    public static DateTime MidnightAfter(DateTime moment, int days) => moment.ToLocalTime().Date.AddDays(days).ToUniversalTime();

    /// <summary>True if the day differs from the last one. A date repeated by travelling doesn't count again.</summary>
    public static bool IsNew(int day, int last) => day > last || day < last - DaysOfTravel;

    /// <summary>Weeks start on Monday, like those of the rank lists.</summary>
    /// <param name="day">Counted like <see cref="Today"/>.</param>
    public static int WeekOf(int day) => day / 7;

    /// <summary>True after 24 hours. Used for limits on videos and sharing, which could otherwise be used twice around midnight.</summary>
    public static bool HasPassed(DateTime since, DateTime now) => now - since >= TimeSpan.FromDays(1) || Moments.IsAhead(since, now);
}
