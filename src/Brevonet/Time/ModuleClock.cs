using Diorama;

namespace Brevonet;

/// <summary>
/// The wall clock of the time module, in milliseconds. It counts in the time of UTC+8 whatever the device's zone,
/// so that countdowns don't jump with a time zone or daylight saving, and its numbers are those of a clock that starts in 1970, UTC.
/// </summary>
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

    /// <summary>Seconds from the start to the local midnight so many days ahead.</summary>
    public int MidnightIn(int days) => (int)(InZone(Clock.Wall.LocalDateTime.Date.AddDays(days)) - _start).TotalSeconds;
}
