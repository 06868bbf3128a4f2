/*
 * Plays the ring-throwing level from start to end: winning, failing, the tutorial, cancelled
 * throws, and leaving midway. Open starts a game at home with scripted video answers and calls
 * Begin, which enters the level through its start window. Throw and Pull then act as a finger on
 * the screen, and the tests read the outcome from the rules, the model and the windows. Rings fly
 * in simulated time, so a test must advance the clock or wait with Game.Until before it checks a
 * landing.
 */
using System.Numerics;
using Diorama;
using Diorama.Bodies;
using Diorama.Tools;
using Diorama.Ui;
using Ternalis.Tests.Windows;
using Ternalis.UI.MainMenu;
using Ternalis.UI.MineGameMain;
using VyrSDK;

namespace Ternalis.Tests.Match.Rings;

public sealed class RingLevelTests
{
    /// <summary>
    /// A fraction of the screen's width and height, so that it suits every window size.
    /// </summary>
    private static readonly Vector2 Finger = new(0.5f, 0.2f);

    /// <summary>
    /// The number the game passed with its last request for a video. Watch must send the same one
    /// back.
    /// </summary>
    private static int _video;

    private static RingModel Model => Models.Get<RingModel>();

    private static RingManager Thrower => RingManager.Instance!;

    private static RingRules Rules => Thrower.Rules;

    private static int Count => Model.GetRingLevelConfig().RingCount;

    [Fact]
    public void Ringing_every_toy_wins_the_prize_once()
    {
        using var game = Open();
        var (level, lives, coins) = (Game.Player.CurLevel, Game.Player.HpValue, Game.Player.Coins);

        RingAll();
        Game.Until(() => Game.Window<RingStarUI>()?.Await().IsCompleted == true);
        App.Advance(1);
        // Winning by itself changes neither level, lives nor coins. The prize comes only after the
        // video below.
        Assert.Equal((level, lives, coins), (Game.Player.CurLevel, Game.Player.HpValue, Game.Player.Coins));
        Watch(Game.Window<RingStarUI>()!.Get("BtnAd"));
        Game.Until(() => Game.IsAtHome);

        Assert.Equal(coins + 60, Game.Player.Coins);
        Assert.True(Model.IsLock);
    }

    [Fact]
    public void A_video_after_the_last_ring_fills_board_and_pole_again()
    {
        using var game = Open();
        // Counts from the number at the start, so exactly that many rings are thrown, all to a
        // spot away from the toys.
        for (var rings = Rules.RingsLeft; rings > 0; rings--)
            Throw(new Vector3(9, 0, 12));
        Game.Until(() => Game.Window<SpecialFailUI>()?.Await().IsCompleted == true);
        App.Advance(1);

        Watch(Game.Window<SpecialFailUI>()!.Get("BtnAD"));
        Game.Until(() => Game.Window<SpecialFailUI>() is null && Game.Control.GameState == GameState.Gaming);

        Assert.Equal((Count, 12), (Rules.RingsLeft, Rules.Places.Count(place => !place.IsRinged)));
    }

    [Fact]
    public void A_ring_thrown_so_high_that_it_lands_after_the_last_one_ends_the_level_too()
    {
        using var game = Open();
        while (Rules.RingsLeft > 2)
            Throw(new Vector3(9, 0, 12));
        // Gives the earlier rings time to come to rest, so that only the next two are in the air.
        App.Advance(8);

        // This ring goes far up with the second-last throw. The last one, aimed at a toy, lands
        // before it.
        Pull(new Vector2(0, 1000));
        Throw(Rules.Places[0].Spot);

        Game.Until(() => Rules.Places[0].IsRinged);
        Assert.Equal(0, Rules.RingsLeft);
        Game.Until(() => Game.Control.GameState == GameState.Fail);
        // The level may fail only when no ring is moving any more. Children without a RingItem
        // don't match the pattern and are passed over.
        Assert.DoesNotContain(Thrower.ringContent.Children, static ring => ring.Get<RingItem>() is { IsAtRest: false });
    }

    [Fact]
    public void Giving_up_is_asked_twice_and_costs_nothing_else()
    {
        using var game = Open();
        Game.Player.MagicBoxLevel = 2;
        GameControl.I.LoseRings();
        Game.Until(() => Game.Window<SpecialFailUI>()?.Await().IsCompleted == true);
        App.Advance(1);
        var giveUp = Game.Window<SpecialFailUI>()!.Get("BtnClose");

        Pilot.Tap(giveUp);
        App.Advance(0.1);
        // A double click must count once.
        Pilot.Tap(giveUp);
        App.Advance(0.5);
        // Had the quick second tap counted, the window would be closing or gone instead of showing
        // its second question.
        Assert.True(Game.Window<SpecialFailUI>()?.Get("Talk_2").Active);
        Pilot.Tap(giveUp);
        Game.Until(() => Game.IsAtHome);

        Assert.Equal((2, false), (Game.Player.MagicBoxLevel, Model.IsLock));
    }

