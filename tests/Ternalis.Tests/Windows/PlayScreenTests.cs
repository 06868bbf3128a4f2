/*
 * Plays levels through the play screen and checks its clock, helpers, combos, targets and pauses.
 * Most tests get their game from Play, which returns once GamePlayUI is open, and must dispose of
 * it. They act through taps, keys and changes of focus or size, or send the game's messages
 * directly where no button is needed. Time moves only when a test advances it, so the seconds
 * between two checks are known; Screen.Tap also spends some before and after its tap.
 */
using System.Numerics;
using Brevonet;
using Diorama;
using Diorama.Inputs;
using Diorama.Tools;
using Diorama.Ui;
using Ternalis.Tests.Match;
using Ternalis.UI.MainMenu;
using Ternalis.UI.MineGameMain;

namespace Ternalis.Tests.Windows;

public sealed class PlayScreenTests
{
    [Fact]
    public void A_level_lasts_as_long_as_it_is_played()
    {
        using var game = Play(2);
        var length = Game.Control.GameDuration;
        Assert.Equal($"{length / 60:00}:{length % 60:00}", Screen.Text<GamePlayUI>("TxtCountDown"));
        // Five minutes would fill the bar.
        Assert.Equal(length / 300f, Screen.Get<GamePlayUI, Picture>("TimeFill").Fill, tolerance: 0.001f);

        // The ten paused seconds must not count. The two played stretches add up to length - 0.5,
        // even if length / 2 drops a remainder, and the half second left must still read 00:01,
        // since the display rounds up.
        App.Advance(length / 2);
        Game.Control.Pause("test");
        App.Advance(10);
        Game.Control.Resume("test");
        App.Advance(length - length / 2 - 0.5);
        Assert.Equal((GameState.Gaming, "00:01"), (Game.Control.GameState, Screen.Text<GamePlayUI>("TxtCountDown")));

        // Goes half a second past the end, which must read 00:00 and not fall below.
        App.Advance(1);
        Assert.Equal((GameState.GameTimeout, "00:00"), (Game.Control.GameState, Screen.Text<GamePlayUI>("TxtCountDown")));
        Screen.WaitFor<TimeoutUI>();
    }

    [Fact]
    public void The_first_level_has_neither_clock_nor_pause()
    {
        using var game = Play(1);
        var lives = Game.Player.HpValue;

        // Longer than the five minutes of a full time bar, so a hidden clock that still ran would
        // probably have ended the level or cost stars.
        App.Advance(400);
        Pilot.Hit(Key.Escape);
        App.Advance(1);

        Assert.Null(Game.Window<GameSettingUI>());
        Assert.False(Screen.Shows<GamePlayUI>("TxtCountDown") || Screen.Shows<GamePlayUI>("BtnPause"));
        // Wins without a match; even after 400 seconds the level must give three stars and leave
        // the lives as they were.
        Game.Control.OnGameSuccess();
        Assert.Equal((3, lives), (Game.Control.GetWinStarCount(), Game.Player.HpValue));
    }

    [Fact]
    public void Ice_stops_the_clock_for_its_seconds_and_a_restart_ends_it()
    {
        using var game = Play(7);
        var seconds = Game.Player.getPropConfig((int)PropType.ICE)!.itemvalue;
        var left = Game.Control.GameProgressTime;

        Screen.Tap<GamePlayUI>("BtnThunder");
        Screen.Tap<GamePlayUI>("BtnThunder");
        Assert.Equal(2, Game.Player.GetPropCount(PropType.ICE));
        // Screen.Tap waits 0.6 seconds before and after its tap. So the clock runs for about 0.6
        // seconds before the first tap, which the range allows, and at this point the ice has
        // lasted seconds - 1.2.
        App.Advance(seconds - 3);
        Assert.InRange(Game.Control.GameProgressTime, left - 1, left);
        // Now the ice has been over for about 2.8 seconds, counted from the first tap, so the
        // clock must have fallen by more than one.
        App.Advance(4);
        Assert.True(Game.Control.GameProgressTime < left - 1);

        // Freezes the clock anew just before the restart. If the ice outlived it, the three
        // seconds below would not be taken off in full.
        Screen.Tap<GamePlayUI>("BtnThunder");
        Game.Control.RestartGame();
        Screen.Tap<FreeMagnetUI>("StartGame");
        left = Game.Control.GameProgressTime;
        App.Advance(3);
        Assert.Equal(left - 3, Game.Control.GameProgressTime);
    }

