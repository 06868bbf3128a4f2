/*
 * Plays levels on the board: picking, clearing and filling the row, props, pauses, restarts and
 * changes of the window. Board.Open waits until the toys have come to rest. Board.Pick then moves
 * toys into the row by letter without a touch, while Board.Tap and Pilot go through the screen and
 * the camera. The row changes at once with a pick, but flights, bursts and the win need
 * App.Advance, so many tests check before and after a short wait and depend on the lengths of
 * these animations.
 */
using System.Numerics;
using Brevonet;
using Diorama;
using Diorama.Bodies;
using Diorama.Inputs;
using Diorama.Scenes;
using Diorama.Tools;
using Ternalis.UI.MainMenu;
using Ternalis.UI.MineGameMain;

namespace Ternalis.Tests.Match;

/// <summary>Letters stand for kinds of toys: A is the first one of the level.</summary>
public sealed class BoardTests
{
    [Theory]
    [InlineData(Key.Space, GameState.GameWin)]
    [InlineData(Key.V, GameState.GameWin)]
    [InlineData(Key.O, GameState.Gaming)]
    public void Developers_end_levels_by_keys_once_the_console_allows_it(Key key, GameState expected)
    {
        using var game = Board.Open(5);
        Pilot.Hit(key);
        App.Advance(1);
        // The key must do nothing yet. More than 3 seconds must be left, or the check of key O
        // below would prove nothing.
        Assert.Equal((GameState.Gaming, true), (Game.Control.GameState, Game.Control.GameProgressTime > 3));

        MineGameConst.Instance.IsTest = true;
        Pilot.Hit(key);
        App.Advance(1);

        // Two of the keys win the level, which takes some time. O only cuts the remaining time to
        // a few seconds, and play goes on.
        if (expected == GameState.GameWin)
            Game.Until(() => Game.Control.GameState == GameState.GameWin);
        else
            Assert.InRange(Game.Control.GameProgressTime, 1, 3);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Toys_that_cannot_be_loaded_are_removed_from_the_targets(bool restarts)
    {
        using var game = restarts ? Board.Open(5) : Game.AtHome(5);
        var row = ConfigMgr.Instance.dicIndentPrefabSize[ConfigMgr.Instance.dicIndentLv[5].Toys.First(toy => toy.Wanted > 0).Id];
        var kind = row.name;
        // No asset has this name, so the toy cannot be loaded. The table must be changed before
        // the start or restart that loads the board.
        row.name = "lost";

        if (restarts)
            Game.Control.RestartGame(checkHp: false);
        else
            Game.Control.StartGame();
        Game.Until(() => ThribleAssetLoad.Instance is { IsComplete: true });
        App.Advance(4);
        Assert.Contains(game.TakeErrors(), error => error.Contains("lost"));
        Assert.DoesNotContain(Board.Items, item => item.myName == kind);
        // A target that cannot be met would make the level impossible to win, so it is set to
        // zero.
        Assert.Equal(0, Game.Control.CleanModelDic["lost"]);

        // Picks one toy of a kind that is still wanted until no target is left, which must win the
        // level without the lost kind.
        while (Game.Control.CleanModelDic.FirstOrDefault(kind => kind.Value > 0).Key is { } wanted)
        {
            Board.Pick(wanted);
            App.Advance(0.3);
        }
        App.Advance(1);
        Assert.Equal(GameState.GameWin, Game.Control.GameState);
    }

    [Fact]
    public void A_press_highlights_and_only_the_release_picks()
    {
        using var game = Board.Open(3);
        var item = Board.Top();

        Pilot.MoveTo(Board.Seen(item));
        App.Advance(0.2);
        Assert.Same(Outlines.Pointed, item.MeshRender.Outline);
        Pilot.Press(Board.Seen(item));
        App.Advance(0.3);
        Assert.Same(Outlines.Selected, item.MeshRender.Outline);
        Assert.Empty(Board.Row);

        // Moves the pointer off the toy before the release, which must cancel the pick.
        Pilot.MoveTo(new Vector2(View.Width / 2, View.Height - 10));
        App.Advance(0.1);
        Pilot.Release();
        App.Advance(0.5);
        Assert.Empty(Board.Row);

        Pilot.Tap(Board.Seen(item));
        App.Advance(0.5);
        Assert.Equal([item], Board.Row);
    }

    [Theory]
    [InlineData(40, true)]
    [InlineData(60, false)]
    public void A_finger_may_miss_by_half_its_width(float pixels, bool picks)
    {
        using var game = Board.Open(1);
        var edge = Board.Seen(Board.Items.First(item => item.myName == "food_1"));
        var camera = GameHelper.GetMainCamera()!;
        // Goes right one pixel at a time until the ray misses the toys, so the tap below is
        // measured from the edge and not from the centre.
        while (Physics.Cast(camera.RayAt(edge), 300, 1u << Consts.LAYER_ITEMS, out _))
            edge.X++;

        // The distances are given for a screen 1080 wide and scaled to the real width. A miss by
        // 40 still picks, one by 60 does not.
        Pilot.Tap(edge + new Vector2(pixels * View.Width / 1080, 0));
        App.Advance(0.3);

        Assert.Equal(picks, Board.Row.Count == 1);
    }

    [Fact]
    public void A_paused_level_stands_still_as_soon_as_the_last_toy_is_upright()
    {
        using var game = Board.Open(9);
        Board.Pick("A");
        App.Advance(1);
        Board.Pick("B");
        // The B has only just been picked. It may finish turning upright during the pause, and
        // after that nothing may move.
        Game.Control.Pause("test");
        App.Advance(1);
        var still = Look();
        var upright = Tops();
        App.Advance(0.3);
        Assert.Equal(still, Look());

        Game.Control.Resume("test");
        App.Advance(0.3);
        // After the pause the strength of the marking and the rotation of the toys must both
        // change again.
        Assert.All(still.Zip(Look()), pair => Assert.NotEqual(pair.First, pair.Second));
        Assert.All(upright.Zip(Tops()), pair => Assert.InRange(Vector3.Distance(pair.First, pair.Second), 0, 0.05f));

        static object[] Look() => [Outlines.Marked.Strength, .. Board.Row.Select(item => item.Node.Rotation)];
        // The upward axis of each toy. It stays the same while a toy spins around it, so a changed
        // rotation with an unchanged axis means that the toy turns without tilting.
        static Vector3[] Tops() => [.. Board.Row.Select(item => Vector3.Transform(Vector3.UnitY, item.Node.Rotation))];
    }

    [Fact]
    public void A_level_fills_a_wide_window_and_follows_it_into_another_shape()
    {
        using var game = Board.Open(9);
        // 1620 by 1080 is wide and 1600 by 1080 is not, so the border lies just below a ratio of
        // 1.5. The sizes alternate to test the change in both directions.
        foreach (var (width, height, isWide) in ((int, int, bool)[])[(1920, 1080, true), (1080, 1920, false), (1620, 1080, true), (1600, 1080, false), (2560, 1080, true)])
        {
            var places = Board.Items.ToDictionary(item => item, item => item.Node.Position);
            Pilot.Resize(width, height);
            App.Advance(1);
            Assert.Equal(isWide, View.IsWide);
            // The heap must stay in its place.
            Assert.All(places, toy => Assert.InRange(Vector3.Distance(toy.Value, toy.Key.Node.Position), 0, 1.5f));
            var screen = GameFrameEntry.GetModule<UIModule>().GetUI<GamePlayUI>()!;
            foreach (var button in (string[])["BtnPause", "BtnNotice", "BtnBack", "BtnReform", "BtnThunder"])
            {
                // The answer is null if the button can be tapped, and otherwise a reason.
                Assert.Null(Pilot.WhyNotTappable(screen.Get(button)));
                Assert.InRange(screen.Get(button).ToScreen().X, 0, View.Width);
            }

            // A real tap shows that touches still find the toys after the change of shape.
            var item = Board.Top();
            Board.Tap(item);
            Assert.Equal(ItemState.Ready, item.State);
            App.Advance(2);
        }

        // Windows also cover the areas beside them.
        ViewQueneManager.Instance.Show<GameSettingUI>();
        App.Advance(1);
        // The last size was a wide one, so this button lies beside the window and must be covered
        // as well.
        Assert.NotNull(Pilot.WhyNotTappable(GameFrameEntry.GetModule<UIModule>().GetUI<GamePlayUI>()!.Get("BtnNotice")));
        Game.Control.GoBackHomeUI(true);
        App.Advance(3);
        // Home is not shown wide, although the window still has a wide shape.
        Assert.False(View.IsWide);
    }

    [Fact]
    public void Hints_appear_after_some_seconds_without_a_pick()
    {
        using var game = Board.Open(9);
        // Five different kinds make no three, so the row stays as it is during the wait.
        Board.Pick("ABCDE");
        var prompts = new List<string>();
        foreach (var message in (string[])[GameEvent.TopBackProp, GameEvent.TopTipProp])
            MsgDispatcher.AddEventListener(message, args => prompts.Add($"{message} {args[0]}"));

        // Nothing may appear after 9.5 seconds. After 12 toys are marked, and after 15.5 both
        // prompts have been sent.
        App.Advance(9.5);
        Assert.Empty(prompts);
        App.Advance(2.5);
        Assert.Contains(Board.Items, item => item.MeshRender.Outline == Outlines.Marked && item.IsOrdinary);
        App.Advance(3.5);
        Assert.Equal([$"{GameEvent.TopBackProp} True", $"{GameEvent.TopTipProp} True"], prompts);
        Board.Pick("F");
        // One pick takes both prompts back at once, the later one first.
        Assert.Equal([$"{GameEvent.TopTipProp} False", $"{GameEvent.TopBackProp} False"], prompts[2..]);
    }

    [Fact]
    public void A_new_player_can_only_tap_what_the_hand_shows_and_wins_with_nine_taps()
    {
        using var game = Board.Open(1);
        // The list is copied because the taps take toys off the board while the loop runs.
        foreach (var guided in Board.Items.Where(item => item.myName == "food_1").ToArray())
        {
            // Taps on the other toys come first, and the guided one must still be there to be
            // picked afterwards.
            foreach (var other in Board.Items.Where(item => item != guided).ToArray())
                Board.Tap(other);
            Assert.DoesNotContain(guided, Board.InRow);
            var count = Board.Items.Count;
            Board.Tap(guided);
            Assert.Equal(count - 1, Board.Items.Count);
        }

        var events = new List<string>();
        LevelMessages.ShowCleared.Listen(_ => events.Add("cleared"));
        LevelMessages.Won.Listen(() => events.Add("won"));
        foreach (var item in Board.Items)
            Board.Tap(item);
        App.Advance(0.5);
        // Only the last two events are compared, since earlier groups also send "cleared". The win
        // must come after the last clearing.
        Assert.Equal(["cleared", "won"], events[^2..]);
        Assert.Equal(GameState.GameWin, Game.Control.GameState);
    }

    [Fact]
    public void Three_alike_leave_the_row_at_once_and_picking_goes_on()
    {
        using var game = Board.Open(5);
        Board.Pick("ABCA");
        // A toy goes next to those like it and not to the end of the row.
        Assert.Equal("AABC", Board.RowText);
        var count = Board.Items.Count;

        Board.Pick("A");
        // No time has passed: the three leave the row with the pick, and their places are free
        // before they are gone from view.
        Assert.Equal("BC", Board.RowText);
        Board.Pick("B");
        Assert.Equal("BBC", Board.RowText);

        App.Advance(1);
        // Counted after the first four picks, so only the third A and the second B are missing.
        Assert.Equal(count - 2, Board.Items.Count);
        Assert.Equal(3, Board.InRow.Count);
        // The toys must also stand in the order of the row, without one still on its way to an
        // older place.
        Assert.Equal(Board.Slots.Row.Items.Select(item => item.Node.Position.X).Order(), Board.Slots.Row.Items.Select(item => item.Node.Position.X));
    }

    [Fact]
    public void A_full_row_fails_unless_the_seventh_makes_a_three()
    {
        using var game = Board.Open(5);
        Board.Pick("AABCDE");
        // The seventh toy completes three A, which leaves BCDE and three free places.
        Board.Pick("A");
        Assert.False(Board.Slots.fail);
        App.Advance(1);

        // A, F and G fill these three places without making a three, so the level fails at once.
        Board.Pick("AFG");
        Assert.True(Board.Slots.fail);
        Assert.False(Board.Slots.Cantouch);

        var last = Board.Row.ToArray();
        // The failure holds a pause under this name, which must end before the toys can move back.
        Game.Control.Resume(nameof(BackHoldUI));
        LevelMessages.Revived.Send();
        // The three toys picked last return to the board, and the four before them stay.
        Assert.Equal("BCDE", Board.RowText);
        Assert.True(Board.Slots.Cantouch);
        App.Advance(3);
        Assert.All(last.Except(Board.Row), item => Assert.Equal((ItemState.Normal, true), (item.State, Board.Items.Contains(item))));
    }

    [Fact]
    public void A_toy_that_comes_back_has_its_size_again_however_soon_it_was_undone()
    {
        using var game = Board.Open(9);
        // Tries an undo after 10 to 16 frames, because a toy changes its size on the way and could
        // keep a size in between.
        for (var frames = 10; frames < 17; frames++)
        {
            var item = Board.Items.First(item => item is { IsOrdinary: true, State: ItemState.Normal });
            var size = item.Node.LocalScale.X;
            Board.Slots.MoveItemToSlot(item);
            App.Advance(frames / 60.0);

            PropMessages.UseFreeUndo.Send();
            App.Advance(0.5);

            Assert.Equal(size, item.Node.LocalScale.X, tolerance: 0.001f);
        }
    }

    [Fact]
    public void A_cube_with_an_undo_saves_a_row_that_fills_up_while_it_bursts()
    {
        using var game = Board.Open(9);
        ThribleAssetLoad.Instance!.CreateModelsAtPos("PropCube/3005");
        // A new cube can be picked only when it has left its first state, so it gets time to land.
        App.Advance(3);
        Board.Pick("ABCDEF");

        Board.Pick("3005");
        App.Advance(0.1);
        // G takes the seventh place before the cube has burst. The row fails now, and the undo
        // from the cube has to take G back and lift the failure.
        Board.Pick("G");
        Assert.True(Board.Slots.fail);
        App.Advance(1);

        Assert.Equal(("ABCDEF", true, null), (Board.RowText, Board.Slots.Cantouch, Game.Window<BackHoldUI>()));
    }

    [Fact]
    public void A_stopwatch_saves_a_level_whose_time_runs_out_while_it_bursts()
    {
        using var game = Board.Open(9);
        ThribleAssetLoad.Instance!.CreateModelsAtPos("PropCube/3002");
        App.Advance(3);
        Game.Player.MagicBoxLevel = 2;

        Board.Pick("3002");
        // Time runs out after the pick but before the burst. The cube then gives 10 seconds, and
        // MagicBoxLevel must show no trace of a loss.
        Game.Control.GameProgressTime = 0;
        App.Advance(1);

        Assert.Equal((GameState.Gaming, 10, 2), (Game.Control.GameState, Game.Control.GameProgressTime, Game.Player.MagicBoxLevel));
    }

    [Fact]
    public void The_level_is_won_half_a_second_after_the_last_wanted_three_has_landed()
    {
        using var game = Board.Open(2);
        // The targets are copied first, since clearing a group changes them.
        foreach (var (kind, groups) in Game.Control.CleanModelDic.ToArray())
            for (var i = 0; i < groups * 3; i++)
                Board.Pick(kind);

        // The win must come between 0.65 and 0.75 seconds after the last pick: up to a quarter of
        // a second for the flight, then half a second.
        App.Advance(0.65);
        Assert.Equal(GameState.GameSettle, Game.Control.GameState);
        App.Advance(0.1);
        Assert.Equal(GameState.GameWin, Game.Control.GameState);
        // Unwanted toys are left over, so a win does not need an empty board.
        Assert.NotEmpty(Board.Items);
    }

    [Fact]
    public void Picking_the_last_wanted_group_wins_even_if_the_row_fills_up_before_it_lands()
    {
        using var game = Board.Open(9);
        Board.Pick("BCDE");
        // Leaves one group of A as the only target, so that three picks decide the level.
        foreach (var kind in Game.Control.CleanModelDic.Keys)
            Game.Control.CleanModelDic[kind] = kind == Board.Kinds[0] ? 1 : 0;

        // The three A leave the row at once, and F, G and H fill the places beside BCDE. The level
        // is already decided, so the full row must not fail it.
        Board.Pick("AAAFGH");
        Assert.Equal(0, Board.Slots.FreePlaces);
        App.Advance(1);

        Assert.Equal(GameState.GameWin, Game.Control.GameState);
        Assert.Null(Game.Window<BackHoldUI>());
    }

    [Fact]
    public void A_pause_in_the_very_moment_of_the_win_leaves_no_window_behind()
    {
        using var game = Board.Open(9);
        foreach (var kind in Game.Control.CleanModelDic.Keys)
            Game.Control.CleanModelDic[kind] = kind == Board.Kinds[0] ? 1 : 0;

        // The pause is asked for in the same frame as the deciding pick, so its window must not
        // stay open over the win.
        Game.Window<GamePlayUI>()!.onClickPause();
        Board.Pick("AAA");
        App.Advance(2);

        Assert.Equal(GameState.GameWin, Game.Control.GameState);
        Assert.Null(Game.Window<GameSettingUI>());
    }

    /// <summary>
    /// A win with a free prop raises the value from 2 to 3, as the player needed nothing from his
    /// stock. With a prop from the stock it falls to 1.
    /// </summary>
    [Theory]
    [InlineData(true, 1)]
    [InlineData(false, -1)]
    public void Only_props_from_the_stock_make_the_next_levels_easier(bool isFree, int change)
    {
        using var game = Board.Open(9);
        var before = Game.Player.DynamicHardLevel = 2;

        PropMessages.UseHint.Send(new PropWish(isFree));
        App.Advance(1);
        Game.Control.OnGameSuccess();

        Assert.Equal(before + change, Game.Player.DynamicHardLevel);
    }

    [Fact]
    public void A_hint_for_an_empty_row_fetches_what_the_level_wants()
    {
        using var game = Board.Open(9);
        var wanted = Game.Control.CleanModelDic.Keys.ToHashSet();
        // Moves the unwanted toys to the start of the list.
        foreach (var item in Board.Items.Where(item => wanted.Contains(item.myName)).ToArray())
            item.SetParent(Board.Slots.Container_Remove);
        foreach (var item in Board.InRow)
            item.SetParent(Board.Slots.Container);

        PropMessages.UseHint.Send(new PropWish(IsFree: true));

        // The toys are on their way as soon as the message has been sent.
        Assert.Equal(3, Board.InRow.Count);
        Assert.All(Board.InRow, item => Assert.Contains(item.myName, wanted));
    }

    [Fact]
    public void Cubes_coins_and_finds_vanish_alone_and_do_their_work()
    {
        using var game = Board.Open(5);
        ThribleAssetLoad.Instance!.CreateModelsAtPos("Collect/Coin");
        ThribleAssetLoad.Instance.CreateModelsAtPos("Collect/Collect1");
        ThribleAssetLoad.Instance.CreateModelsAtPos("PropCube/3004");
        App.Advance(0.5);
        var (coin, cube) = (Board.Items.Single(item => item.myName == "Coin"), Board.Items.Single(item => item is { myName: "3004", State: ItemState.Ready }));
        // The cube is still in the state Ready half a second after its creation, and this pick of
        // the coin comes just as early. The coin is picked again later but may count only once.
        Board.Slots.MoveItemToSlot(coin);
        Assert.Empty(Board.Row);

        App.Advance(2);
        Board.Slots.MoveItemToSlot(coin);
        Board.Slots.MoveItemToSlot(Board.Items.Single(item => item.myName == "Collect1"));
        Board.Slots.MoveItemToSlot(cube);
        Assert.Empty(Board.Row);
        App.Advance(0.3);
        Assert.Equal((1, 1), (Game.Control.CoinCollectCount, Game.Control.ModelCollectCount));
        Assert.Equal((false, false), (coin.IsAlive, cube.IsAlive));
        // The cube 3004 works like a hint and fetches three toys, while the cube, the coin and the
        // find take no place in the row.
        Assert.Equal(3, Board.InRow.Count);
    }

    [Fact]
    public void A_cube_that_bursts_during_a_pause_acts_when_play_goes_on()
    {
        using var game = Board.Open(9);
        ThribleAssetLoad.Instance!.CreateModelsAtPos("PropCube/3004");
        App.Advance(3);

        Board.Pick("3004");
        Game.Control.Pause("settings");
        // A second is longer than the burst needs, so only the pause can be holding the effect
        // back.
        App.Advance(1);
        Assert.Empty(Board.InRow);
        Game.Control.Resume("settings");
        App.Advance(0.1);

        Assert.Equal(3, Board.InRow.Count);
    }

    [Fact]
    public void A_find_on_its_way_to_the_counter_goes_with_its_attempt()
    {
        using var game = Board.Open(9);
        ThribleAssetLoad.Instance!.CreateModelsAtPos("Collect/Coin");
        App.Advance(3);
        var plate = Game.Window<GamePlayUI>()!.Get("PnlCoinCollect");
        var parts = plate.Children.Count;

        Board.Pick("Coin");
        App.Advance(0.5);
        // The flying coin is a child of the plate, which is why the children are counted.
        Assert.Equal(parts + 1, plate.Children.Count);
        Game.Control.RestartGame(checkHp: false);

        // No time passes after the restart: the coin must be gone at once, or it could arrive in
        // the new attempt.
        Assert.Equal(parts, plate.Children.Count);
    }

    [Fact]
    public void Restarts_in_the_middle_of_everything_leave_a_whole_level()
    {
        using var game = Board.Open(9);
        var expected = Game.Control.CurIndentLvConfig.Toys.Sum(toy => toy.Groups * LevelRules.GroupSize);
        for (var i = 0; i < 10; i++)
        {
            Board.Pick("AAABCD");
            PropMessages.UseFreeUndo.Send();
            PropMessages.UseFreeThunder.Send(new PropWish(IsFree: true));
            // Waits from 0 to 0.9 seconds, so that the restarts meet the flights, the undo and the
            // thunder at different stages.
            App.Advance(0.1 * i);
            Game.Control.RestartGame(checkHp: false);
        }

        App.Advance(5);
        // Toys left from an old attempt would make too many, and toys that were not put back would
        // make too few.
        Assert.Equal(expected, Board.Items.Count(item => item.IsOrdinary));
        Assert.All(Board.Items, item => Assert.Equal(ItemState.Normal, item.State));
        Assert.Empty(Board.InRow);
    }

    [Fact]
    public void The_fan_spares_toys_that_match_the_row_and_keeps_all_on_the_board()
    {
        using var game = Board.Open(9);
        Board.Pick("AB");
        App.Advance(0.5);
        var places = Board.Items.ToDictionary(item => item, item => item.Node.Position.Y);

        PropMessages.UseFan.Send(new PropWish(IsFree: true));
        var waiting = Board.Row.Select(item => item.myName).ToHashSet();
        // Checked before a frame passes, while the speed is still what the fan gave. Toys like
        // those in the row may get only a small push upwards.
        Assert.All(places.Keys.Where(item => waiting.Contains(item.myName)), item => Assert.True(item.Body.Velocity.Y < 20));
        App.Advance(0.2);
        // At least one toy must fly up clearly, or a fan that did nothing would pass the test.
        Assert.Contains(places, place => place.Key.Node.Position.Y > place.Value + 5);

        App.Advance(8);
        Assert.All(Board.Items, item => Assert.InRange(item.Node.Position.Y, 0, 12));
    }

    [Fact]
    public void Toys_return_to_the_board_after_leaving_it_or_resizing_the_window()
    {
        using var game = Board.Open(5);
        Board.Pick("A");
        // Taken after the pick, so the A in the row does not belong to the set.
        var items = Board.Items.ToHashSet();
        App.Advance(20);
        // Puts four toys at -45, -15, 15 and 45 across and up to 75 high, some of them far outside
        // the board.
        foreach (var (index, item) in items.Take(4).Index())
            item.Node.Position = new Vector3((index - 1.5f) * 30, index * 25, 0);

        Pilot.Resize(900, 900);
        App.Advance(1);
        Pilot.Resize(700, 1800);
        App.Advance(4);

        var slot = Stage.Find("slot_1")!.Position;
        // The slots move with the shape of the window, and a toy in the row must follow its slot.
        Assert.True(Vector3.Distance(slot, Board.Row[0].Node.Position) < 2);
        var board = BoardArea.Within(Game.Player.GameWall);
        // No toy may be lost or replaced on the way back: the same objects must be there.
        Assert.True(items.SetEquals(Board.Items));
        Assert.All(items, item => Assert.Equal((true, true), (MathF.Abs(item.Node.Position.X) < board.Right, item.Node.Position.Z > board.Near && item.Node.Position.Z < board.Far)));
        Assert.All(items, item => Assert.InRange(item.Node.Position.Y, 0, 12));
    }

    [Fact]
    public void A_chain_of_combos_ends_when_its_bar_has_run_empty()
    {
        using var game = Board.Open(5);
        var shown = new List<int>();
        LevelMessages.Combo.Listen(shown.Add);
        for (var i = 0; i < 6; i++)
        {
            Game.Control.OnComboTrigger(false);
            App.Advance(0.5);
        }

        // Half a second has already passed since the last combo, so the chain must last 2.7
        // seconds and be over after 2.9.
        App.Advance(2.2);
        Assert.Equal([1, 2, 3, 4, 5, 6], shown);
        App.Advance(0.2);
        Assert.Equal(-1, shown[^1]);
    }

    [Fact]
    public void The_thunder_of_the_start_strikes_after_two_seconds_and_is_paid()
    {
        using var game = Game.AtHome(9);
        Game.Control.IsUseGameStarThunder = true;
        Game.Control.StartGame();
        Game.Until(() => Game.IsInLevel);
        App.Advance(1);
        // Counted one second into the level, before the strike, which comes after two.
        var (count, thunders) = (Board.Items.Count, Game.Player.GetPropCount(PropType.Thunder));

        App.Advance(2);

        Assert.Equal(thunders - 1, Game.Player.GetPropCount(PropType.Thunder));
        // The config gives the number of groups that are struck, so a value of 2 would take six
        // toys off the board.
        Assert.Equal(count - 3 * Game.Player.getPropConfig((int)PropType.Thunder)!.itemvalue, Board.Items.Count);
    }
}
