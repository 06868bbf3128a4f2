/*
 * Pins down the text forms of durations and the conversion between dates and timestamps. Hours are
 * not split into days: 90061 seconds are 25 hours, 1 minute and 1 second.
 */
using System.Globalization;

namespace Brevonet.Tests.Time;

public sealed class TimeHelperTests
{
    [Theory]
    [InlineData(59, "0:00:59")]
    [InlineData(3725, "1:02:05")]
    [InlineData(90061, "25:01:01")]
    public void Seconds_as_text(int seconds, string text) => Assert.Equal(text, TimeHelper.ToHHMMSS(seconds));

    [Theory]
    [InlineData(5, "0.005")]
    [InlineData(59999, "59.999")]
    [InlineData(60000, "1:00.000")]
    [InlineData(61005, "1:01.005")]
    public void Milliseconds_as_text(int milliseconds, string text) => Assert.Equal(text, TimeHelper.MSecondToString(milliseconds));

    [Fact]
    public void Timestamps_count_from_one_moment()
    {
        // A date without a kind counts from 8:00 on the first day of 1970, and earlier ones turn
        // negative. UTC dates count from midnight UTC.
        Assert.Equal(30, TimeHelper.ToTimestamp(new DateTime(1970, 1, 1, 8, 0, 30)));
        Assert.Equal(-1, TimeHelper.ToTimestamp(new DateTime(1970, 1, 1, 7, 59, 59)));
        Assert.Equal(1782900000, TimeHelper.ToTimestamp(new DateTime(2026, 7, 1, 10, 0, 0, DateTimeKind.Utc)));
        // ToDateTime takes seconds and ToTimestampLong gives milliseconds, so 7 comes back as
        // 7000.
        Assert.Equal(7000, TimeHelper.ToTimestampLong(TimeHelper.ToDateTime(7)));
        Assert.Equal(new DateTime(2026, 7, 1, 10, 0, 0, DateTimeKind.Utc).ToLocalTime().ToString("F", CultureInfo.CurrentCulture), TimeHelper.ToLongTimeString(1782900000));
    }
}
