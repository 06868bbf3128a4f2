/*
 * Taps and types through the windows that open before, over and after a level, and checks what
 * they cost in lives, coins, helpers and win streak. A test enters a level through Game.InLevel or
 * Board.Open, or starts from home, sets the player's values directly, and then acts through Screen
 * and Pilot. The waits are part of what is tested: App.Advance plays time in frames, while
 * App.Step with a number is one long step, as in a stall. Tests that open the windows before an
 * attempt often set MagnetTipBool and ClockTipBool first, so that no explanation lies over the
 * buttons.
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

/// <summary>All paths through the windows around a level. Each ends in a level or at home.</summary>
public sealed class LevelFlowWindowTests
{
    [Fact]
    public void Each_window_over_a_level_finds_its_elements_and_lets_play_go_on()
    {
        using var game = Board.Open(8);
        var windows = GameFrameEntry.GetModule<UIModule>();
        Type[] types =
        [
            typeof(GameSettingUI), typeof(GameMaskUI), typeof(ShieldClickUI), typeof(ActivityMenuUI), typeof(LevelBoxReadyUI), typeof(GameReadyUI), typeof(FreeMagnetUI),
            typeof(GameStarUI), typeof(LoseUI), typeof(TimeoutUI), typeof(BackHoldUI), typeof(StayQuitUI), typeof(Game3DPlayUI),
        ];

        foreach (var type in types)
        {
            // Windows are opened by namespace and name, so a renamed or moved class shows up here
            // at run time.
            windows.Open(type.Namespace!, type.Name);
            App.Advance(1);
            Assert.True(windows.GetUI(type.Name) is not null, type.Name);
            // Once closed, the window must leave the level in Gaming with no logged error. The
            // type name is part of the compared tuple so that a failure tells which window it was.
            windows.CloseForName(type.Name);
            App.Advance(1);

            // A missing element is an error in the log.
            Assert.Equal((type.Name, "", GameState.Gaming), (type.Name, string.Join('\n', game.TakeErrors()), Game.Control.GameState));
        }
    }

    /// <summary>
    /// Level 1 quits at the first request. In level 2 the first request only opens the question,
    /// and it makes no difference whether the pause window is already open.
    /// </summary>
    [Theory]
    [InlineData(2, false)]
    [InlineData(2, true)]
    [InlineData(1, false)]
    public void Closing_the_window_in_a_level_asks_before_it_costs_a_life(int level, bool isPaused)
    {
        using var game = Game.InLevel(level);
        var quits = 0;
        App.Quitting += () => quits++;
        Game.Player.MagicBoxLevel = 2;
        if (isPaused)
            Screen.Tap<GamePlayUI>("BtnPause");

        Pilot.Close();
        App.Step();
        // The first level costs nothing.
        Assert.Equal(level == 1 ? 1 : 0, quits);
        if (level == 1)
            return;

        // The win streak goes on at the next start.
        Assert.Equal(Screen.Words("Leave.Life"), Screen.Text<StayQuitUI>("TxtLoss"));
        Screen.Tap<StayQuitUI>("BtnContinue");
        // Continuing restores the state from before the request, so a paused level stays paused.
        Assert.Equal(isPaused ? GameState.Paused : GameState.Gaming, Game.Control.GameState);
        // The answer has withdrawn the first request: this one asks again with quits still at 0,
        // and only the next one, made while the question is open, quits.
        Pilot.Close();
        App.Step();
        Assert.Equal(0, quits);
        Pilot.Close();
        App.Step();
        Assert.Equal(1, quits);
    }

    [Fact]
    public void The_pause_lets_go_on_restart_or_leave()
    {
        using var game = Game.InLevel(2);
        var lives = Game.Player.HpValue;

        Screen.Tap<GamePlayUI>("BtnPause");
        Assert.Equal(GameState.Paused, Game.Control.GameState);
        Screen.Tap<GameSettingUI>("BtnContinue");
        Assert.Equal(GameState.Gaming, Game.Control.GameState);

        Screen.Tap<GamePlayUI>("BtnPause");
        Screen.Tap<GameSettingUI>("BtnReset");
        Screen.Tap<StayQuitUI>("BtnHome");
        // Confirming the restart takes no life yet. It is taken when StartGame is tapped, so the
        // player can still turn back here.
        Assert.Equal((GameState.Paused, lives), (Game.Control.GameState, Game.Player.HpValue));
        // The element is fetched once and tapped twice in the same frame. Looking it up again for
        // the second tap could wait for a window that is already closing.
        var start = Screen.Get<FreeMagnetUI, UiNode>("StartGame");
        Pilot.Tap(start);
        // A double click doesn't cost two lives.
        Pilot.Tap(start);
        App.Advance(1);
        Assert.Equal((GameState.Gaming, lives - 1), (Game.Control.GameState, Game.Player.HpValue));

        Screen.Tap<GamePlayUI>("BtnPause");
        Screen.Tap<GameSettingUI>("BtnHome");
        // Asked from the pause window, the question returns straight to play and not to the pause.
        Screen.Tap<StayQuitUI>("BtnContinue");
        Assert.Equal(GameState.Gaming, Game.Control.GameState);

        Screen.Tap<GamePlayUI>("BtnPause");
        Screen.Tap<GameSettingUI>("BtnHome");
        Screen.Tap<StayQuitUI>("BtnHome");
        Screen.WaitFor<MainMenuUI>();
    }

    /// <summary>
    /// With 5 lives and no streak only the life is named, with a streak of 2 both, and with 0 lives
    /// only the streak. Endless lives leave just the stars to lose, even if they were added during
    /// the level and have run out since.
    /// </summary>
    [Theory]
    [InlineData(5, 0, false, "Leave.Life")]
    [InlineData(5, 2, false, "Leave.Text")]
    [InlineData(0, 2, false, "Leave.Streak")]
    [InlineData(5, 0, true, "Leave.Stars")]
    [InlineData(5, 0, false, "Leave.Stars", true)]
    public void The_question_before_leaving_names_exactly_what_will_be_lost(int lives, int streak, bool areEndless, string text, bool areBoughtInLevel = false)
    {
        using var game = Game.AtHome(9);
        (Game.Player.HpValue, Game.Player.MagicBoxLevel) = (lives, streak);
        if (areEndless)
            Game.Player.AddInfiniteHp(3600);
        Game.Control.StartGame();
        if (areBoughtInLevel)
            Game.Player.AddInfiniteHp(1); // over before the question appears
        // Ties the finds to the streak, so the rows with a streak of 2 must also show the Finds
        // element and the others must not.
        Game.Control.ModelCollectCount = streak; // as many finds

        Screen.Tap<GamePlayUI>("BtnPause");
        Screen.Tap<GameSettingUI>("BtnHome");

        Assert.Equal((Screen.Words(text), streak > 0), (Screen.Text<StayQuitUI>("TxtLoss"), Screen.Shows<StayQuitUI>("Finds")));
    }

    /// <summary>
    /// With no finds there is nothing to lose and no question appears. With 2 the question opens,
    /// and the finds must still be there while it waits for an answer.
    /// </summary>
    [Theory]
    [InlineData(0, false)]
    [InlineData(2, true)]
    public void With_endless_lives_a_restart_asks_only_if_it_costs_finds(int finds, bool asks)
    {
        using var game = Game.InLevel(9);
        Game.Player.AddInfiniteHp(3600);
        Game.Control.ModelCollectCount = finds;

        Screen.Tap<GamePlayUI>("BtnPause");
        Screen.Tap<GameSettingUI>("BtnReset");

        Assert.Equal((asks, finds), (Game.Window<StayQuitUI>() is not null, Game.Control.ModelCollectCount));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Quick_taps_and_keys_choose_nothing_when_the_row_fills_up(bool areKeys)
    {
        using var game = Board.Open(10);
        Board.Pick("ABCDEFG");
        var window = Screen.WaitFor<BackHoldUI>();
        var giveUp = window.Get("BtnClose");

        // Twelve inputs 0.25 seconds apart make three seconds of steady tapping, and none may
        // close the window. Waiting longer therefore isn't enough; the input has to pause.
        for (var taps = 0; taps < 12; taps++)
        {
            if (areKeys)
                Pilot.Hit(Key.Escape);
            else
                Pilot.Tap(giveUp.ToScreen(giveUp.Rect.Center));
            App.Advance(0.25);
        }
        Assert.False(window.IsClosing);

        // Together with the last 0.25 seconds this makes a pause of 0.55 seconds, after which a
        // tap counts again.
        App.Advance(0.3);
        Pilot.Tap(giveUp);
        Screen.WaitFor<LoseUI>();
    }

    [Fact]
    public void A_tap_on_the_toys_buys_no_rescue_that_appears_during_a_stall()
    {
        using var game = Board.Open(10);
        Game.Player.Coins = 1000;
        Board.Pick("ABCDEFG");
        var buy = Screen.WaitFor<BackHoldUI>().Get("BtnBuy");

        // One step of a whole second: the time has passed, but the player has seen no frames of
        // the window. A tap right after it was meant for the toys and must not spend coins.
        App.Step(1);
        Pilot.Tap(buy);
        App.Advance(0.3);
        Assert.Equal(1000, Game.Player.Coins);

        App.Advance(0.3);
        Pilot.Tap(buy);
        App.Advance(0.3);
        // Any price will do; the range only shows that something was paid.
        Assert.InRange(Game.Player.Coins, 0, 999);
    }

    [Fact]
    public void A_won_level_can_be_left_without_a_pause_between_the_taps_once_it_has_been_seen()
    {
        using var game = Game.InLevel(10);
        Game.Control.OnGameSuccess();
        var next = Screen.WaitFor<GameStarUI>().Get("BtnStart");

        // Seven taps 0.25 seconds apart cover 1.75 seconds besides the stall of 3 seconds, which
        // must not count as time in which the window was seen. A tenth of a second later the tap
        // works, although the taps never really paused.
        for (var taps = 0; taps < 7; taps++)
        {
            Pilot.Tap(next);
            // The game stalls, and the player taps on.
            if (taps == 0)
                App.Step(3);
            App.Advance(0.25);
        }
        Assert.Null(Game.Window<MainMenuUI>());

        App.Advance(0.1);
        Pilot.Tap(next);
        Screen.WaitFor<MainMenuUI>();
    }

    [Fact]
    public void A_full_row_offers_the_rescue_without_explaining_the_undo()
    {
        using var game = Board.Open(4);
        Game.Player.BackTipBool = false;
        var told = 0;
        PropMessages.ExplainUndo.Listen(() => told++);
        Board.Pick("AABBCC"); // wanted toys, which need no undo
        // Six wanted toys are in the row, and this one fills the seventh place. A name that is
        // missing from CleanModelDic counts as 0, so the toy found is one that isn't wanted.
        Board.Slots.MoveItemToSlot(Board.Items.First(static item => item.State == ItemState.Normal && Game.Control.CleanModelDic.GetValueOrDefault(item.myName) == 0));
        Screen.WaitFor<BackHoldUI>();
        App.Advance(1);
        // The message came seven times, as many as toys went into the row, yet no tip window may
        // lie over the rescue.
        Assert.Equal((null, 7), (Game.Window<AttachTipUI>(), told));
    }

    [Fact]
    public void A_minute_is_bought_with_the_last_coins_even_at_the_second_offer()
    {
        using var game = Game.InLevel(2);
        var price = ConfigMgr.Instance.settingConfig.TimeReviveCoin;
        // Exactly the price, so the purchase must leave 0 coins and declining the first offer must
        // cost nothing.
        Game.Player.Coins = price;
        App.AdvanceUntil(() => Game.Control.GameState == GameState.GameTimeout, 300);

        Screen.Tap<TimeoutUI>("BtnClose");
        Screen.Tap<LoseUI>("BtnBuy");

        Assert.Equal((GameState.Gaming, 0), (Game.Control.GameState, Game.Player.Coins));
        // The time had run out, so the minute bought starts at 60. The two seconds of room are for
        // the time that the taps take.
        Assert.InRange(Game.Control.GameProgressTime, 58, 60);
    }

    [Fact]
    public void Time_that_runs_out_says_that_it_ends_a_win_streak()
    {
        using var game = Game.InLevel(9);
        (Game.Player.MagicBoxLevel, Game.Player.Coins) = (2, 1000);
        App.AdvanceUntil(static () => Game.Control.GameState == GameState.GameTimeout, 600);
        Assert.True(Screen.Shows<TimeoutUI>("TxtStreak"));

        // Bought time doesn't bring it back, so there is nothing more to say.
        Screen.Tap<TimeoutUI>("BtnBuy");
        // The level has to run out a second time, because only a new offer can show that the
        // streak is already 0 and no longer mentioned.
        App.AdvanceUntil(static () => Game.Control.GameState == GameState.GameTimeout, 600);
        Assert.Equal((false, 0), (Screen.Shows<TimeoutUI>("TxtStreak"), Game.Player.MagicBoxLevel));
    }

    [Fact]
    public void A_board_cleared_in_the_last_moment_is_won()
    {
        using var game = Board.Open(3);
        // The board is empty but the win hasn't been shown when the timeout is called directly.
        // The win must take precedence.
        Board.Clear();

        Game.Control.OnGameTimeout();

        Screen.WaitFor<GameStarUI>();
        App.Advance(1);
        Assert.Null(Game.Window<TimeoutUI>());
    }

    [Fact]
    public void A_full_row_is_opened_again_by_an_undo_that_is_bought()
    {
        using var game = Board.Open(10);
        var undos = Game.Player.GetPropCount(PropType.BACK);
        Board.Pick("ABCDEFG");
        App.Advance(1);
        // Copied before the purchase, so that the toys the undo takes out can be found by
        // comparison.
        var row = Board.Row.ToList();
        Assert.Equal(7, row.Count);

        Screen.Tap<BackHoldUI>("BtnBuy");

        // Three of the seven toys go back. The coins are spent, and the player's own undos stay as
        // they were, so the rescue doesn't draw on them.
        Assert.Equal((4, 0, undos), (Board.Row.Count, Game.Player.Coins, Game.Player.GetPropCount(PropType.BACK)));

        // Returned toys can be picked again, unless others cover them.
        App.Advance(3);
        // The toys that were in the row before and aren't now. One of them back in the row is
        // enough for the check.
        var returned = row.Except(Board.Row).ToList();
        returned.ForEach(Board.Tap);
        Assert.NotEmpty(returned.Intersect(Board.Row));
    }

    [Fact]
    public void Giving_up_restarts_the_level_with_the_chosen_helpers()
    {
        using var game = Board.Open(10);
        (Game.Player.HpValue, Game.Player.MagicBoxLevel) = (0, 2);
        Game.Player.MagnetTipBool = Game.Player.ClockTipBool = true;
        // Brings up the rescue without filling the row, so the number of toys on the board stays
        // that of a fresh level.
        Game.Control.SlotReadyToFail();
        Screen.Tap<BackHoldUI>("BtnClose");
        Assert.True(Screen.WaitFor<LoseUI>().Get("PnlLife").Active); // the last life, spent on this attempt
        App.Advance(1);
        // Escape declines the last offer as well and leads on to the window before the next
        // attempt.
        Pilot.Hit(Key.Escape);
        App.Advance(3);
        var objects = Board.Items.Count;

        Screen.Tap<FreeMagnetUI>("prop_1");
        Screen.Tap<FreeMagnetUI>("StartGame");
        App.Advance(4);

        // One of three Thunder is spent by the start and the streak of 2 is gone. The new board
        // has nine toys fewer than the old one, which is the helper's work.
        Assert.Equal((2, 0), (Game.Player.GetPropCount(PropType.Thunder), Game.Player.MagicBoxLevel));
        Assert.Equal(objects - 9, Board.Items.Count);
        // The new attempt must take touches again and show no mask left over from the full row.
        Assert.True(Board.Slots.Cantouch);
        Assert.False(Screen.Shows<GamePlayUI>("Citie_Mask"));
    }

    [Fact]
    public void A_helper_is_explained_later_if_the_player_starts_the_level_too_quickly_to_see_it()
    {
        using var game = Game.AtHome(5);
        (Game.Player.MagnetTipBool, Game.Player.ClockTipBool) = (true, false);
        Game.Control.ShowGameReadyUI();
        var start = Screen.WaitFor<GameReadyUI>().Get("StartGame");
        // Far too short to read the explanation, so the start must not mark it as seen:
        // ClockTipBool stays false and the helper can be explained another time.
        App.Advance(0.1);

        Pilot.Tap(start);

        Game.Until(() => Game.IsInLevel);
        App.Advance(1);
        Assert.False(Game.Player.ClockTipBool);
    }

    /// <summary>
    /// Both helpers are still unexplained, so the window first explains the Thunder and then the
    /// clock. The same tap beside them chooses the Thunder in FreeMagnetUI and nothing in
    /// GameReadyUI.
    /// </summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_tap_beside_the_helper_that_is_explained_chooses_it_only_before_another_attempt_and_Escape_never(bool isAgain)
    {
        using var game = isAgain ? Board.Open(10) : Game.AtHome(10);
        Game.Player.MagnetTipBool = Game.Player.ClockTipBool = false;
        if (isAgain)
            Game.Control.RestartGame();
        else
            Game.Control.ShowGameReadyUI();
        BaseUI window = isAgain ? Screen.WaitFor<FreeMagnetUI>() : Screen.WaitFor<GameReadyUI>();
        App.Advance(2);

        // A point in the middle near the top edge, away from the helper itself.
        Pilot.Tap(new Vector2(View.Width / 2, 20));
        App.Advance(1);
        Assert.Equal((isAgain, false), (Game.Control.IsUseGameStarThunder, Game.Player.USE_CLOCK));
        // The tap has moved on to the second explanation. Escape then ends it without choosing the
        // clock, and the mask goes away.
        Assert.True(window.Get("TipsClock").Active);
        Pilot.Hit(Key.Escape);
        App.Advance(1);
        Assert.Equal((isAgain, false), (Game.Control.IsUseGameStarThunder, Game.Player.USE_CLOCK));
        Assert.False(window.Get("Mask").Active);
    }

    /// <summary>
    /// Four lives become 3 and one becomes 0. Without a life the attempt costs nothing and the
    /// count stays at 0 instead of going below it.
    /// </summary>
    [Theory]
    [InlineData(4, 3)]
    [InlineData(1, 0)]
    [InlineData(0, 0)]
    public void A_lost_level_costs_one_life_if_the_player_leaves_before_the_next_attempt(int lives, int left)
    {
        using var game = Game.AtHome(level: 5);
        Game.Player.HpValue = lives;
        Game.Player.MagnetTipBool = Game.Player.ClockTipBool = true;
        Game.Control.StartGame();
        Screen.WaitFor<GamePlayUI>();
        App.Advance(1);

        Game.Control.OnGameFail();
        // The title already names the lives that remain: "XX" is replaced by 3 in the first case,
        // and with 0 left another text is used.
        Assert.Equal(Screen.Words(left > 0 ? "Restart.Lives" : "Restart.Free").Replace("XX", $"{left}"), Screen.Text<FreeMagnetUI>("title"));
        Assert.StartsWith("LVL.", Screen.Text<FreeMagnetUI>("LevelText_1"));
        Screen.Tap<FreeMagnetUI>("GameReadyCloseBtn");

        Screen.WaitFor<MainMenuUI>();
        Assert.Equal(left, Game.Player.HpValue);
    }

    /// <summary>
    /// The lives are read inside the level, and neither the failure nor the end of the program may
    /// change them. Closing here quits at once, unlike during play, while the killed case restarts
    /// without any request to close.
    /// </summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Ending_the_program_before_the_next_attempt_costs_no_life(bool isKilled)
    {
        using var game = Game.InLevel(5);
        var (lives, quits) = (Game.Player.HpValue, 0);
        App.Quitting += () => quits++;
        Game.Control.OnGameFail();
        Assert.Equal(Screen.Words("Restart.Lives").Replace("XX", $"{lives}"), Screen.Text<FreeMagnetUI>("title"));
        App.Advance(1);

        if (!isKilled)
        {
            Pilot.Close();
            App.Step();
            Assert.Equal(1, quits);
        }
        game.Restart();
        Assert.Equal(lives, Game.Player.HpValue);
    }

    [Fact]
    public void Before_a_level_helpers_are_chosen_and_spent_by_its_start()
    {
        using var game = Game.AtHome(level: 5);
        Game.Player.MagnetTipBool = Game.Player.ClockTipBool = true;
        Game.Control.ShowGameReadyUI();

        Screen.Tap<GameReadyUI>("prop_2");
        Screen.Tap<GameReadyUI>("StartGame");
        Game.Until(() => Game.Control.GameState == GameState.Gaming && Game.Window<LodingUI>() is null);
        App.Advance(1.5);

        // Only the chosen clock is spent, from 3 to 2, and the Thunder stays at 3.
        Assert.Equal((2, 3), (Game.Player.GetPropCount(PropType.CLOCK), Game.Player.GetPropCount(PropType.Thunder)));
        // Even after 1.5 seconds of waiting more time is left than the level gives in full, so the
        // clock has added some.
        Assert.True(Game.Control.GameProgressTime > Game.Control.GameDuration);
    }

    [Fact]
    public void Restarting_without_a_life_returns_to_the_pause()
    {
        using var game = Game.InLevel(5);
        Game.Player.HpValue = 0;
        Screen.Tap<GamePlayUI>("BtnPause");

        // Without a life the restart opens the offer of lives instead. Closing that must leave the
        // pause window usable, or the player would be stuck in a paused level.
        Screen.Tap<GameSettingUI>("BtnReset");
        Screen.Tap<GetHPUI>("BtnClose");
        Assert.Equal(GameState.Paused, Game.Control.GameState);
        Screen.Tap<GameSettingUI>("BtnContinue");

        Assert.Equal(GameState.Gaming, Game.Control.GameState);
    }

    [Fact]
    public void A_helper_bought_before_the_first_attempt_is_chosen_for_it()
    {
        using var game = Game.AtHome(level: 10);
        Game.Player.MagnetTipBool = Game.Player.ClockTipBool = true;
        // Adding the negative of the count brings it to 0, so a tap on the helper leads to the
        // purchase.
        Game.Player.AddProp((int)PropType.Thunder, -Game.Player.GetPropCount(PropType.Thunder));
        Game.Player.Coins = 1000;
        Game.Control.ShowGameReadyUI();

        Screen.Tap<GameReadyUI>("prop_1");
        Screen.Tap<BuyPropUI>("BuyProp_3");
        Screen.WaitFor<GameReadyUI>();

        // The purchase also chooses the helper, with no second tap on prop_1.
        Assert.True(Game.Control.IsUseGameStarThunder);
    }

    [Fact]
    public void A_helper_bought_before_the_next_attempt_is_chosen_for_it()
    {
        using var game = Board.Open(level: 10);
        Game.Player.MagnetTipBool = Game.Player.ClockTipBool = true;
        Game.Player.AddProp((int)PropType.Thunder, -Game.Player.GetPropCount(PropType.Thunder));
        // The first value is the number of helpers in the pack and the second its price, as the
        // checks below use them. The coins are set to exactly that price.
        var pack = Game.Player.getPropConfig((int)PropType.Thunder)!.wholesalePrice;
        Game.Player.Coins = pack[1];
        Game.Control.RestartGame();

        Screen.Tap<FreeMagnetUI>("prop_1");
        Screen.Tap<BuyPropUI>("BuyProp_3");
        Game.Until(() => Game.Window<BuyPropUI>() is null);
        // Choosing doesn't spend: the whole pack is still there until StartGame takes one from it.
        Assert.Equal(pack[0], Game.Player.GetPropCount(PropType.Thunder));
        Screen.Tap<FreeMagnetUI>("StartGame");
        App.Advance(4);

        Assert.Equal(pack[0] - 1, Game.Player.GetPropCount(PropType.Thunder));
    }

    [Fact]
    public void Coins_of_a_streak_are_left_out_until_their_gift_is_collected()
    {
        using var game = Game.InLevel(20);
        ConfigMgr.Instance.dicActivityTime[2].ActivityReward = [1];
        // One win short of the reward, so the win below completes the streak.
        Activities.CurrentContinuousCount = ActivityModel.WinsForReward - 1;
        // Worked out before the win, which moves the player on to the next level and with it to
        // other coins. It holds the level's own coins but not the gift.
        var coins = $"{Game.Player.Coins + Game.Player.CurLeveCfg.coin:N0}";

        Game.Control.OnGameSuccess();
        var counter = Screen.WaitFor<GameStarUI>().Get("Coins").Named<Label>("Count")!;
        App.Advance(5);
        Assert.Equal(coins, counter.Text);

        Screen.Tap<GameStarUI>("BtnStart");
        Screen.WaitFor<CommonRewardUI>();
        // The gift window is open but not yet collected, so the counter at home must still show
        // the same sum.
        Assert.Equal(coins, Screen.Text<MainMenuUI>("TxtCoin"));
    }

    [Theory]
    [InlineData("BtnStart")]
    [InlineData("BtnClose")]
    public void A_won_level_ends_at_home(string button)
    {
        using var game = Game.InLevel(4);
        var coins = Game.Player.Coins;
        // Sets the clock to exactly two thirds of the level's time, for example 120 of 180, before
        // more is given.
        Game.Control.GameProgressTime = Game.Control.GameDuration * 2 / 3;
        Game.Control.Run.Rules.Clock.Give(10); // for the third star

        Game.Control.OnGameSuccess();
        Assert.Equal(3, Activities.StarCount);
        var isLeft = false;
        // Added to the handlers already there, so that the window's own way home still runs.
        Screen.WaitFor<GameStarUI>().CloseAction += () => isLeft = true;
        App.Advance(2);
        // The coins shown must be what the player really gained, taken as the difference to the
        // count before the win.
        Assert.Equal(($"3/{Activities.StarBox.Star}", $"+{Game.Player.Coins - coins}"), (Screen.Text<GameStarUI>("TxtChest"), Screen.Text<GameStarUI>("TxtCoin")));
        Screen.Tap<GameStarUI>(button);

        Screen.WaitFor<MainMenuUI>();
        Assert.True(isLeft);
        Assert.Equal(5, Game.Player.CurLevel);
        Assert.True(Game.Player.Coins > coins);
    }
}
