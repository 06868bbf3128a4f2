/*
 * Checks what remains of gifts, benefits, events and limits after the clock was wrong. Most tests
 * restart the game through Start, first with the clock far ahead and then with it set back, and
 * look at the player's state after each step. Times saved under the wrong clock then lie in the
 * future, which the game must neither honour for weeks nor take as a reason to block the player.
 * The last test covers wrong times sent by the server.
 */
using Brevonet;
using Diorama;
using Ternalis.Tests.Windows;
using Ternalis.UI.MainMenu;

namespace Ternalis.Tests.Player;

/// <summary>The computer's clock is a month ahead for an evening, and is corrected on the next day.</summary>
public sealed class WrongClockTests
{
    private static readonly TimeSpan Month = TimeSpan.FromDays(31);
    /// <summary>
    /// This is 30 days back. Together with Month it makes one day forward, so the corrected clock
    /// shows the day after the first start.
    /// </summary>
    private static readonly TimeSpan Back = TimeSpan.FromDays(1) - Month;

    private static readonly DateTimeOffset Friday = new(2027, 3, 12, 10, 0, 0, TimeSpan.Zero); // during a festival

    private static ExchangeModel Exchanges => Models.Get<ExchangeModel>();

    [Fact]
    public void The_daily_gift_comes_again()
    {
        using var game = Game.AtHome(12);
        (Game.Player.CurLevel, Game.Player.ContinuousSignDay) = (Consts.SignLevel, 3);
        Start(game, Month);
        // Home welcomes the player with one gift on each visit.
        Screen.WaitFor<ReturnGiftUI>().CloseSelf();
        App.Advance(5);
        // The return gift used up this visit, so the daily gift waits for another start at the
        // same time.
        Assert.Null(Game.Window<SignUI>());
        Start(game, TimeSpan.Zero);
        Screen.Tap<SignUI>("CloseDayBtn");

        Start(game, Back);

        // The last gift was taken on a date that is now 30 days ahead. The window must open all
        // the same, and the series of days begins again at 1.
        Screen.WaitFor<SignUI>();
        Assert.Equal(1, Game.Player.ContinuousSignDay);
    }

    [Fact]
    public void Benefits_for_minutes_end_when_the_clock_is_corrected()
    {
        using var game = Game.AtHome(12);
        Start(game, Month);
        Game.Player.AddInfiniteHp(1800);
        Models.Get<TimeModel>().AddPropTime((int)PropType.Fan, 30);
        Assert.Equal((true, true), Benefits());

        Start(game, Back);
        // Both ends now lie about a month ahead. Kept as they are, half an hour would turn into 30
        // days.
        Assert.Equal((false, false), Benefits());

        // New benefits start now, and don't restore the old ones.
        Models.Get<TimeModel>().AddPropTime((int)PropType.BACK, 30);
        Game.Player.AddInfiniteHp(1800);
        // The lives are new, while Fan must stay ended although another prop was given time.
        Assert.Equal((true, false), Benefits());
        App.Advance(1801, 30);
        Assert.Equal((false, false), Benefits());

        static (bool, bool) Benefits() => (Game.Player.IsInfinite_HP_Value, Models.Get<TimeModel>().IsPropInfinite(PropType.Fan));
    }

    [Fact]
    public void Hunts_opened_by_a_wrong_clock_close_when_it_is_corrected()
    {
        // The coin hunt runs from Monday to Thursday.
        var saturday = Friday.AddDays(1);
        using var game = Game.AtHome(40, start: saturday);
        // Saturday, March 13, plus 23 days is Monday, April 5, when the hunt opens. Going back by
        // the same 23 days leads to Saturday again, when it must be closed.
        Start(game, TimeSpan.FromDays(23));
        Assert.True(Activities.IsOpenCoinCollect());

        Start(game, TimeSpan.FromDays(-23));

        Assert.False(Activities.IsOpenCoinCollect());
    }

    [Fact]
    public void Limits_of_the_festival_stay_used_up()
    {
        using var game = new Game(Friday);
        Exchanges.StorageExchangeProduct(1);
        Start(game, Month);
        // A month later the exchange from March doesn't count against the limit.
        Assert.Equal(0, Exchanges.GetProductExchangeTimes(1));

        Start(game, Back);

        // Back in the festival, the old exchange counts again, so the visit to the wrong month
        // must not have deleted the record.
        Assert.Equal(1, Exchanges.GetProductExchangeTimes(1));
    }

    [Fact]
    public void The_festival_s_record_takes_the_server_s_copy()
    {
        using var game = new Game(Friday);
        Exchanges.StorageExchangeProduct(1);
        // The copy names the festival by its start time, which ties the 3 exchanges to the one
        // that is running. They replace the single exchange made here.
        var copy = Json.Instance.ToJson(new ExchangeModelData
        {
            festival = ActivityConfigManager.Instance.GetActivityConfigByID((int)ActivityCategory.Spring)!.StartTimeStamp,
            exchangedList = [new ExchangedBean { exchangeID = 1, times = 3 }],
        });

        DataManagerPool.Instance.ApplyServerData(nameof(ExchangeModel), copy);

        Assert.Equal(3, Exchanges.GetProductExchangeTimes(1));
    }

    [Theory]
    [InlineData("2027-03-12", true)]
    [InlineData("1999-01-01", false)]
    [InlineData("9999-01-01", false)]
    public void Impossible_server_times_are_ignored(string day, bool isBelieved)
    {
        using var game = new Game(Friday);
        var time = DateTimeOffset.Parse($"{day}T00:00:00Z", System.Globalization.CultureInfo.InvariantCulture);
        TimeUtil.RequestServerTime(static _ => { });
        // The time is sent as text here, so the receiver has to accept that as well as a number.
        // The request before it is needed, because an unasked time would be ignored in any case.
        MsgDispatcher.SendMessage(GlobalEventType.ReceiveServerTime, $"{time.ToUnixTimeMilliseconds()}");
        Assert.Equal(isBelieved, TimeUtil.severTime == time.ToUnixTimeSeconds());
    }

    private static void Start(Game game, TimeSpan later)
    {
        // Changes are saved in the next frame.
        App.Advance(0.1);
        game.Restart(later);
    }
}
