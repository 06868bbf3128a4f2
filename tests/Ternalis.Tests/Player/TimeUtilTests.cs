/*
 * Checks how TimeUtil writes durations, counts down to the end of the week and keeps its clock.
 * The clock runs on its own and takes over a server time only after one was requested.
 */
using Brevonet;
using Diorama;

namespace Ternalis.Tests.Player;

public sealed class TimeUtilTests
{
    /// <summary>
    /// Hours appear from 3600 seconds on and may exceed 24. The second format changes to whole days
    /// and drops the rest: 360000 seconds are 100 hours, written as "4d".
    /// </summary>
    [Theory]
    [InlineData(59, "00:59", "00:59")]
    [InlineData(3599, "59:59", "59:59")]
    [InlineData(3600, "01:00:00", "01:00:00")]
    [InlineData(90000, "25:00:00", "1d")]
    [InlineData(360000, "100:00:00", "4d")]
    public void Times_are_written_as_short_as_they_can_be(int seconds, string text, string withDays)
    {
        using var game = Game.AtHome();
        Assert.Equal(text, TimeUtil.GetNormolTimeFormat(seconds));
        Assert.Equal(withDays, TimeUtil.GetNormolTimeFormatEx(seconds));
    }

    [Theory]
    [InlineData(4, 0, 0, "0d 0h 0m")]     // Monday
    [InlineData(9, 12, 0, "1d 12h 0m")]   // Saturday
    [InlineData(10, 12, 30, "0d 11h 30m")] // Sunday
    public void The_week_ends_on_Monday(int day, int hour, int minute, string left)
    {
        DateTimeOffset now = new DateTime(2027, 1, day, hour, minute, 0);
        using var game = new Game(now);
        // The countdown fills the placeholders of a translated text, so the test supplies that
        // text itself and doesn't depend on the language files.
        GameFrameEntry.GetModule<LangModule>().SetLangData(new() { ["ZZdXXhYYmin"] = new LangData { id = "ZZdXXhYYmin", en = "ZZd XXh YYm" } });
        TimeUtil.severTime = now.ToUnixTimeSeconds();

        Assert.Equal(left, TimeUtil.TheWeeklyCountDown());
    }

    [Fact]
    public void The_clock_keeps_time_and_follows_the_server_once_asked()
    {
        using var game = new Game();
        MsgDispatcher.SendMessage(GlobalEventType.ReceiveServerTime, 1_000_000_999L);
        // Nobody has asked for a time yet, so the message is ignored and the clock stays with the
        // device.
        Assert.Equal(TimeUtil.DeviceSeconds, TimeUtil.severTime, tolerance: 2);

        TimeUtil.RequestServerTime(_ => { });
        MsgDispatcher.SendMessage(GlobalEventType.ReceiveServerTime, 2_000_000_000_999L);
        App.Advance(600, 0.5);

        // The message is in milliseconds: 2,000,000,000,999 becomes 2,000,000,000 seconds, and the
        // 600 seconds played are added.
        Assert.Equal(2_000_000_600, TimeUtil.severTime, tolerance: 1);
    }
}