    [Fact]
    public void The_first_ring_that_counts_makes_another_try_cost_a_video_however_the_player_leaves()
    {
        using var game = Open();
        Assert.False(Model.IsLost);
        Throw(new Vector3(9, 0, 12));

        Screen.Tap<RingPlayUI>("BtnPause");
        // After a ring that counted, the pause window must not offer a free restart.
        Assert.False(Screen.Shows<GameSettingUI>("BtnReset"));
        Screen.Tap<GameSettingUI>("BtnHome");
        Assert.Equal(Screen.Words("Leave.Rings"), Screen.Text<StayQuitUI>("TxtLoss"));
        game.Restart(TimeSpan.FromMinutes(1));
        // The loss has to be saved, as it must outlast a restart of the game.
        Assert.True(Model.IsLost);

        // Doesn't use Begin, which would clear IsLost and press the free start button. Here the
        // way in is the video button, and entering clears the mark.
        SpecialLevelUI.Open();
        Screen.WaitFor<SpecialLevelUI>();
        App.Advance(1);
        Watch(Game.Window<SpecialLevelUI>()!.Get("VideoBtn"));
        Game.Until(() => RingManager.Instance is not null);
        Assert.False(Model.IsLost);
    }

    [Fact]
    public void A_new_player_throws_for_nothing_until_he_hits()
    {
        using var game = Open(isFirst: true);
        App.Advance(1);
        Assert.True(Game.Window<RingPlayUI>()!.Get("LeadIcon_1").Active);

        // Aims far to the side, but during the tutorial all throws go straight ahead.
        Throw(new Vector3(-5.8f, 0, -4.6f));
        App.Advance(2);

        // The hit ends the tutorial and cost no ring. The next throw, aimed just the same, does
        // cost one.
        Assert.Equal((Count, 1, false), (Rules.RingsLeft, Rules.HitsInARow, Model.RingLead));
        Assert.False(Game.Window<RingPlayUI>()!.Get("LeadIcon_1").Active);
        Throw(new Vector3(-5.8f, 0, -4.6f));
        Assert.Equal(Count - 1, Rules.RingsLeft);
    }

    [Fact]
    public void A_pull_as_long_as_the_one_that_new_players_are_shown_hits()
    {
        using var game = Open(isFirst: true);
        var hand = Game.Window<RingPlayUI>()!.Get("Hand");
        var heights = new List<float>();
        // Follows the hand for 40 steps of 0.05 seconds, two seconds in all. The distance between
        // its highest and lowest point is the pull that the player is shown.
        for (var i = 0; i < 40; i++)
        {
            App.Advance(0.05);
            heights.Add(hand.LocalPosition.Y);
        }

        Pull(new Vector2(0, heights.Max() - heights.Min()));
        App.Advance(2);

        Assert.False(Model.RingLead);
    }

    [Theory]
    [InlineData(150)]
    [InlineData(600)]
    public void A_new_player_who_always_pulls_too_little_or_too_far_hits_in_the_end(float pull)
    {
        using var game = Open(isFirst: true);

        // Twelve equal pulls, each with three seconds to land. The tutorial mark goes off with the
        // first hit, so it tells whether any pull hit.
        for (var i = 0; i < 12; i++)
        {
            Pull(new Vector2(0, pull));
            App.Advance(3);
        }

        Assert.False(Model.RingLead);
    }

    [Fact]
    public void A_pull_that_is_cut_off_throws_nothing()
    {
        using var game = Open();
        var toy = Rules.Places[3].Spot;

        Aim(toy);
        Assert.NotNull(Thrower.line.Flight);
        // Bringing the finger back to where it started makes the pull zero, so letting go must
        // throw nothing.
        Pilot.MoveTo(Finger * new Vector2(View.Width, View.Height));
        App.Advance(0.1);
        Pilot.Release();
        App.Advance(0.1);
        Assert.Equal((Count, null), (Rules.RingsLeft, Thrower.line.Flight));

        Aim(toy);
        // Here the finger is still down when the app loses focus. That must drop the aim too, and
        // not throw once focus returns.
        Pilot.Focus(false);
        App.Advance(0.1);
        Pilot.Focus(true);
        App.Advance(1);
        Assert.Equal((Count, null), (Rules.RingsLeft, Thrower.line.Flight));
        Pilot.Resize(700, 1500);
        Game.Window<GameMaskUI>()!.CloseSelf();
        App.Advance(1);

        // Hold reads the size of the view afresh, so this also shows that aiming works after the
        // resize.
        Throw(toy);
        App.Advance(2);
        Assert.True(Rules.Places[3].IsRinged);
    }

