using Brevonet;

namespace Ternalis;

/// <summary>Which day is meant. Whatever counts by days takes one of these and no other.</summary>
public static class GameDay
{
    /// <summary>
    /// The player's own, from midnight to midnight by this device's clock: signing in, daily gifts, the wheel, levels won today.
    /// It is the number of days since year 1.
    /// </summary>
    public static int Today => DateOnly.FromDateTime(TimeUtil.DeviceNow).DayNumber;

    /// <summary>The same for all players, by the server's clock and in UTC: ranks, guilds, seasons. It is the number of days since 1970.</summary>
    public static int Shared => (int)(TimeUtil.severTime / TimeUtil.SecondsPerDay);

    /// <summary>Days since the game was first started, for reports.</summary>
    public static int SinceInstall => GlobalData.InstallDay;

    /// <summary>Weeks begin on Monday, like the race for a place in the rank list.</summary>
    /// <param name="day">As <see cref="Today"/> counts.</param>
    public static int WeekOf(int day) => day / 7;

    /// <summary>
    /// 24 hours have gone by: limits on videos and on sharing, which otherwise would open twice around midnight. A clock that was ahead, and has been put
    /// right, doesn't lock them.
    /// </summary>
    public static bool HasPassed(DateTime since, DateTime now) => (now - since).Duration() >= TimeSpan.FromDays(1);
}
