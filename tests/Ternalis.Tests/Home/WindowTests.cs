/*
 * Checks single windows: settings, rewards, the loading screen, tips about helpers and rising
 * labels. A test opens its window directly or through the game, lets time pass and compares what
 * is shown with the state behind it. Several tests depend on an exact order, such as a message
 * sent before the window has finished opening, or a restart during the fast opening of a level, so
 * steps must not be swapped or padded with extra waiting.
 */
using System.Numerics;
using Brevonet;
using Diorama;
using Diorama.Inputs;
using Diorama.Tools;
using Diorama.Ui;
using Ternalis.Tests.Windows;
using Ternalis.UI.MainMenu;
using Ternalis.UI.MineGameMain;
using static Brevonet.BaseConfig;

namespace Ternalis.Tests.Home;

public sealed class WindowTests
{
    [Fact]
    public void Silence_survives_a_restart()
    {
        using var game = Game.AtHome();
        Screen.Open<SettingUI>();
        Screen.Tap<SettingUI>("AudioToggle");
        App.Advance(2);

        game.Restart();
        // After a restart the loading screen can still lie over home, so both conditions have to
        // hold before settings are opened.
        Game.Until(() => Game.Window<MainMenuUI>() is not null && Game.Window<LodingUI>() is null);

        Assert.Equal(0, GlobalData.MusicGameVolume);
        var mute = Screen.Open<SettingUI>().Get<Toggle>("AudioToggle");
        Assert.True(mute.On);
        AudioManager.Instance.SetMusicGameVolume(VoiceType.Music, 0.5f);
        // Raising the music alone switches the toggle off, while the volume of the sounds stays at
        // zero.
        Assert.Equal((false, 0.5f, 0), (mute.On, GlobalData.MusicGameVolume, GlobalData.SoundGameVolume));
    }

    [Fact]
    public void Rewards_are_shown_in_two_rows_and_not_paid_again()
    {
        using var game = Game.AtHome();
        var coins = Game.Player.Coins;
        // Five rewards with count 2 and a sixth with count 0. The rows hold 3 and 2 pictures, so
        // the empty reward isn't shown.
        List<ListArrayInt> rewards = [.. new[] { 2001, 3001, 3002, 3004, 3005 }.Select(id => new ListArrayInt { datas = [id, 2] }), new ListArrayInt { datas = [3006, 0] }];

        var window = Screen.Open(CommonRewardUI.Open(rewards));
        Assert.Equal((3, 2), (window.Get("BG_1").Children.Count, window.Get("BG_2").Children.Count));
        Screen.Tap<CommonRewardUI>("collectBtn");
        App.Advance(1);

        // The window only displays the list it is given. Paying is up to whoever opens it.
        Assert.Equal(coins, Game.Player.Coins);
        Assert.Null(Game.Window<CommonRewardUI>());
    }

    [Fact]
    public void The_loading_screen_goes_even_when_the_next_screen_was_quicker()
    {
        using var game = Game.AtHome();

        GameFrameEntry.GetModule<UIModule>().Show<LodingUI>();
        // Sent with no frame after Show, so the message arrives while the loading screen is still
        // opening. If it were lost, the screen would never close.
        HomeMessages.Loaded.Send();
        App.Advance(0.5);

        Assert.Null(Game.Window<LodingUI>());
    }

    [Fact]
    public void The_bar_of_the_start_stays_full_when_home_is_ready()
    {
        using var game = Game.AtHome();
        LodingUI.OpenAtStart();
        var bar = Screen.Get<LodingUI, Picture>("Fill");
        App.Advance(0.5);

        HomeMessages.Loaded.Send();
        // A single frame, because the bar must be full at once, and a longer wait could close the
        // window being checked.
        App.Step();

        Assert.Equal(1, bar.Fill);
    }

    [Fact]
    public void The_loading_screen_follows_what_is_loaded_and_goes_when_all_is()
    {
        using var game = Game.AtHome();
        Screen.Open(LodingUI.OpenAtStart());
        App.Advance(2);

        HomeMessages.Loading.Send(0.999f);
        App.Advance(10);
        // The percentage is rounded down, so 0.999 shows 99% however long it lasts, and 100%
        // appears only when everything is loaded.
        Assert.Equal("loading 99%", Screen.Text<LodingUI>("LoadingText"));
        HomeMessages.Loading.Send(1f);
        App.Advance(1.5);
        // The full bar is still visible after 1.5 seconds, and a second later the window is gone.
        Assert.Equal("loading 100%", Screen.Text<LodingUI>("LoadingText"));
        App.Advance(1);

        Assert.Null(Game.Window<LodingUI>());
    }