    [Fact]
    public void A_ring_in_the_air_still_counts_when_the_time_ends()
    {
        using var game = Open();
        foreach (var place in Rules.Places.Skip(1).ToList())
            Throw(place.Spot);
        App.Advance(3);
        var clock = Game.Control.Run.Rules.Clock;
        // Aiming and letting go take 0.2 seconds, so one second lets the throw begin in time.
        // Setting 0 right after it ends the time while the ring is in the air.
        clock.Left = 1;
        Throw(Rules.Places[0].Spot);
        clock.Left = 0;

        Game.Until(() => Game.Window<RingStarUI>() is not null);
        Assert.Null(Game.Window<SpecialFailUI>());
    }

    [Fact]
    public void A_ring_that_falls_around_a_toy_by_itself_counts()
    {
        using var game = Open();
        foreach (var beside in (float[])[1.6f, 1.9f, 2.2f, 2.5f])
            foreach (var place in Rules.Places.Where((_, i) => i % 4 == 1).ToList())
            {
                // Keeps the last ring back, so that the level doesn't end during the test. The
                // break leaves only the inner loop, but later rounds stop here at once as well.
                if (Rules.RingsLeft < 2)
                    break;
                // Without help.
                Rules.Hit(new RingPlace(default, ""));
                // Misses the toy by 1.6 to 2.5 on purpose, so that a ring can only get around one
                // by bouncing or sliding.
                Throw(place.Spot + new Vector3(0, 0, beside));
            }
        App.Advance(9);

        // Looks at rings lying low on the board. If the middle of one is within 1.8 of a toy, seen
        // from above, that toy must have been counted.
        foreach (var ring in Thrower.ringContent.Children.Where(ring => ring.Name.StartsWith("ringObj", StringComparison.Ordinal) && ring.Position.Y is > 0 and < 1.5f))
            Assert.DoesNotContain(Rules.Places, place => !place.IsRinged && Vector2.Distance(new(ring.Position.X, ring.Position.Z), new(place.Spot.X, place.Spot.Z)) < 1.8f);
        // At least one ring must have found a toy, or the loop above would have proved nothing.
        Assert.InRange(Rules.Places.Count(place => place.IsRinged), 1, 12);
    }

    [Fact]
    public void A_ring_that_falls_around_a_toy_after_it_has_rested_elsewhere_counts()
    {
        using var game = Open();
        Throw(new Vector3(9, 0, 12));
        var ring = Thrower.ringContent.Children.First(static ring => ring.Name == "ringObj0");
        Game.Until(() => ring.Get<RingItem>()!.IsAtRest);
        App.Advance(0.1);

        (ring.Position, ring.Rotation) = (Rules.Places[0].Spot + new Vector3(0, 4, 0), Quaternion.Identity);
        // The ring that had come to rest now hangs 4 above a toy, level and moving down, so it
        // falls around it without a new throw.
        ring.Get<Solid>()!.Velocity = -Vector3.UnitY;

        Game.Until(() => Rules.Places[0].IsRinged);
    }

    [Fact]
    public void The_last_ring_may_fall_around_the_last_toy_during_a_pause()
    {
        using var game = Open();
        foreach (var place in Rules.Places.Skip(1).ToList())
            Throw(place.Spot);
        App.Advance(3);
        // Uses up rings in the rules alone, with nothing flying, until one is left for the real
        // throw.
        while (Rules.RingsLeft > 1)
            Rules.Throw(null, isFree: false);
        Throw(new Vector3(9, 0, 12));

        Screen.Tap<RingPlayUI>("BtnPause");
        // The last child with a RingItem is the ring just thrown. It is moved over the only toy
        // still free while the pause window is open.
        var ring = Thrower.ringContent.Children.Last(static ring => ring.Get<RingItem>() is not null);
        (ring.Position, ring.Rotation) = (Rules.Places[0].Spot + new Vector3(0, 4, 0), Quaternion.Identity);
        ring.Get<Solid>()!.Velocity = -Vector3.UnitY;
        // Long enough for the ring to fall during the pause. The win must then still show after
        // the player continues.
        App.Advance(7);
        Screen.Tap<GameSettingUI>("BtnContinue");

        Game.Until(static () => Game.Window<RingStarUI>() is not null);
    }

