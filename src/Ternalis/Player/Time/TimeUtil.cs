/*
 * Keeps a count of Unix seconds that starts from the device's clock and derives weekdays,
 * countdowns and time texts from it. Update advances the count from the running time and, about
 * once a second, compares the device's clock with the real time passed to notice a jump. A
 * server's answer arrives as a message in TakeServerTime, which checks it, sets the count, calls
 * the waiting callback and then announces the new time. The nested GameClock holds this state, so
 * the count only moves while Update is being called. Countdowns to midnight use the device's clock
 * instead of this count.
 */
using System.Globalization;
using Brevonet;
using Brevonet.Console;
using Diorama;
using Diorama.Motion;

namespace Ternalis;

/// <summary>The game clock for activities, purchases and rank weeks. It follows the device's clock until a server has sent its time.</summary>
public static class TimeUtil
{
    public const int SecondsPerDay = 86400;

    // The years 2020 to 2100 in Unix seconds. Server times outside this range are ignored, for example those in microseconds.
    private const long FirstTime = 1577836800;
    /// <summary>
    /// Excluded from the valid range: it is the first second after the year 2100.
    /// </summary>
    private const long EndOfTime = 4133980800;

    private static readonly PerGame<GameClock> Now = new(() => new GameClock());

    /// <summary>
    /// Setting it moves the count but doesn't mark it as the server's time, so a later jump of the
    /// device's clock can still replace it.
    /// </summary>
    public static long severTime { get => Now.Value.Seconds; set => Now.Value.Seconds = value; } // Unix seconds

    /// <summary>For lives and daily limits. In UTC, so that travelling and summer time have no effect; <see cref="GameDay"/> counts days.</summary>
    public static DateTime DeviceNow => Clock.Wall.UtcDateTime;

    /// <summary>
    /// In UTC, unlike ToDateTime, which returns local time. Comparing DateTime values ignores that
    /// difference, so don't mix the two.
    /// </summary>
    public static DateTime GameNow => DateTime.UnixEpoch.AddSeconds(severTime);
    public static long DeviceSeconds => Clock.Wall.ToUnixTimeSeconds();

    public static bool HasSettled => Now.Value.HasSettled;

    public static void RequestServerTime(Action<long> callback) // the callback receives milliseconds
    {
        NLogger.Log("RequestServerTime++++++++++++");
        // Arrived is still null only before the first request, so the listener is added once. This
        // check must come before Ask, which sets Arrived.
        if (Now.Value.Arrived is null)
            FrameMessages.ServerTime.Listen(TakeServerTime);
        Now.Value.Ask(callback);
        HttpManager.Instance.RequestServerTime();
    }

    public static void Update(double time) => Now.Value.Update(time); // seconds since the start

    public static DateTime ToDateTime(long unixSeconds) => DateTimeOffset.FromUnixTimeSeconds(unixSeconds).LocalDateTime;

    public static DateTime TimeStampToDataTime(long unixSeconds) => ToDateTime(unixSeconds);

    public static DateTime GetNowDateTime() => ToDateTime(severTime);

    public static DateTime CurrentDateTime() => GetNowDateTime();

    public static int TheTrueDay() => GameDay.Shared;

    /// <summary>
    /// The weekday is that of the player's time zone, and 0 as the argument means now.
    /// </summary>
    public static int CaculateWeekDay(long unixSeconds) => (int)ToDateTime(unixSeconds == 0 ? severTime : unixSeconds).DayOfWeek; // 0 is Sunday

    /// <summary>
    /// Week 1 starts on 1 January, whatever its weekday, and each Monday starts the next one. If a
    /// year begins on a Sunday, its second day is already in week 2.
    /// </summary>
    public static int GetWeekOfYear(long unixSeconds) => CultureInfo.InvariantCulture.Calendar.GetWeekOfYear(
        ToDateTime(unixSeconds == 0 ? severTime : unixSeconds), CalendarWeekRule.FirstDay, DayOfWeek.Monday);