    [Fact]
    public void The_frost_fits_the_window_also_after_a_change_of_its_shape()
    {
        using var game = Play(7);
        Screen.Tap<GamePlayUI>("BtnThunder");
        var pictures = new List<string>();
        // The square and the wide window must share a picture, while the narrow one, 600 by 1080,
        // needs another. Assert.Single also checks that the old picture goes when the new one
        // comes.
        foreach (var width in new[] { 1080, 1920, 600 })
        {
            Pilot.Resize(width, 1080);
            App.Advance(0.1);
            pictures.Add(Assert.Single(Game.Window<GamePlayUI>()!.Get("Frost").Children).Name);
        }
        Assert.Equal(pictures[0], pictures[1]);
        Assert.NotEqual(pictures[1], pictures[2]);
    }

    /// <summary>
    /// 37 + 20 = 57 becomes 60, 40 + 30 = 70 is a full ten and stays, and 1 + 10 = 11 becomes 20.
    /// </summary>
    [Theory]
    [InlineData(37, 20, 60)]
    [InlineData(40, 30, 70)]
    [InlineData(1, 10, 20)]
    public void Time_from_a_stopwatch_is_rounded_up_to_tens(int left, int gift, int expected)
    {
        using var game = Play(5);
        Game.Player.getPropConfig((int)PropType.CLOCK)!.itemvalue = gift;
        Game.Player.USE_CLOCK = true;
        // Plays until the clock shows exactly the wanted value. A tap through Screen would let
        // another 0.6 seconds run before it, so the wish is sent as a message.
        App.AdvanceUntil(() => Game.Control.GameProgressTime == left, 200);

        PropMessages.UseClock.Send(new PropWish(IsFree: false));
        App.Advance(0.6);

        Assert.Equal((expected, 2), (Game.Control.GameProgressTime, Game.Player.GetPropCount(PropType.CLOCK)));
    }

    [Fact]
    public void The_undo_button_takes_taps_when_the_hand_points_at_it()
    {
        using var game = Play(9);
        var button = Screen.Get<GamePlayUI, UiNode>("BtnBack");

        PropMessages.OfferUndo.Send();
        App.Advance(0.5);
        // WhyNotTappable gives null only for an element that takes taps. Half a second after the
        // offer the button must still refuse them, and after 1.1 seconds it must accept.
        Assert.NotNull(Pilot.WhyNotTappable(button));
        App.Advance(0.6);
        Assert.Null(Pilot.WhyNotTappable(button));
    }

    [Fact]
    public void Helpers_show_their_number_their_level_or_a_plus()
    {
        using var game = Play(4);
        // Takes away all three, so the button for undoing must show its plus. The other two cases
        // come from the level itself: in level 4 one helper shows its number, and one that opens
        // at level 6 shows only that level.
        Game.Player.AddProp((int)PropType.BACK, -3);

        Assert.Equal("3", Screen.Text<GamePlayUI>("TxtNoticeCount"));
        Assert.True(Screen.Shows<GamePlayUI>("BtnAddBack"));
        Assert.Equal("LVL.6", Screen.Text<GamePlayUI>("LockReformLVL"));
        Assert.False(Screen.Shows<GamePlayUI>("BtnReform"));
    }

    /// <summary>
    /// With none left, the plus and the helper's own button must both lead to the offer.
    /// </summary>
    [Theory]
    [InlineData("BtnAddReform")]
    [InlineData("BtnReform")]
    public void A_helper_that_ran_out_is_sold_while_the_level_waits(string button)
    {
        using var game = Play(9);
        var fan = Game.Player.getPropConfig((int)PropType.Fan)!;
        Game.Player.AddProp(fan.id, -Game.Player.GetPropCount(fan.id));
        // The price list holds the number of pieces first and their price second. The player gets
        // exactly the price, and the count on the button must afterwards equal the number.
        Game.Player.Coins = fan.wholesalePrice[1];

        Screen.Tap<GamePlayUI>(button);
        Screen.WaitFor<BuyPropUI>();
        Assert.Equal(GameState.Paused, Game.Control.GameState);
        Screen.Tap<BuyPropUI>("BuyProp_3");
        // Leaves time for the purchase to finish and the window to close, after which the level
        // must run again by itself.
        App.Advance(4);

        Assert.Equal((GameState.Gaming, $"{fan.wholesalePrice[0]}"), (Game.Control.GameState, Screen.Text<GamePlayUI>("TxtReformCount")));
    }