    [Fact]
    public void Leaving_at_any_moment_leaves_nothing_behind()
    {
        using var game = Open();
        // Each wait stops a throw at another moment, from just after release to about two seconds
        // later. Every round tries both a restart and a way home, then enters the level again for
        // the next.
        foreach (var wait in (double[])[0, 0.3, 1.2, 1.9])
        {
            Throw(Rules.Places[5].Spot);
            App.Advance(wait);
            GameControl.I.RestartGame(type: GameType.Ring);
            App.Advance(0.1);
            Assert.Equal(Count, Rules.RingsLeft);
            Throw(Rules.Places[0].Spot);
            App.Advance(wait);
            GameControl.I.Quit();
            Game.Until(() => Game.IsAtHome);
            Begin();
        }
        // The last round has entered the level once more, so it is left here. An ordinary level
        // must then find no ring manager.
        GameControl.I.Quit();
        Game.Until(() => Game.IsAtHome);
        Game.Control.StartGame();
        Game.Until(() => Game.IsInLevel && Board.Items.Count > 0);
        Assert.Null(RingManager.Instance);
    }

    private static Game Open(bool isFirst = false)
    {
        // The video answers are set during boot, so they are there when the game first asks. The
        // ring level and the tutorial mark must be set before Begin, which starts the level with
        // them.
        var game = Game.AtHome(level: 16, boot: () =>
        {
            AndroidClass.Answer("isVideoReadyStatic", () => true);
            AndroidClass.Answer("showVideoStatic", (int flag) => { _video = flag; });
        });
        Model.ApplyRingLevel(new LevelsAConfig { RingLevel = 1 });
        Model.RingLead = isFirst;
        Begin();
        return game;
    }

    private static void Watch(UiNode button)
    {
        // The tap makes the game ask for a video, which fills _video. The message may be built
        // only after that, or it would carry an old number.
        Pilot.Tap(button);
        App.Advance(0.2);
        SDKMessage.Send("afterVideo", $$"""{"videoFlag":"{{_video}}","result":"0"}""");
    }

    /// <summary>
    /// Expects the game to be at home. Clearing IsLost makes the free start button available, even
    /// if an earlier try in the same test was lost.
    /// </summary>
    private static void Begin()
    {
        Model.IsLost = false;
        SpecialLevelUI.Open();
        Game.Until(() => Game.Window<SpecialLevelUI>()?.Await().IsCompleted == true);
        App.Advance(0.3);
        Pilot.Tap(Game.Window<SpecialLevelUI>()!.Get("StartBtn"));
        // The level counts as ready only when the manager exists and the window has finished
        // opening. Before that a pull could go astray.
        Game.Until(() => Game.IsInLevel && RingManager.Instance is not null && Game.Window<RingPlayUI>()?.Await().IsCompleted == true);
        App.Advance(0.5);
    }

    private static void RingAll()
    {
        // Passes over places whose ring is still under way, so that no toy gets a second ring. It
        // returns with rings still in the air, and the caller has to wait for them.
        while (Rules.Places.FirstOrDefault(place => !place.IsRinged && !place.IsAwaited) is { } place)
        {
            Throw(place.Spot);
            App.Advance(0.2);
        }
    }

    /// <summary>
    /// Works backwards from the goal: finds the velocity that carries a ring from the start to the
    /// place under a gravity of 20, then the pull that gives this velocity. The finger stays down,
    /// so the caller must release it.
    /// </summary>
    private static void Aim(Vector3 place) => Hold(RingPull.For(RingFlight.To(place, Thrower.startPos, Thrower.Speed, new Vector3(0, -20, 0)).Velocity));

    /// <param name="pull">In units of the interface.</param>
    private static void Hold(Vector2 pull)
    {
        // On a view of 1000 by 2000 the finger starts at (500, 400). The pull is in interface
        // units and is scaled to pixels before it is added.
        var start = Finger * new Vector2(View.Width, View.Height);
        Pilot.Press(start);
        App.Advance(0.05);
        Pilot.MoveTo(start + pull * View.PixelsPerUnit);
        App.Advance(0.1);
    }

    /// <summary>
    /// For tests that care about the length of the pull itself. Throw does the same for a goal on
    /// the board.
    /// </summary>
    private static void Pull(Vector2 pull)
    {
        Hold(pull);
        Pilot.Release();
        App.Advance(0.05);
    }

    private static void Throw(Vector3 place)
    {
        Aim(place);
        Pilot.Release();
        // Only gets the ring off the finger. Landing takes longer, and the tests wait for it
        // themselves.
        App.Advance(0.05);
    }
}
