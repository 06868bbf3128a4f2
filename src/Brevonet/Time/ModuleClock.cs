using Diorama;

namespace Brevonet;

/// <summary>Milliseconds since 1970, always in UTC+8, so that countdowns don't jump when the time zone or daylight saving changes.</summary>
internal sealed class ModuleClock
{
    public static readonly DateTime Epoch = new(1970, 1, 1, 8, 0, 0);

    private const int ZoneHours = 8;

    private DateTime _start = Epoch;
    private double _serverOffset;

    public double Now => DeviceNow + _serverOffset;

    public double DeviceNow => (InZone(Clock.Wall.UtcDateTime) - _start).TotalMilliseconds;

    public static DateTime InZone(DateTime time) => time.Kind == DateTimeKind.Unspecified ? time : time.ToUniversalTime().AddHours(ZoneHours);

    public void SetStart(DateTime start) => _start = start;

    public void SetServerNow(double milliseconds) => _serverOffset = milliseconds - DeviceNow;

    public int MidnightIn(int days) => (int)(InZone(Clock.Wall.LocalDateTime.Date.AddDays(days)) - _start).TotalSeconds;
}