    [Fact]
    public void A_chain_of_combos_waits_while_a_helper_is_on_offer()
    {
        using var game = Play(9);
        var shown = new List<int>();
        LevelMessages.Combo.Listen(shown.Add);
        // Starts a chain, which is announced as 1; its end is announced as -1.
        Game.Control.OnComboTrigger(false);

        var offer = Screen.Open(BuyPropUI.Open(PropType.Fan, inLevel: true));
        // Without the offer the chain would run out well within these 20 seconds, as the five
        // seconds after closing are enough for it.
        App.Advance(20);
        Assert.Equal([1], shown);
        offer.CloseSelf();
        App.Advance(5);

        Assert.Equal([1, -1], shown);
    }

    [Fact]
    public void In_a_time_of_endless_use_one_use_in_each_attempt_is_free()
    {
        using var game = Play(2);
        Models.Get<TimeModel>().AddPropTime((int)PropType.NOTICE, 60);
        // Begins a new attempt within the endless time, so its free use is still there. The first
        // tap leaves the count at three and the second lowers it to two.
        Game.Control.RestartGame();
        Screen.Tap<FreeMagnetUI>("StartGame");
        App.Advance(3);

        Screen.Tap<GamePlayUI>("BtnNotice");
        Assert.Equal(3, Game.Player.GetPropCount(PropType.NOTICE));
        Screen.Tap<GamePlayUI>("BtnNotice");
        Assert.Equal(2, Game.Player.GetPropCount(PropType.NOTICE));
    }

    [Fact]
    public void Matches_lower_the_numbers_of_the_wanted_objects()
    {
        using var game = Board.Open(3);
        // Picks the wanted kind with the fewest groups, to keep the number of moves small. A group
        // is one match of three objects, so two groups would take six.
        var (wanted, groups) = Game.Control.CleanModelDic.MinBy(kind => kind.Value);
        var plate = Screen.Get<GamePlayUI, UiNode>("PnlTarget");
        // Counts only the visible rows, because a row that is done may be hidden and still be a
        // child of the plate.
        int Rows() => plate.Children.Count(row => row.Active);
        var (rows, stars) = (Rows(), 0);
        // Counts the star sounds; the second argument of the event is the number of the sound.
        MsgDispatcher.AddEventListener(GlobalEventType.AudioPlayStart, args => stars += AudioParams.AUDIO_STAR_GROUP.Contains((int)args[1]) ? 1 : 0);

        foreach (var item in Board.Items.Where(item => item.myName == wanted).Take(3 * groups))
        {
            Board.Slots.MoveItemToSlot(item);
            // Gives each object a moment before the next one moves.
            App.Advance(0.1);
        }
        App.Advance(2);
        // Levels from outside may have more of a kind than they want.
        LevelMessages.ShowCleared.Send([wanted]);
        App.Advance(1);

        // The kind was reported as cleared once more after its matches, yet only one row may
        // vanish and only one star may sound.
        Assert.Equal((rows - 1, 1), (Rows(), stars));
    }

    [Fact]
    public void Enough_matches_in_a_row_load_a_lightning()
    {
        using var game = Play(3);
        var count = Game.Player.GetPropCount(PropType.Thunder);
        // The first value is the full charge and the second what one match adds. The quotient is
        // rounded up: a charge of 1 with steps of 0.3 would need four matches.
        var matches = (int)Math.Ceiling(Game.Player.comboThunder[0] / Game.Player.comboThunder[1]);

        for (var i = 1; i < matches; i++)
            LevelMessages.LoadLightning.Send();
        // One match short of the full charge must not give a lightning yet.
        Assert.Equal(count, Game.Player.GetPropCount(PropType.Thunder));
        LevelMessages.LoadLightning.Send();
        Assert.Equal(count + 1, Game.Player.GetPropCount(PropType.Thunder));

        // Lets the bar's animation end; it must be empty again after the charge was spent.
        App.Advance(3);
        Assert.Equal(0, Screen.Get<GamePlayUI, Picture>("ThunderFill").Fill, tolerance: 0.01f);
    }

