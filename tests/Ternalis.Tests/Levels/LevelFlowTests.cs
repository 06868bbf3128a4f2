/*
 * Drives Game.Control through starts, pauses, wins, failures and returns home, and checks lives,
 * level, stars and open windows. Tests start at home or inside a level and move time with
 * App.Advance, App.Step or Game.Until, since loading and windows need frames. Several call a
 * method twice or at an awkward moment, as quick taps and late callbacks do, and the flow must
 * still end in one clear state.
 */
using Diorama;
using Ternalis.Tests.Windows;
using Ternalis.UI.MainMenu;
using Ternalis.UI.MineGameMain;

namespace Ternalis.Tests.Levels;

public sealed class LevelFlowTests
{
    [Fact]
    public void A_level_costs_a_life_that_a_win_gives_back()
    {
        // Lives go from 5 to 4 at the first start, to 3 after the failure and the second start,
        // and back to 4 with the win, which also raises the level from 2 to 3.
        using var game = Game.AtHome(level: 2);
        Game.Player.HpValue = 5;

        Game.Control.StartGame();
        Assert.Equal(4, Game.Player.HpValue);
        Screen.WaitFor<GamePlayUI>();
        Game.Control.OnGameFail();
        Screen.Tap<FreeMagnetUI>("StartGame");
        Assert.Equal(3, Game.Player.HpValue);
        Game.Control.OnGameSuccess();

        Assert.Equal((4, 3), (Game.Player.HpValue, Game.Player.CurLevel));
    }

    [Fact]
    public void The_level_continues_when_every_pause_has_ended()
    {
        using var game = Game.InLevel(2);

        // Pauses are held by name. Closing one window must not set the level going behind another
        // that is still open.
        Game.Control.Pause("settings");
        Game.Control.Pause("shop");
        Game.Control.Resume("settings");
        Assert.Equal(GameState.Paused, Game.Control.GameState);

        Game.Control.Resume("shop");
        Assert.Equal(GameState.Gaming, Game.Control.GameState);
        Assert.False(Game.Player.IsPaused);
    }

    [Theory]
    [InlineData(1, false)]
    [InlineData(2, true)]
    public void The_screen_stays_on_only_in_levels_that_end_without_the_player(int level, bool staysOn)
    {
        using var game = Game.InLevel(level);

        // Both levels must really be in play, so that a screen that may go dark is due to the
        // level and not to loading.
        App.Advance(1);

        Assert.Equal((GameState.Gaming, staysOn), (Game.Control.GameState, View.KeepsAwake));
    }

    [Fact]
    public void Resuming_does_not_undo_a_win()
    {
        using var game = Game.InLevel(2);
        Game.Control.Pause("settings");

        Game.Control.OnGameSuccess();
        // A second report of the same win must not raise the level again: it goes from 2 to 3, not
        // to 4.
        Game.Control.OnGameSuccess();
        Game.Control.Resume("settings");
        // Even a direct assignment must not lead out of a won level.
        Game.Control.GameState = GameState.Gaming;

        Assert.Equal((GameState.GameWin, 3), (Game.Control.GameState, Game.Player.CurLevel));
    }

    [Fact]
    public void Going_home_and_starting_again_at_once_ends_at_the_board()
    {
        using var game = Game.InLevel(2);
        var lives = Game.Player.HpValue;

        for (var i = 0; i < 4; i++)
        {
            var run = Game.Control.Run;
            Game.Control.GoBackHomeUI(true);
            Assert.False(run.IsAlive);
            // Waits 0, 1, 2 and 3 frames, so that the new start meets the return home at different
            // steps.
            App.Advance(i / 60.0);
            Game.Control.StartGame();
            // A double tap must cost one life only: eight calls in four rounds take four lives.
            Game.Control.StartGame();
        }

        Game.Until(() => Game.Control.GameState == GameState.Gaming && Game.Window<GamePlayUI>() is not null && Game.Window<LodingUI>() is null);
        App.Advance(1);
        Assert.Null(Game.Window<MainMenuUI>());
        Assert.Equal(lives - 4, Game.Player.HpValue);
    }

