/*
 * Opens the windows that end a level, and the streak's window, by hand in a running game and
 * checks where their buttons lead. Each test opens one window, taps its elements by name through
 * Screen, which also lets the game's time pass, and then compares the state of the game. The game
 * sits in a using variable, so it ends with the test, even after a failed check.
 */
using Diorama;
using Ternalis.Tests.Match;
using Ternalis.UI.MineGameMain;

namespace Ternalis.Tests.Windows;

/// <summary>The plain windows for the end of a level. The game itself opens others.</summary>
public sealed class PlainEndTests
{
    [Theory]
    [InlineData(Consts.SignLevel, SceneState.Main)]
    [InlineData(Consts.SignLevel + 1, SceneState.Game)]
    public void After_a_win_the_next_level_begins_unless_the_first_daily_gift_waits_at_home(int level, SceneState scene)
    {
        using var game = Board.Open(8);
        // The win window expects CurLevel to name the next level already: with 9 it reads "Level 8
        // cleared!".
        Game.Player.CurLevel = level;
        GameWinUI.Open();
        Assert.Equal($"Level {level - 1} cleared!", Screen.Text<GameWinUI>("TxtWin"));
        Screen.Tap<GameWinUI>("BtnNext");
        App.Advance(2);

        Assert.Equal((scene, false), (Game.Control.SceneState, Game.Window<GameWinUI>() is not null));
    }

    /// <summary>
    /// The space at the end of "First_BtnReset " belongs to the element's name; names are compared
    /// exactly, so the search would fail without it.
    /// </summary>
    [Theory]
    [InlineData(1, "First_BtnReset ", false)]
    [InlineData(8, "BtnReset", true)]
    public void A_lost_level_stands_still_until_it_begins_again(int level, string button, bool hasHome)
    {
        using var game = Board.Open(level);
        // Marks both explanations as seen, so that none of them stops the level.
        Game.Player.MagnetTipBool = Game.Player.ClockTipBool = true;
        GameFailUI.Open();
        Assert.Equal(hasHome, Screen.Shows<GameFailUI>("BtnHome"));
        Assert.Equal(1, Models.Get<PopGiftModel>().FailCount);
        Assert.True(Game.Player.IsPaused);
        Screen.Tap<GameFailUI>(button);
        // Later levels offer helpers before they restart.
        if (hasHome)
            Screen.Tap<FreeMagnetUI>("StartGame");
        App.Advance(2);

        Assert.Equal((false, GameState.Gaming), (Game.Player.IsPaused, Game.Control.GameState));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void The_windows_after_a_win_and_after_a_loss_lead_home(bool isWon)
    {
        using var game = Board.Open(8);
        if (isWon)
        {
            GameWinUI.Open();
            Screen.Tap<GameWinUI>("BtnHome");
        }
        else
        {
            GameFailUI.Open();
            Screen.Tap<GameFailUI>("BtnHome");
        }

        Game.Until(() => Game.IsAtHome);
    }

    /// <summary>
    /// Both buttons close the window, but only BtnStart runs the callback, which the counter shows
    /// as 1 against 0.
    /// </summary>
    [Theory]
    [InlineData("BtnStart", 1)]
    [InlineData("BtnClose", 0)]
    public void The_streak_s_window_goes_on_only_with_its_start_button(string button, int starts)
    {
        using var game = Game.AtHome();
        var started = 0;
        MagicBoxInfoUI.Open(() => started++);
        Screen.Tap<MagicBoxInfoUI>(button);

        Assert.Equal((starts, false), (started, Game.Window<MagicBoxInfoUI>() is not null));
    }
}
