/*
 * Converts between dates, timestamps and display text. Numbers count from ModuleClock.Epoch, which
 * is 08:00 in UTC+8 and so the same moment as midnight UTC. ToDateTime therefore returns UTC+8
 * time, while the methods that return date strings show the device's local time.
 */
using System.Globalization;
using Diorama;
using Diorama.Motion;

namespace Brevonet;

public static class TimeHelper
{
    private const string NotificationFormat = "yyyy-MM-dd HH:mm";

    /// <summary>
    /// Overwritten by each ToDDHHMMSSByArray, so a caller that keeps the values must copy them.
    /// </summary>
    private static readonly int[] Parts = new int[4];

    /// <summary>
    /// A date of unspecified kind is taken as UTC+8 already: 2 January 1970, 08:00 gives 86400.
    /// Local and UTC dates are converted first. The int reaches only into January 2038.
    /// </summary>
    public static int ToTimestamp(DateTime date) => (int)(ModuleClock.InZone(date) - ModuleClock.Epoch).TotalSeconds;

    public static long ToTimestampLong(DateTime date) => (long)(ModuleClock.InZone(date) - ModuleClock.Epoch).TotalMilliseconds;

    public static DateTime ToDateTime(int seconds) => ModuleClock.Epoch.AddSeconds(seconds);

    public static DateTime ToDateTime(long milliseconds) => ModuleClock.Epoch.AddMilliseconds(milliseconds);

    /// <summary>
    /// The L makes the product a long; as an int it would overflow beyond 2,147,483 seconds.
    /// </summary>
    public static string ToDateTimeString(int seconds) => Local(seconds * 1000L).ToLongDateString();

    public static string ToDateTimeString(long milliseconds) => Local(milliseconds).ToLongDateString();

    public static string ToLongTimeString(int seconds) => Local(seconds * 1000L).ToString("F", CultureInfo.CurrentCulture);

    public static string ToLongTimeString(long milliseconds) => Local(milliseconds).ToString("F", CultureInfo.CurrentCulture);

    public static string ToHHMMSS(int seconds) => $"{seconds / 3600}:{seconds % 3600 / 60:00}:{seconds % 60:00}"; // 1:02:05; the hours can exceed 23

    /// <summary>Days, hours, minutes, seconds. All calls share the same array.</summary>
    public static int[] ToDDHHMMSSByArray(int seconds)
    {
        // 93784 gives 1, 2, 3, 4: each remainder drops the larger units before dividing.
        Parts[0] = seconds / 86400;
        Parts[1] = seconds % 86400 / 3600;
        Parts[2] = seconds % 3600 / 60;
        Parts[3] = seconds % 60;
        return Parts;
    }

    public static string MSecondToString(int milliseconds) => milliseconds < 60000 // 59.999, from a minute on 1:01.005
        ? $"{milliseconds / 1000}.{milliseconds % 1000:000}"
        : $"{milliseconds / 60000}:{milliseconds % 60000 / 1000:00}.{milliseconds % 1000:000}";

    /// <summary>
    /// Reads the first two entries as minutes and seconds. Null or a shorter array gives "".
    /// </summary>
    public static string ToMMSS(int[]? parts) => parts is [var minutes, var seconds, ..] ? $"{minutes:00}:{seconds:00}" : "";

    public static string ToSDKNotificationformat(DateTime date) => date.ToString(NotificationFormat, CultureInfo.InvariantCulture);

    /// <summary>
    /// Negative parts count as 0. The format has no seconds, so they matter only by carrying:
    /// 12:00:50 plus 15 seconds gives 12:01.
    /// </summary>
    public static string ToSDKNotificationData(float days, float hours, float minutes, float seconds) => ToSDKNotificationformat(
        Clock.Wall.AddDays(Math.Max(days, 0)).AddHours(Math.Max(hours, 0)).AddMinutes(Math.Max(minutes, 0)).AddSeconds(Math.Max(seconds, 0)).LocalDateTime);

    /// <summary>
    /// Counts from today's local midnight. An hour of 25 gives 01:00 on the following day.
    /// </summary>
    public static string ToSDKNotificationFixedData(int dayOffset, int hour, int minute, int second) => ToSDKNotificationformat(
        Clock.Wall.LocalDateTime.Date.AddDays(Math.Max(dayOffset, 0)).Add(new TimeSpan(hour, minute, second)));

    public static void Delay(float seconds, Action action) => Routine.Run(async stop =>
    {
        await Wait.Seconds(seconds, TimeKind.Game, stop);
        action();
    });

    // Timestamps use one time zone for all devices, but players see local time.
    private static DateTime Local(long milliseconds) => DateTimeOffset.FromUnixTimeMilliseconds(milliseconds).LocalDateTime;
}