    [Fact]
    public void A_purchase_that_ends_late_brings_no_window_of_home_into_the_level()
    {
        using var game = Game.AtHome(level: 2);

        Game.Control.StartGame();
        // Called after a purchase at home.
        Game.Control.ShowGameReadyUI();
        Game.Until(() => Game.IsInLevel);
        App.Advance(1);

        Assert.Null(Game.Window<GameReadyUI>());
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Going_home_while_the_board_is_loading_ends_at_home(bool isNewPlayer)
    {
        // A new player's first level loads by itself.
        using var game = isNewPlayer ? new Game() : Game.AtHome();

        Game.Control.StartGame();
        // One frame lets the loading begin but not end.
        App.Step();
        Game.Control.GoBackHomeUI(false);
        App.Advance(1);

        Assert.Equal(GameState.None, Game.Control.GameState);
        Assert.Equal(nameof(GamePrepareState), Game.Control.GetGameState());
        Assert.NotNull(Game.Window<MainMenuUI>());
        Assert.Null(Game.Window<GamePlayUI>());
    }

    [Fact]
    public void Home_keeps_its_tab_bar_however_soon_the_player_returns()
    {
        using var game = Game.AtHome();
        App.Advance(1);
        // Tries returns after 0 to 39 frames in the same game, and the message names the one that
        // failed.
        for (var frames = 0; frames < 40; frames++)
        {
            Game.Control.StartGame();
            App.Advance(frames / 60.0);
            Game.Control.GoBackHomeUI(false);
            App.Advance(2);
            Assert.True(Game.Window<TagUI>() is not null, $"after {frames} frames");
        }
    }

    /// <summary>
    /// With 90 seconds in all, the borders lie at 60 and 30 seconds left, and a time exactly on a
    /// border gets the lower count.
    /// </summary>
    [Theory]
    [InlineData(61, 3)]
    [InlineData(60, 2)]
    [InlineData(31, 2)]
    [InlineData(30, 1)]
    public void The_remaining_time_decides_the_stars(int left, int stars)
    {
        using var game = Game.InLevel(2);
        Game.Control.GameDuration = 90;
        Game.Control.GameProgressTime = left;

        Game.Control.OnGameSuccess();

        Assert.Equal(stars, Game.Control.GetWinStarCount());
        Assert.Equal(stars, Activities.StarCount);
    }

    [Fact]
    public void Each_combo_of_a_chain_earns_one_star_more_up_to_a_limit()
    {
        using var game = Game.InLevel(2);
        var shown = new List<int>();
        LevelMessages.Combo.Listen(shown.Add);

        for (var i = 0; i < 6; i++)
            Game.Control.OnComboTrigger(false);
        Game.Control.OnComboTimeout();
        Game.Control.OnComboTrigger(false);

        Assert.Equal([1, 2, 3, 4, 5, 6, -1, 1], shown);
        // The stars stop at 5 for a combo although the shown count goes on to 6, and after the
        // timeout both begin at 1 again.
        Assert.Equal(1 + 2 + 3 + 4 + 5 + 5 + 1, Game.Control.StarCount);
    }

    [Fact]
    public void Beyond_the_last_level_the_later_ones_come_again_in_order()
    {
        using var game = Game.InLevel(41);
        var last = ConfigMgr.Instance.dicIndentLv.Count;
        // Past the end, levels 41 to the last one repeat. If the table had 100 levels, 101 would
        // play 41, 160 would play 100 and 161 would play 41 again.
        foreach (var (level, board) in new[] { (last, last), (last + 1, 41), (2 * last - 40, last), (2 * last - 39, 41) })
        {
            Game.Player.CurLevel = level;
            Game.Control.RestartGame(checkHp: false);
            App.Advance(1);

            Assert.Equal(board, Game.Control.CurIndentLvConfig.id);
            Assert.Equal(Game.Control.CurIndentLvConfig.duration, Game.Control.GameDuration);
        }
    }

    [Fact]
    public void At_home_the_next_level_is_the_current_one()
    {
        using var game = Game.InLevel(9);
        Game.Control.OnGameSuccess();
        Game.GoHome();

        // The win raised the level to 10, and the config must follow at home without a start.
        Assert.Equal(10, Game.Control.CurIndentLvConfig.id);
    }
}
