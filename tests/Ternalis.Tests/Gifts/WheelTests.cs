/*
 * Tests the wheel of fortune at two levels: the draw itself through TurntableModel, and the window
 * FTurntableUI with its arrow, its offers and the chest that fills up spin by spin. Opening the
 * window uses the free spin of the day at once, so Open() already changes the player's wealth and
 * both counters. Tests that need a certain state therefore set the counters before they call it.
 * Wealth() is compared before and after to see whether something was paid.
 */
using System.Numerics;
using Brevonet;
using Diorama;
using Diorama.Tools;
using Diorama.Ui;
using Ternalis.Tests.Windows;
using Ternalis.UI.MainMenu;

namespace Ternalis.Tests.Gifts;

public sealed class WheelTests
{
    private static TurntableModel Wheel => Models.Get<TurntableModel>();

    private static TurntableAwardConfigManager Awards => TurntableAwardConfigManager.Instance;

    [Fact]
    public void Every_award_can_be_won_but_none_three_times_in_a_row()
    {
        using var game = Game.AtHome();
        // With 2000 draws each of the eight awards turns up practically for certain, even a rare
        // one.
        var won = Enumerable.Range(0, 2000).Select(_ => Wheel.Spin()).ToArray();

        Assert.Equal(Enumerable.Range(0, 8), won.Distinct().Order());
        // Lines up each draw with the two after it, so that every run of three in a row is looked
        // at, overlapping ones too.
        Assert.DoesNotContain(won.Zip(won.Skip(1), won.Skip(2)), three => three.First == three.Second && three.Second == three.Third);
        // The upper end of a range belongs to it: 1 and 220 both give award 0, 221 is the first
        // number of award 1, and 1000 still gives the last award.
        Assert.Equal([0, 0, 1, 7], new[] { 1, 220, 221, 1000 }.Select(Awards.GetTurntableAwardIndexByProbaly));
    }

    [Theory]
    [InlineData(0, "free", "enough")]
    [InlineData(1, "video", "enough")]
    [InlineData(3, "video", "limit")]
    public void The_wheel_offers_what_is_left_of_the_day(int spins, string condition, string finish)
    {
        using var game = Game.AtHome();
        Wheel.TodayLuckDrawNumber = spins;
        var window = Open();

        // The wheel uses a free spin as soon as it opens.
        Assert.Equal(Math.Max(1, spins), Wheel.TodayLuckDrawNumber);
        // With 0 spins the window still shows the free page although that spin is used by now.
        // With 1 a video is asked for, and with 3 the limit of the day is reached.
        Assert.Equal((condition, finish), (window.sceneObject.State("Condition")!.Page, window.sceneObject.State("FinishTimes")!.Page));
    }

    [Fact]
    public void The_arrow_points_at_what_was_won()
    {
        using var game = Game.AtHome(boot: Game.WatchVideos);
        var window = Open();
        var arrow = window.Get<UiNode>("turntableArrow");
        for (var spin = 1; spin <= 2; spin++)
        {
            // The first spin is free and starts by itself. The second has to be asked for with the
            // video button, which works because the game was booted with videos to watch.
            if (spin > 1)
                Pilot.Tap(window.sceneObject.Named<Button>("btnVideo")!);
            Game.Until(() => Wheel.TodayLuckDrawNumber == spin);
            App.Advance(10);

            // Judges by what the player sees: the award whose icon lies nearest to the arrow's
            // middle once the wheel has had ten seconds to stop.
            var nearest = window.Get<UiNode>("turntableAwardList").All<Picture>().Where(picture => picture.Name == "awardIcon").MinBy(icon => Vector3.Distance(icon.Middle, arrow.Middle))!;
            // The places in the window are counted from 1 and the awards from 0, so award 0
            // belongs to turntableAward_1.
            Assert.Equal($"turntableAward_{Wheel.indexDic.Keys.Single() + 1}", nearest.Parent!.Name);
        }
    }

    [Theory]
    [InlineData(0.5)]
    [InlineData(10)]
    public void A_spin_pays_and_counts_once_whenever_the_window_is_closed(double seconds)
    {
        using var game = Game.AtHome();
        var before = Wealth();
        var window = Open();
        // Taken right after opening, long before the wheel stops. The prize must be in it already,
        // because later it is compared with the wealth after closing.
        var after = Wealth();
        App.Advance(seconds);
        window.CloseUI();
        App.Advance(8);

        Assert.NotEqual(before, after);
        Assert.Equal(after, Wealth());
        Assert.Equal((1, 1), (Wheel.TodayLuckDrawNumber, Wheel.OpenBoxCount));
    }

    [Fact]
    public void Home_shows_endless_lives_only_after_the_wheel()
    {
        using var game = Game.AtHome();
        var window = Open();
        Game.Player.AddInfiniteHp(1800);
        App.Advance(2);
        var home = Game.Window<UI.MineGameMain.MainMenuUI>()!;
        // The endless lives are running already, but home must keep the old text until the window
        // is closed, or it would give the prize away.
        Assert.True(home.Get("TxtHp").Active);

        window.CloseUI();
        App.Advance(2);
        Assert.False(home.Get("TxtHp").Active);
    }

    [Fact]
    public void The_last_spin_opens_a_chest_and_the_next_day_everything_begins_anew()
    {
        using var game = Game.AtHome();
        Wheel.OpenBoxCount = Wheel.OpenBoxNeeded;
        Open();
        Screen.WaitFor<TurnTableBoxUI>();
        // Read when the chest's window is there, so its content is already paid and collecting
        // must add nothing.
        var wealth = Wealth();
        Screen.Tap<TurnTableBoxUI>("collectBtn");
        App.Advance(5);

        Assert.Null(Game.Window<TurnTableBoxUI>());
        Assert.Null(FUIManager.Instance.Get<FTurntableUI>());
        // The chest takes the full count away, and the spin that opened the window counts as the
        // first one for the next chest.
        Assert.Equal((wealth, 1), (Wealth(), Wheel.OpenBoxCount));
        Assert.Equal($"{Game.Player.Coins:N0}", Screen.Text<UI.MineGameMain.MainMenuUI>("TxtCoin"));

        Clock.SetWall(Clock.Wall.AddDays(1));
        App.Advance(2);
        Assert.Equal((0, 0), (Wheel.TodayLuckDrawNumber, Wheel.OpenBoxCount));

        // A full chest is kept.
        Wheel.OpenBoxCount = Wheel.OpenBoxNeeded;
        Clock.SetWall(Clock.Wall.AddDays(1));
        App.Advance(2);
        // Midnight clears a chest that is partly filled, as above, but not one that is full and
        // still unopened.
        Assert.True(Wheel.IsBoxFull);
    }

    private static FTurntableUI Open()
    {
        var window = FUIManager.Instance.Show<FTurntableUI>();
        // The window loads over several frames, and its nodes can't be relied on before that.
        Game.Until(() => window.IsLoaded);
        return window;
    }

    /// <summary>
    /// Prizes may be coins, helpers or endless lives. A change in any of the three makes the tuples
    /// differ, whichever prize was drawn.
    /// </summary>
    private static (int, int, DateTime) Wealth() => (Game.Player.Coins, Game.Helpers, Game.Player.InfiniteHpEnd);
}