    public static int TicksDayDiff(long a, long b) // both in seconds
    {
        if (CLog.IsShowLog)
            NLogger.Log($"{a} value");
        // Counts full spans of 24 hours, not calendar days: 23 hours across midnight give 0. The
        // result is negative if a is more than a day earlier.
        return (int)((a - b) / SecondsPerDay);
    }

    /// <summary>
    /// Both ends belong to the span, so at the last second the text is "00:00".
    /// </summary>
    public static (bool IsInside, string Left) CheckCurrentTimeInTimeArea(long start, long end) =>
        start <= severTime && severTime <= end ? (true, GetNormolTimeFormatEx(end - severTime)) : (false, "");

    /// <summary>True if a and b differ by more than <paramref name="limit"/>.</summary>
    public static bool CheckTwo_Time_InThe_Area(int a, int b, int limit) => Math.Abs((long)a - b) > limit;

    public static string GetNormolTimeFormat(long seconds) // "05:09", or "01:05:09" from an hour on
    {
        // For 3909 seconds, the remainder of the hour is 309, which gives "05:09". The hours in
        // front aren't wrapped at 24.
        var minutes = $"{seconds % 3600 / 60:00}:{seconds % 60:00}";
        return seconds < 3600 ? minutes : $"{seconds / 3600:00}:{minutes}";
    }

    /// <summary>
    /// From one day on, only full days are shown: 100000 seconds count as 1.
    /// </summary>
    public static string GetNormolTimeFormatEx(long seconds) => seconds < SecondsPerDay ? GetNormolTimeFormat(seconds) : Length("Time.Days", seconds / SecondsPerDay);

    public static string Length(string key, long count) => Texts.Get(key).Replace("XX", $"{count}", StringComparison.Ordinal);

    public static string GetTimeLeft(long end) // "1:5:09", without full days
    {
        var left = TimeSpan.FromSeconds(end - severTime);
        return $"{left.Hours}:{left.Minutes}:{left.Seconds:00}";
    }

    public static string ToDayCountDown() => GetNormolTimeFormat(SecondsToMidnight(1));

    public static string ToDayCountDown(int flag, int days)
    {
        var left = SecondsToMidnight(days);
        // Unlike the overload above, it shows the hours even when they are 0. Any flag other than
        // 0 gives an empty text.
        return flag == 0 ? $"{left / 3600:00}:{left % 3600 / 60:00}:{left % 60:00}" : "";
    }

    public static string TheWeeklyCountDown()
    {
        // Shifts the week to start on Monday: Monday (1) becomes 0, Wednesday (3) becomes 2 and
        // Sunday (0) becomes 6. The midnight that ends the week is therefore 7, 5 or 1 days ahead.
        var daysSinceMonday = (CaculateWeekDay(0) + 6) % 7;
        var left = GameDay.MidnightAfter(GameNow, 7 - daysSinceMonday) - GameNow;
        return Texts.Get("ZZdXXhYYmin")
            .Replace("XX", $"{left.Hours}").Replace("YY", $"{left.Minutes}").Replace("ZZ", $"{left.Days % 7}");
    }

    public static string GetLastHpTime(int unused = 0) => Player.HpValue >= Player.MAX_HP() ? Texts.Get("Full") : Player.HPTIME;

    /// <summary>In game time. Ending the tween cancels the callback.</summary>
    public static Tween SequenceCallBack(float seconds, Action callback) => Tweens.Number(0, 1, seconds, static _ => { }).Then(callback);

    public static string TicksText(DateTime time) => time.Ticks.ToString(CultureInfo.InvariantCulture);

