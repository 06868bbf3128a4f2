/*
 * Plays whole games on a simulated clock to pin down two things a player finds at home: the chest
 * for coming back and the announcement of new toys. The chest hangs on Game.Player.HasReturnGift,
 * which a restart after enough days sets and which ReturnGiftUI turns into coins. The toys are
 * read through TakeNewToys, which moves the player's mark forward with each call, so the order of
 * calls matters.
 */
using Diorama;
using Diorama.Tools;
using Ternalis.Tests.Windows;
using Ternalis.UI.MainMenu;
using Ternalis.UI.MineGameMain;

namespace Ternalis.Tests.Gifts;

public sealed class ReturningTests
{
    [Theory]
    [InlineData(1, 1, false)]
    [InlineData(2, 4, true)]
    public void Days_of_absence_earn_a_chest_and_days_of_play_do_not(int rest, int absence, bool isDue)
    {
        using var game = new Game();
        // Three equal pauses come before the one that counts. With 2, 2, 2, 4 the chest is due;
        // with 1, 1, 1, 1 it isn't.
        foreach (var days in new[] { rest, rest, rest, absence })
        {
            game.Restart(TimeSpan.FromDays(days));
            App.Advance(2);
        }

        Assert.Equal(isDue, Game.Player.HasReturnGift);
        // The gift is kept until the player takes it.
        game.Restart();
        Assert.Equal(isDue, Game.Player.HasReturnGift);
    }

    [Fact]
    public void An_open_window_does_not_stand_for_its_player()
    {
        using var game = Game.AtHome(Consts.SignLevel);
        // Four midnights pass without a restart, as many days as earn the chest above. Losing and
        // regaining the focus is then what counts as coming back.
        for (var day = 0; day < 4; day++)
        {
            Clock.SetWall(Clock.Wall.AddDays(1));
            App.Advance(1);
        }
        Pilot.Focus(false);
        App.Advance(0.1);
        Pilot.Focus(true);
        App.Advance(0.1);

        // The daily gift that opened at the first midnight is still there.
        Screen.WaitFor<SignUI>().CloseSelf();
        Screen.WaitFor<ReturnGiftUI>();
    }

    [Fact]
    public void The_chest_pays_once_whatever_is_tapped()
    {
        using var game = Game.AtHome();
        var coins = Game.Player.Coins;
        Game.Player.HasReturnGift = true;
        Screen.WaitFor<ReturnGiftUI>();
        // Read while the window is open and untapped, so the chest must have paid already. Both
        // taps below may only close it.
        var paid = Game.Player.Coins;
        Screen.Tap<ReturnGiftUI>("collectPanelCloseBtn");
        App.Advance(2);
        Screen.Tap<ReturnGiftUI>("collectBtn");
        App.Advance(5);

        Assert.True(paid > coins);
        Assert.Equal(paid, Game.Player.Coins);
        Assert.Null(Game.Window<ReturnGiftUI>());
        Assert.Equal($"{paid:N0}", Screen.Text<MainMenuUI>("TxtCoin"));
    }

    [Fact]
    public void New_toys_are_announced_eight_at_a_time_each_once()
    {
        using var game = new Game();
        // Otherwise players who know all toys would see an empty window.
        Game.Player.CurLevel = ConfigMgr.Instance.dicLevelsA.Values.Where(level => level.unlockedItems.Length > 0).Max(level => level.id) + 1;
        Assert.False(Game.Player.HasNewToys);
        Game.Player.CurLevel = 12;
        Assert.True(Game.Player.HasNewToys);
        var first = Game.Player.TakeNewToys(8);
        var next = Game.Player.TakeNewToys(8);

        // Two calls of eight must yield the first 16 toys from level 12 on, in the order of the
        // levels, without a gap or a repeat.
        Assert.Equal(ConfigMgr.Instance.dicLevelsA.Values.Where(level => level.id >= 12).SelectMany(level => level.unlockedItems).Take(16), first.Concat(next));
        while (Game.Player.TakeNewToys(8).Count > 0)
        {
        }
        Assert.Equal(-1, Game.Player.GetNextModelLevel());
    }
}