    [Fact]
    public void Leaving_the_window_pauses_a_level_until_the_player_comes_back_and_taps()
    {
        using var game = Play(2);
        Pilot.Focus(false);
        // A single step is enough for the loop to notice the change of focus.
        App.Step();
        Assert.Equal(GameState.Paused, Game.Control.GameState);
        App.Advance(5);
        Pilot.Focus(true);
        App.Step();
        Assert.Equal(GameState.Paused, Game.Control.GameState);
        // Lets the return settle before the time is read, so that the next five seconds show a
        // clock that truly stands still.
        App.Advance(1);
        var left = Game.Control.GameProgressTime;
        App.Advance(5);
        Assert.Equal((GameState.Paused, left), (Game.Control.GameState, Game.Control.GameProgressTime));

        // Hits a place on the screen instead of a named element, since a tap there is all that the
        // level waits for.
        Pilot.Tap(new Vector2(View.Width / 2, 100));
        App.Advance(2);
        Assert.Equal(GameState.Gaming, Game.Control.GameState);
        Assert.True(Game.Control.GameProgressTime < left);
    }

    [Fact]
    public void Escape_pauses_the_level_and_lets_it_go_on()
    {
        using var game = Play(2);
        App.Advance(1);
        Pilot.Hit(Key.Escape);
        App.Advance(1);
        Assert.Equal(GameState.Paused, Game.Control.GameState);
        Assert.NotNull(Game.Window<GameSettingUI>());

        // The same key now closes the settings window, and closing it must resume the level.
        Pilot.Hit(Key.Escape);
        App.Advance(1);
        Assert.Equal(GameState.Gaming, Game.Control.GameState);
        Assert.Null(Game.Window<GameSettingUI>());
    }

    [Fact]
    public void An_offer_shows_the_coins_instead_of_the_level_only_where_both_have_no_room()
    {
        using var game = Play(2);
        Screen.Open(BuyPropUI.Open(PropType.NOTICE, inLevel: true));
        // The upright window has no room for both, so the level's text is hidden there. The last
        // size repeats the first while the offer is still open, which checks the way back too.
        foreach (var (width, height, isShown) in ((int, int, bool)[])[(1080, 1920, false), (1920, 1080, true), (1080, 1920, false)])
        {
            Pilot.Resize(width, height);
            App.Advance(0.5);
            Assert.Equal(isShown, Screen.Shows<GamePlayUI>("TxtLevel"));
        }
    }

    [Fact]
    public void The_clock_waits_while_the_player_can_only_watch()
    {
        using var game = Play(5);
        LevelMessages.CoverBoard.Send();
        ExpectClock(isRunning: false);
        LevelMessages.UncoverBoard.Send();
        ExpectClock(isRunning: true);
        // An explanation on screen must stop the clock as the cover does, without any message from
        // the test.
        Screen.Open(AttachTipUI.Open(default, "Look", () => { }));
        ExpectClock(isRunning: false);
    }

    [Fact]
    public void A_video_that_begins_without_the_focus_does_not_hold_the_level()
    {
        using var game = Play(2);

        Pilot.Focus(false);
        App.Step();
        // The video starts after the focus was lost and ends after it came back, so the pause for
        // the lost focus overlaps with it. A tap must still end that pause.
        GlobalData.IsLookVideo = true;
        Pilot.Focus(true);
        App.Advance(1);
        GlobalData.IsLookVideo = false;

        Pilot.Tap(new Vector2(View.Width / 2, 100));
        App.Advance(1);
        Assert.Equal(GameState.Gaming, Game.Control.GameState);
    }

    /// <summary>
    /// Lets 2.5 seconds pass at each call. That is more than two whole seconds, so a running clock
    /// shows a lower value even if it counts in whole ones.
    /// </summary>
    private static void ExpectClock(bool isRunning)
    {
        var left = Game.Control.GameProgressTime;
        App.Advance(2.5);
        Assert.Equal(isRunning, Game.Control.GameProgressTime < left);
    }

    /// <summary>
    /// Returns the running game, which the caller must dispose of. The level's window is open by
    /// then, so elements can be read at once.
    /// </summary>
    private static Game Play(int level)
    {
        var game = Game.InLevel(level);
        // Explanations would stop the level.
        Game.Player.MagnetTipBool = Game.Player.ClockTipBool = true;
        Screen.WaitFor<GamePlayUI>();
        return game;
    }
}
