/*
 * Tests toys that drop into the row by themselves and a cloud that hides toys, first through the
 * timers and the rule behind them, then in levels 24 and 29. The level tests wait with Game.Until
 * for a change in Board.Slots and then look at the matching node of GamePlayUI. Begin marks the
 * explanations as seen, because an open one holds the clock and the toys back.
 */
using Diorama;
using Diorama.Tools;
using Diorama.Ui;
using Ternalis.Tests.Match;
using Ternalis.UI.MainMenu;
using Ternalis.UI.MineGameMain;

namespace Ternalis.Tests.Levels;

/// <summary>Levels in which toys fall into the row by themselves, and levels with a cloud that hides toys.</summary>
public sealed class HardLevelTests
{
    private const int WithFalling = 24;
    private const int WithCloud = 29;

    [Fact]
    public void A_toy_falls_when_its_time_is_over_and_the_next_one_has_the_full_time()
    {
        // The first tick returns the full interval and 0 takes a tick of its own, so an interval
        // of 3 makes rounds of four ticks.
        var timer = new FallTimer(interval: 3);

        Assert.Equal([3, 2, 1, 0, 3, 2], Times(6, timer.Tick));
    }

    [Fact]
    public void The_cloud_comes_and_leaves_in_time()
    {
        // A tick returns the seconds left to the next change: the first is second 1, one before
        // the opening at 2. Seconds 6 and 7 both give 0, one for an opening and one for a closing,
        // and -2 follows when both lists are used up.
        var times = new ShelterTimes(opens: [2, 6], closes: [4, 7]);

        Assert.Equal([1, 0, 1, 0, 1, 0, 0, -2], Times(8, times.Tick));
        Assert.False(times.IsOpen);
    }

    /// <summary>
    /// With one free place, two alike in the row make a three and clear, while one alike leaves the
    /// toy in the last place. A toy that is not ordinary clears even with none alike.
    /// </summary>
    [Theory]
    [InlineData(true, 0, 7, Arrival.Stays)]
    [InlineData(true, 2, 1, Arrival.Clears)]
    [InlineData(true, 1, 1, Arrival.FillsRow)]
    [InlineData(false, 0, 1, Arrival.Clears)]
    public void The_effect_of_a_falling_toy_on_the_row_is_foreseen(bool isOrdinary, int alike, int freePlaces, Arrival expected) =>
        Assert.Equal(expected, LevelRules.Foresee(isOrdinary, alike, freePlaces));

    [Fact]
    public void A_toy_is_announced_and_falls_unless_one_like_it_is_taken()
    {
        using var game = Begin(WithFalling);
        Game.Until(() => Board.Slots.fallItem is not null);
        var first = Board.Slots.fallItem!;

        // The player picks the announced toy before it falls.
        Board.Pick(first.myName);
        Assert.Null(Board.Slots.fallItem);

        // Counted after the pick, so the first toy cannot be mistaken for the one that falls
        // later.
        var (picked, sign) = (Board.Row.Count, Game.Window<GamePlayUI>()!.Get("Fall"));
        Game.Until(() => Board.Slots.fallItem is not null);
        var second = Board.Slots.fallItem!;
        Assert.True(sign.Active);
        Game.Until(() => second.State != ItemState.Normal);
        Assert.Null(Board.Slots.fallItem);
        // A toy that is not ordinary vanishes alone and adds nothing to the row, and the test does
        // not fix which kind is announced.
        Assert.True(Board.Row.Count > picked || !second.IsOrdinary);
        App.Advance(0.5);
        Assert.False(sign.Active);
    }

    [Fact]
    public void The_announced_toy_never_covers_one_in_the_row()
    {
        using var game = Begin(WithFalling);
        Game.Until(() => Board.Slots.fallItem is not null);
        var ghost = Game.Window<GamePlayUI>()!.Get("Fall").Named<UiNode>("FallGhost")!;
        Assert.True(ghost.Active);

        Board.Pick("AB");
        // An A belongs next to the A in the row, where the B stands now. The ghost would cover
        // that B, so it has to be hidden.
        Board.Slots.ReceiveFallItem(Board.Items.First(item => item.State == ItemState.Normal && item.myName == Board.Kinds[0]));
        App.Advance(0.1);
        Assert.False(ghost.Active);
    }

