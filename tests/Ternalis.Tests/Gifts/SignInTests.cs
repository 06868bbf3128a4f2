/*
 * Checks the daily gift: which one is due, when its window opens and that it pays once. Most tests
 * bring a game home at level 12, then set CurLevel and SignDay_Lock, the day number of the last
 * gift, so that a gift becomes due under a running home screen. RefreshSignDay_Lock compares that
 * day with today, moves ContinuousSignDay on and opens SignUI. The coins belong to the player as
 * soon as the window opens, while the count on the home screen follows later.
 */
using Diorama;
using Ternalis.Tests.Windows;
using Ternalis.UI.MainMenu;
using Ternalis.UI.MineGameMain;

namespace Ternalis.Tests.Gifts;

public sealed class SignInTests
{
    private static int Today => TimeUtil.TheTrueDay();

    /// <summary>
    /// A gift taken yesterday extends the row, so 3 becomes 4. The gifts repeat after seven days:
    /// day 8 brings gift 1 again and day 14 brings gift 7. After a gap of three days the row
    /// restarts at 1. If the last gift was today, or lies in the future because the clock was set
    /// back, the row stays and no window opens.
    /// </summary>
    [Theory]
    [InlineData(1, 3, 4, 4)]
    [InlineData(1, 7, 8, 1)]
    [InlineData(1, 13, 14, 7)]
    [InlineData(3, 5, 1, 1)]
    [InlineData(0, 5, 5, 0)]
    [InlineData(-1, 5, 5, 0)]
    public void Gifts_follow_the_days_in_a_row(int daysAgo, int before, int after, int gift)
    {
        using var game = Game.AtHome(12);
        Game.Player.CurLevel = Consts.SignLevel;
        (Game.Player.SignDay_Lock, Game.Player.ContinuousSignDay) = (Today - daysAgo, before);

        // No time passes between this call and the checks, so the window has to open within the
        // call.
        Game.Control.RefreshSignDay_Lock();

        Assert.Equal(after, Game.Player.ContinuousSignDay);
        Assert.Equal(gift > 0, Game.Window<SignUI>() is not null);
        if (gift > 0)
            Assert.Equal(gift, Game.Control.GetSignData(after)!.id);
    }

    [Fact]
    public void The_gift_comes_by_itself_after_a_level_and_is_paid_once_even_if_the_window_is_closed_at_once()
    {
        using var game = Game.AtHome(12);
        var coins = Game.Player.Coins;
        (Game.Player.CurLevel, Game.Player.SignDay_Lock) = (16, 0);
        Models.Get<PopGiftModel>().CallEvent(PopMomentType.BackHome_Active); // an offer waits, too
        Screen.WaitFor<SignUI>().CloseSelf();
        App.Advance(6);

        // The window was closed at once, yet the 30 coins of the first day are there, and after
        // six seconds they are still paid only once.
        Assert.Equal((coins + 30, 1), (Game.Player.Coins, Game.Player.ContinuousSignDay));
        Assert.Equal($"{Game.Player.Coins:N0}", Screen.Text<MainMenuUI>("TxtCoin"));
        Assert.Null(Game.Window<SignUI>());

        // The next gift also opens if the game is still running at midnight.
        Clock.SetWall(Clock.Wall.AddDays(1));
        Screen.WaitFor<SignUI>().CloseSelf();
        // Another player may log in there, who hasn't had his yet.
        Game.Player.SignDay_Lock--;
        Screen.WaitFor<SignUI>();
    }

    // For example without lives, or to look at the album.
    [Fact]
    public void Opening_the_game_is_enough_for_the_daily_gift()
    {
        using var game = Game.AtHome(12);
        Game.Player.CurLevel = Consts.SignLevel;
        for (var day = 1; day <= 3; day++)
        {
            App.Advance(0.1);
            game.Restart(TimeSpan.FromDays(1));
            Screen.Tap<SignUI>("CloseDayBtn");
            // HasPlayedGame stays false through all three days, which shows that no level is
            // needed for the row to grow from 1 to 3.
            Assert.Equal((false, day), (Game.Player.HasPlayedGame, Game.Player.ContinuousSignDay));
        }
    }

    [Fact]
    public void A_player_who_starts_a_level_at_once_gets_the_gift_first()
    {
        using var game = Game.AtHome(12);
        (Game.Player.CurLevel, Game.Player.SignDay_Lock) = (Consts.SignLevel, Today - 1);
        // The first tap on the start button must lead to the gift, and only the second one, after
        // the gift is closed, to the level.
        Screen.Tap<MainMenuUI>("BtnStart");
        Screen.Tap<SignUI>("CloseDayBtn");
        Screen.Tap<MainMenuUI>("BtnStart");
        Screen.WaitFor<GameReadyUI>();
    }

    [Fact]
    public void Home_opens_the_gifts_that_wait_as_soon_as_it_is_asked()
    {
        using var game = Game.AtHome(12);
        (Game.Player.CurLevel, Game.Player.SignDay_Lock, Game.Player.HasReturnGift) = (Consts.SignLevel, 0, true);
        var home = Game.Window<MainMenuUI>()!;

        // Both refreshes are called directly, without advancing the clock, so each must open its
        // window at once. HasReturnGift is false afterwards because opening the chest uses it up.
        home.RefreshReturnTime([]);
        home.RefreshSignTime([]);

        Assert.Equal((true, true, false), (Game.Window<ReturnGiftUI>() is not null, Game.Window<SignUI>() is not null, Game.Player.HasReturnGift));
    }

    [Fact]
    public void Home_counts_the_coins_of_the_gift_when_they_arrive_there()
    {
        using var game = Game.AtHome(12);
        var coins = Game.Player.Coins;
        (Game.Player.CurLevel, Game.Player.SignDay_Lock) = (Consts.SignLevel, 0);
        Screen.WaitFor<SignUI>();
        App.Advance(4);
        // The player already owns the 30 coins while home still shows the old count. Both are
        // compared together, so paying late fails as well as counting early.
        Assert.Equal((coins + 30, $"{coins:N0}"), (Game.Player.Coins, Screen.Text<MainMenuUI>("TxtCoin")));

        Screen.Tap<SignUI>("CloseDayBtn");
        App.Advance(3);
        Assert.Equal($"{coins + 30:N0}", Screen.Text<MainMenuUI>("TxtCoin"));
    }

    [Fact]
    public void A_game_that_is_killed_as_the_gift_opens_has_paid_it_and_doesn_t_pay_again()
    {
        using var game = Game.AtHome(12);
        var coins = Game.Player.Coins;
        (Game.Player.CurLevel, Game.Player.SignDay_Lock) = (Consts.SignLevel, 0);
        Screen.WaitFor<SignUI>();

        // The restart comes while the window is still open, so nothing that closing it would do
        // has happened. The saved day and coins alone must keep the second refresh from paying
        // again.
        game.Restart();
        Game.Control.RefreshSignDay_Lock();

        Assert.Equal((coins + 30, 1), (Game.Player.Coins, Game.Player.ContinuousSignDay));
        Assert.Null(Game.Window<SignUI>());
    }
}
