/*
 * Checks that waiting times and daily counts survive a change of the time zone or of summer time.
 * GoTo switches the zone of the whole process through the TZ variable, and Dispose switches it
 * back after each test. A game must be created after GoTo, because its start is converted to local
 * time.
 */
using System.Globalization;
using Brevonet;

namespace Ternalis.Tests.Player;

public sealed class TimeZoneTests : IDisposable
{
    private const int Hint = (int)PropType.NOTICE;

    private static readonly string? Home = Environment.GetEnvironmentVariable("TZ");

    public void Dispose() => GoTo(Home);

    [Theory]
    [InlineData("2027-03-28T00:50Z", "Europe/Berlin", "Europe/Berlin")] // Summer time begins.
    [InlineData("2027-10-31T00:50Z", "Europe/Berlin", "Europe/Berlin")] // Summer time ends.
    [InlineData("2027-03-02T12:00Z", "America/New_York", "Asia/Tokyo")]
    [InlineData("2027-03-01T16:00Z", "Asia/Tokyo", "America/New_York")] // The date goes back by a day.
    public void A_change_of_the_time_zone_does_not_change_waiting_times(string start, string from, string to)
    {
        GoTo(from);
        using var game = Game.AtHome(start: DateTimeOffset.Parse(start, CultureInfo.InvariantCulture).ToLocalTime());
        Game.Player.HpValue = 1;
        Models.Get<TimeModel>().AddPropTime(Hint, 61);
        Models.Get<TurntableModel>().TodayLuckDrawNumber = 1;
        AutoSave.SaveAll();

        game.Restart(TimeSpan.FromMinutes(20), between: () => GoTo(to));

        // 20 of the 30 minutes for a life are over, so 600 seconds remain. 61 minutes of free
        // hints leave slightly less than 41, written as "40m". The draw stays counted even where
        // the local date goes from March 2 back to March 1.
        Assert.Equal((1, "40m", 1), (Game.Player.HpValue, Models.Get<TimeModel>().GetPropTime(Hint), Models.Get<TurntableModel>().TodayLuckDrawNumber));
        Assert.Equal(600, Game.Player.SecondsToNextHp, tolerance: 10);
    }

    [Fact]
    public void The_day_on_which_summer_time_begins_is_an_hour_shorter()
    {
        GoTo("Europe/Berlin");
        using var game = new Game(new DateTime(2027, 3, 28, 1, 0, 0));
        // The clocks skip from 2:00 to 3:00, so 22 real hours remain at 1:00 instead of 23. A
        // moment has already passed, hence 21:59.
        Assert.StartsWith("21:59:", TimeUtil.ToDayCountDown());
    }

    private static void GoTo(string? zone)
    {
        Environment.SetEnvironmentVariable("TZ", zone);
        // .NET caches the local zone, so without this call the new variable would have no effect.
        TimeZoneInfo.ClearCachedData();
    }
}