    [Fact]
    public void The_announced_toy_stays_above_its_slot_in_a_taller_window()
    {
        using var game = Begin(WithFalling);
        Game.Until(() => Board.Slots.fallItem is not null);
        var height = Height();
        Pilot.Resize(540, 1200);
        App.Advance(0.5);
        Assert.Equal(height, Height(), 1f);

        // The sign belongs to the window and the slot to the scene, so both are converted to
        // screen points. Their distance must stay the same when the window changes shape.
        static float Height() => Game.Window<GamePlayUI>()!.Get("Fall").ToScreen().Y - GameHelper.GetMainCamera()!.ToScreen(Board.Slots.slotList[0].slotTransform.Position).Y;
    }

    [Theory]
    [InlineData(WithFalling)]
    [InlineData(WithCloud)]
    public void Falling_toys_and_clouds_are_explained_once_while_the_clock_waits(int level)
    {
        // Begin would mark the explanations as seen, so the level is entered directly.
        using var game = Game.InLevel(level);
        Game.Until(() => Info() is not null);
        var left = Game.Control.GameProgressTime;
        App.Advance(5);
        Assert.Equal(left, Game.Control.GameProgressTime);
        Assert.Null(Board.Slots.fallItem);

        Info()!.CloseSelf();
        Game.Until(() => Info() is null);
        Game.Control.RestartGame();
        App.Advance(1);
        // A restart asks for the helpers again, and play begins only with this button.
        Game.Window<FreeMagnetUI>()!.Get<Button>("StartGame").Click();
        App.Advance(6);
        Assert.Null(Info());

        static HardInfoUI? Info() => (HardInfoUI?)Game.Window<HardInfo_FallUI>() ?? Game.Window<HardInfo_ShelterUI>();
    }

    [Fact]
    public void The_cloud_drifts_unseen_until_it_comes()
    {
        using var game = Begin(WithCloud);
        var cloud = (UiNode)Game.Window<GamePlayUI>()!.sceneObject.First<CloudMove>()!.Node;
        App.Advance(3);
        // Replaces the level's own times, so that the cloud comes and leaves within a few seconds.
        Board.Slots.SetShelter([2], [5]);
        var place = cloud.Spot;
        Assert.Equal(0, cloud.Opacity);

        Game.Until(() => Board.Slots.IsSheltered);
        // Slightly over a second lets the fade end, since the opacity must be exactly 1 or 0.
        App.Advance(1.1);
        Assert.NotEqual(place, cloud.Spot);
        Assert.Equal(1, cloud.Opacity);

        Game.Until(() => !Board.Slots.IsSheltered);
        App.Advance(1.1);
        Assert.Equal(0, cloud.Opacity);
    }

    [Fact]
    public void A_cloud_carries_a_helper_until_it_is_sent_away()
    {
        using var game = Begin(WithFalling);
        var cloud = VideoCloud.Create(Game.Window<GamePlayUI>()!.sceneObject);
        var node = (UiNode)cloud.Node;
        cloud.Init(PropType.BACK);
        App.Advance(1);
        Assert.Equal(default, node.Spot);

        // The same cloud is used again, so both its page and its place must change with the new
        // helper.
        cloud.Init(PropType.CLOCK);
        App.Advance(1);
        Assert.Equal("005", node.State("Skin")!.Page);
        Assert.NotEqual(default, node.Spot);

        cloud.CloseSelf();
        App.Advance(1.1);
        Assert.False(node.IsAlive);
    }

    private static Game Begin(int level)
    {
        var game = Game.InLevel(level);
        // The explanations would stop the level.
        Game.Player.FallTipBool = Game.Player.ShelterTipBool = true;
        App.Advance(1);
        return game;
    }

    private static int[] Times(int count, Func<int> tick) => [.. Enumerable.Range(0, count).Select(_ => tick())];
}
