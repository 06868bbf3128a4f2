/*
 * Checks when the timed events open and close, and what boxes and streaks of wins pay. Each test
 * starts a game at a chosen moment, sets the player's level and lets time pass or ends levels
 * through Game.Control. The results are then read from Activities and the player. The dates
 * matter: January 2027 begins on a Friday, so the 4th is a Monday.
 */
using Diorama;

namespace Ternalis.Tests.Boxes;

public sealed class ActivityTests
{
    [Theory]
    [InlineData(4, true, false)]   // Monday: coins until Thursday
    [InlineData(7, true, false)]   // Thursday
    [InlineData(8, false, true)]   // Friday: finds until Sunday
    [InlineData(9, false, true)]   // also for those who first come on Saturday
    [InlineData(10, false, true)]  // or on Sunday
    public void Collections_begin_on_their_days(int day, bool coins, bool finds)
    {
        using var game = new Game(Noon(day));
        Game.Player.CurLevel = 20;

        Assert.Equal((coins, finds), (Activities.IsOpenCoinCollect(), Activities.IsOpenModelCollect()));
    }

    /// <summary>
    /// From Wednesday noon to the midnight after Thursday it is 12 + 24 = 36 hours; from Sunday
    /// noon to midnight it is 12. The hours are not split into days, so 36 is shown as 36:00:00.
    /// </summary>
    [Theory]
    [InlineData(6, true, 36)]   // Wednesday: coins
    [InlineData(10, false, 12)] // Sunday: finds
    public void A_collection_counts_the_hours_until_midnight_after_its_last_day(int day, bool isOfCoins, int hours)
    {
        using var game = new Game(Noon(day));
        Game.Player.CurLevel = 20;
        Assert.Equal((true, $"{hours}:00:00"), See());

        App.Advance(hours * 3600, 60);

        Assert.Equal((false, "00:00:00"), See());

        (bool IsOpen, string Left) See() => isOfCoins
            ? (Activities.IsOpenCoinCollect(), Activities.GetCoinCollectLeftTime())
            : (Activities.IsOpenModelCollect(), Activities.GetModelCollectLeftTime());
    }

    [Fact]
    public void Boxes_pay_only_when_they_are_full_and_only_once()
    {
        using var game = Game.AtHome();
        Assert.False(Activities.GetLevelBoxReward());

        // Lv is the number of wins the box needs. It is read once, before the wins change
        // anything.
        for (var wins = Activities.LevelBox.Lv; wins > 0; wins--)
            Activities.UpdateActivityDataOfLevelUp(stars: 1);
        // Worked out before the claim, because afterwards LevelBox may already describe the second
        // box.
        var coins = Game.Player.Coins + Activities.LevelBox.Gift.First(gift => gift.datas[0] == (int)PropType.Coin).datas[1];

        Assert.True(Activities.GetLevelBoxReward());
        Assert.False(Activities.GetLevelBoxReward());
        Assert.Equal((coins, 2, 0), (Game.Player.Coins, Activities.LevelBoxID, Activities.LevelCount));
    }

    [Fact]
    public void An_event_opens_on_its_day_even_if_no_level_is_played_then()
    {
        // A Friday, one hour before midnight. The 7200 seconds after the restart lead into
        // Saturday, and no level is played in between.
        var friday = new DateTime(2027, 3, 5, 23, 0, 0);
        using var game = new Game(friday);
        Game.Player.CurLevel = 10;
        App.Step();

        game.Restart();
        App.Advance(7200, 10);

        Assert.True(Activities.IsOpenModelCollect());
    }

    [Fact]
    public void At_midnight_the_next_hunt_begins_and_the_last_one_keeps_its_count_even_if_the_server_s_clock_is_behind()
    {
        // 70 seconds later it is past midnight and Friday, when the coins give way to the finds.
        using var game = Game.AtHome(20, start: new DateTime(2026, 1, 8, 23, 59, 0)); // Thursday
        // The two coins are collected in the level and counted for the event by the level-up
        // below. This count must outlast the change of events.
        Game.Control.CoinCollectCount = 2;
        Activities.UpdateActivityDataOfLevelUp(stars: 1);
        TimeUtil.severTime -= 5;

        App.Advance(70);

        Assert.Equal((true, 2), (Activities.IsModelCollectRunning, Activities.CoinCollectCount));
    }

    [Fact]
    public void A_hunt_has_begun_when_the_player_comes_home_at_its_level()
    {
        using var game = Game.InLevel(2, start: Noon(4));
        Assert.False(Activities.IsCoinCollectRunning);

        // The level is raised without a win, so only the way home can start the event.
        Game.Player.CurLevel = 20;
        Game.Control.GoBackHomeUI(false);

        Assert.True(Activities.IsCoinCollectRunning);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Leaving_a_level_or_running_out_of_time_ends_the_streak_of_cubes_but_not_that_of_the_event(bool leaves)
    {
        using var game = Game.InLevel(20);
        // One win brings both streaks to 1, so that the end shows which of them was reset.
        Game.Control.OnGameSuccess();
        Game.Control.RestartGame();
        Assert.Equal(1, Game.Player.MagicBoxLevel);

        if (leaves)
        {
            Game.Control.Quit();
        }
        else
        {
            Game.Control.OnGameTimeout();
            Game.Control.OnGameFail();
        }

        Assert.Equal((0, 0, 1), (Game.Player.MagicBoxLevel, Game.Player.EvaluateContinueLevelCount, Activities.CurrentContinuousCount));
    }

    [Fact]
    public void Every_third_win_in_a_row_pays_once()
    {
        using var game = Game.InLevel(20);

        // Seven wins pay at the 3rd and the 6th. After the failure five more pay only at the 3rd;
        // had the count gone on, wins 9 and 12 would have paid twice.
        Assert.Equal(2, WinAndCountRewards(7));
        Game.Control.SlotReadyToFail();
        Assert.Equal(0, Activities.CurrentContinuousCount);
        Assert.Equal(1, WinAndCountRewards(5));

        static int WinAndCountRewards(int wins)
        {
            var rewards = 0;
            for (var win = 0; win < wins; win++)
            {
                Game.Control.OnGameSuccess();
                rewards += Activities.hasContinuousRewardBox ? 1 : 0;
                // Cleared by hand after counting, or the next win would count the same box again.
                Activities.hasContinuousRewardBox = false;
                Activities.CheckContinuousState();
                Game.Control.RestartGame();
            }
            return rewards;
        }
    }

    [Theory]
    [InlineData(10, 29, false)]
    [InlineData(10, 30, true)]
    [InlineData(22, 0, true)]
    [InlineData(22, 1, false)]
    public void The_streak_counts_between_its_hours(int hour, int minute, bool isOpen)
    {
        // The date below is a Sunday, one of the open days, so only the time decides. Both limits
        // belong to the open time: 10:30 and 22:00 count, 10:29 and 22:01 don't.
        var times = new ActivityTimeConfig { OpenWeekTime = [1, 0], StartTime = [10, 30], EndTime = [22, 0] };

        Assert.Equal(isOpen, times.IsOpenAt(new DateTime(2027, 1, 10, hour, minute, 0)));
    }

    private static DateTime Noon(int day) => new(2027, 1, day, 12, 0, 0);
}