    /// <summary>
    /// Reads what TicksText wrote. Missing text, text that isn't a number, and ticks that are not
    /// positive or too large for a DateTime give null instead of an exception.
    /// </summary>
    public static DateTime? FromTicksText(string? text) =>
        long.TryParse(text, CultureInfo.InvariantCulture, out var ticks) && ticks > 0 && ticks <= DateTime.MaxValue.Ticks ? new DateTime(ticks, DateTimeKind.Utc) : null;

    private static long SecondsToMidnight(int days) => (long)(GameDay.MidnightAfter(DeviceNow, days) - DeviceNow).TotalSeconds;

    private static void TakeServerTime(object[] args)
    {
        NLogger.Log("ServeTimeHandle 143");
        // An empty message becomes an empty text, which fails to parse. The range is checked in
        // seconds, so a time sent in seconds instead of milliseconds is also refused, being 1000
        // times too small.
        if (!long.TryParse(args is [var time, ..] ? $"{time}" : "", CultureInfo.InvariantCulture, out var milliseconds)
            || milliseconds / 1000 < FirstTime || milliseconds / 1000 >= EndOfTime)
        {
            NLogger.Log("返回了一个错误格式的时间");
            return;
        }

        NLogger.Log($"返回了一个正确的格式的时间{milliseconds}");
        // The clock is set before the callback and the message, so that both find the new time.
        Now.Value.SetFromServer(milliseconds / 1000);
        Now.Value.Arrived?.Invoke(milliseconds);
        PlayerMessages.ClockSet.Send();
    }

    private sealed class GameClock
    {
        // Difference in seconds between device and game clock that is tolerated. A larger one means that the computer was asleep or its clock has
        // been changed.
        private const long Stray = 5;

        private const double Patience = 10; // seconds to wait for the server's time

        /// <summary>
        /// The running time up to which Seconds has been advanced; it lags behind by less than a
        /// second after an update.
        /// </summary>
        private double _lastAdvance = Clock.RealNow;
        private double _lastReal = Clock.RealNow;
        private long _lastDevice = DeviceSeconds;
        private bool _isFromServer;
        private double? _askedAt;

        public GameClock() => NLogger.Log("TimeUtil");

        public long Seconds { get; set; } = DeviceSeconds;

        /// <summary>
        /// Only the latest callback is kept. It isn't cleared after use, so it also runs for later
        /// answers, including those that Compare asked for.
        /// </summary>
        public Action<long>? Arrived { get; private set; }

        /// <summary>
        /// Before the first request, _askedAt is null and the comparison is false, so only a server
        /// time can settle the clock.
        /// </summary>
        public bool HasSettled => _isFromServer || Clock.RealNow - _askedAt > Patience;

        public void Ask(Action<long> callback)
        {
            Arrived = callback;
            // Keeps the time of the first request, so that repeated requests don't extend the
            // wait.
            _askedAt ??= Clock.RealNow;
        }

        public void SetFromServer(long seconds)
        {
            Seconds = seconds;
            _isFromServer = true;
        }

        public void Update(double time)
        {
            var passed = (long)(time - _lastAdvance);
            if (passed >= 1)
            {
                // Advances by whole seconds only and so keeps the fraction for later. From 10.0 to
                // 12.7, 2 seconds are added and 0.7 carries over.
                _lastAdvance += passed;
                Seconds += passed;
            }
            if (Clock.RealNow - _lastReal >= 1)
                Compare();
        }

        private void Compare()
        {
            // If the device's clock moved by 3600 seconds while 1 second really passed, the
            // difference is 3599 and counts as a jump.
            var strayed = Math.Abs(DeviceSeconds - _lastDevice - (Clock.RealNow - _lastReal)) > Stray;
            (_lastReal, _lastDevice) = (Clock.RealNow, DeviceSeconds);
            if (!strayed)
                return;
            // A server's time isn't overwritten with the device's; the count runs on until a new
            // answer corrects it.
            if (_isFromServer)
                HttpManager.Instance.RequestServerTime();
            else
                Seconds = DeviceSeconds;
        }
    }
}
