using Brevonet;

namespace Ternalis;

/// <summary>Which day is meant. Whatever counts by days takes one of these and no other.</summary>
public static class GameDay
{
    /// <summary>Travelling west can repeat a date, so one day back is not a new day. A clock that is further back has been put right.</summary>
    private const int DaysOfTravel = 1;

    /// <summary>
    /// The player's own, from midnight to midnight by this device's clock: daily gifts, the wheel, levels won today.
    /// It is the number of days since year 1.
    /// </summary>
    public static int Today => Of(TimeUtil.DeviceNow);

    /// <summary>The same for all players, by the server's clock and in UTC: signing in. It is the number of days since 1970.</summary>
    public static int Shared => (int)(TimeUtil.severTime / TimeUtil.SecondsPerDay);

    /// <summary>Days since the game was first started, for reports.</summary>
    public static int SinceInstall => GlobalData.InstallDay;

    /// <summary>The player's day in which a moment lies, as <see cref="Today"/> counts.</summary>
    public static int Of(DateTime moment) => DateOnly.FromDateTime(moment.ToLocalTime()).DayNumber;

    /// <summary>The moment at which the player's day begins that comes so many days after another moment's. The day of a change to summer time is shorter.</summary>
    public static DateTime MidnightAfter(DateTime moment, int days) => moment.ToLocalTime().Date.AddDays(days).ToUniversalTime();

    /// <summary>Another day has begun since the last one that counted. Each counts once, also for those who travel.</summary>
    public static bool IsNew(int day, int last) => day > last || day < last - DaysOfTravel;

    /// <summary>Weeks begin on Monday, like the race for a place in the rank list.</summary>
    /// <param name="day">As <see cref="Today"/> counts.</param>
    public static int WeekOf(int day) => day / 7;

    /// <summary>
    /// 24 hours have gone by: limits on videos and on sharing, which otherwise would open twice around midnight.
    /// </summary>
    public static bool HasPassed(DateTime since, DateTime now) => now - since >= TimeSpan.FromDays(1) || Moments.IsAhead(since, now);
}