    [Fact]
    public void A_level_runs_at_its_usual_speed_even_if_it_restarts_behind_the_loading_screen()
    {
        using var game = Game.AtHome(5);
        Game.Control.StartGame();
        // Waits for the phase in which the clock runs faster. Restarting in the middle of it must
        // not leave that speed behind.
        Game.Until(() => Clock.Scale > 1);
        Game.Control.RestartGame();
        App.Advance(1);

        Assert.Equal((1, null), (Clock.Scale, Game.Window<LodingUI>()));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_tip_explains_a_helper_and_lets_the_player_try_it_at_once(bool byEscape)
    {
        using var game = Game.InLevel(2);
        var hint = Screen.Get<GamePlayUI, UiNode>("BtnNotice");
        var tries = 0;

        Screen.Open(AttachTipUI.Open(hint.Position, "Try it", () => { tries++; }));
        // The tip covers the rest of the game, so the pause button is blocked while the explained
        // button can be tapped through it.
        Assert.NotNull(Pilot.WhyNotTappable(Screen.Get<GamePlayUI, UiNode>("BtnPause")));
        if (byEscape)
            Pilot.Hit(Key.Escape);
        else
            Pilot.Tap(hint);
        App.Advance(1);

        Assert.Equal(1, tries);
        Assert.Null(Game.Window<AttachTipUI>());
    }

    [Theory]
    [InlineData(2, PropType.NOTICE)]
    [InlineData(6, PropType.Fan)]
    [InlineData(7, PropType.ICE)]
    public void Each_helper_is_explained_once_in_the_level_that_brings_it_and_the_try_is_free(int level, PropType helper)
    {
        using var game = Game.AtHome(level);
        // Clears the marks of all three helpers, so that the tip of this level counts as not yet
        // seen.
        Game.Player.NoticeTipBool = Game.Player.FanTipBool = Game.Player.ThunderTipBool = false;
        Game.Control.StartGame();

        if (level == 2)
        {
            // The wanted toys are explained first.
            Assert.Equal(Screen.Words("Help.Wanted"), Screen.Text<AttachTipUI>("TipText"));
            Screen.Tap<AttachTipUI>("Shade");
            // Shows that the player has 3 before the try. The same number at the end proves that
            // the try cost nothing.
            Assert.Equal(3, Game.Player.GetPropCount(helper));
        }
        Screen.Tap<AttachTipUI>("ClickButton");
        App.Advance(1);
        Game.Control.GoBackHomeUI(false);
        Screen.WaitFor<MainMenuUI>();
        // The second start of the same level is the actual check: the tip has been seen, so none
        // may open.
        Game.Control.StartGame();
        Screen.WaitFor<GamePlayUI>();
        App.Advance(1);

        Assert.Null(Game.Window<AttachTipUI>());
        Assert.Equal(3, Game.Player.GetPropCount(helper));
    }

    [Fact]
    public void The_wanted_toys_stay_highlighted_when_the_window_changes_its_shape()
    {
        using var game = Game.AtHome(2);
        Game.Player.NoticeTipBool = false;
        Pilot.Resize(1920, 1080);
        Game.Control.StartGame();
        Game.Until(static () => Game.Window<AttachTipUI>() is not null);
        Pilot.Resize(1080, 1920);
        var (toys, highlight) = (Screen.Get<GamePlayUI, UiNode>("PnlTarget"), Screen.Get<AttachTipUI, UiNode>("Reverse"));
        App.Advance(1);
        Assert.True(Vector3.Distance(toys.Middle, highlight.Middle) < 0.01f);
        // Taken at 1080 x 1920, the shape that the loop below returns to last. The text must then
        // be back in this place, so no error may build up from one resize to the next.
        var text = Screen.Get<AttachTipUI, UiNode>("Bubble").Middle;

        foreach (var (width, height) in new[] { (1920, 1080), (700, 1300), (1080, 1920) })
        {
            Pilot.Resize(width, height);
            App.Advance(0.1);
            Assert.True(Vector3.Distance(toys.Middle, highlight.Middle) < 0.01f, $"{width} x {height}: {toys.Middle}, {highlight.Middle}");
            // The highlight has to frame the toys with a margin, not merely share their centre.
            Assert.True(highlight.Size.X > toys.Size.X && highlight.Size.Y > toys.Size.Y);
            // The text is beside them in a wide window, and below them in others.
            Assert.Equal(width > height, MathF.Abs(Screen.Get<AttachTipUI, UiNode>("Bubble").Middle.Y - toys.Middle.Y) < 0.1f);
        }
        Assert.True(Vector3.Distance(text, Screen.Get<AttachTipUI, UiNode>("Bubble").Middle) < 0.01f);
    }

    [Fact]
    public void Labels_that_come_together_rise_beside_each_other()
    {
        using var game = Game.AtHome();
        for (var i = 0; i < 3; i++)
            Game.Control.PlayItemCountEffect($"+{i}", default);

        Game.Until(() => Labels().Count == 3);
        // The first label stays in the middle, the second moves 1.2 to the right and the third 1.2
        // to the left.
        Assert.Equal([0, 1.2f, -1.2f], Labels().Select(label => MathF.Round(label.Position.X, 2)));
        App.Advance(1.4);
        Assert.Empty(Labels());
    }

    [Fact]
    public void A_rising_number_is_written_like_every_other()
    {
        using var game = Game.AtHome();
        Game.Control.PlayCoinAni(1, 5000);
        Game.Until(() => Labels().Count == 1);
        // The amount goes through the same grouping of thousands as the coin counter.
        Assert.Equal("+5,000", Labels()[0].Text);
    }

    /// <summary>
    /// Gives an empty list while the window is missing or still loading, so that tests can poll it
    /// from the first frame on.
    /// </summary>
    private static List<Label> Labels() => Game.Window<ItemCountUI>() is { } window && window.Await().IsCompleted ? [.. window.sceneObject.All<Label>()] : [];
}
