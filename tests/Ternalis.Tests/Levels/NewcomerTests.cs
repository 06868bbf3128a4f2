/*
 * Checks what players see after a touch or a reward: a toy that answers, the hand that guides,
 * coins and lightnings that fly to their counters, and the light of the last seconds. The tests
 * cause one event and look at a node at two moments, before and after it should change. The short
 * waits therefore depend on the lengths of the animations.
 */
using System.Numerics;
using Diorama;
using Diorama.Scenes;
using Diorama.Tools;
using Diorama.Ui;
using Ternalis.UI.MineGameMain;

namespace Ternalis.Tests.Levels;

/// <summary>New players get a reaction to every touch, and see where things fly.</summary>
public sealed class NewcomerTests
{
    [Fact]
    public void Toys_that_cannot_be_picked_yet_answer_a_touch()
    {
        using var game = Game.InLevel(1);
        App.Advance(3);
        var item = Stage.Find("container")!.All<Item>().First(item => item.Node.Layer == Consts.LAYER_Backing);
        var size = item.Node.LocalScale;

        var screen = GameHelper.GetMainCamera()!.ToScreen(item.Body.Bounds.Center);
        Pilot.Tap(new Vector2(screen.X, screen.Y));
        // Looks in the middle of the answer, while the size differs. A second later the toy must
        // have its old size and still be unpicked.
        App.Advance(0.15);
        var touched = item.Node.LocalScale;
        App.Advance(1);

        Assert.NotEqual(size, touched);
        Assert.Equal((size, ItemState.Normal), (item.Node.LocalScale, item.State));
    }

    [Fact]
    public void The_hand_appears_at_the_toy_to_tap()
    {
        using var game = new Game();
        LeadHandClick? hand = null;
        Game.Until(() => (hand = UiRoot.Of(UiLayer.UIMain).First<LeadHandClick>()) is not null);

        // Taken in the first frame in which the hand is found. It must be in its place already and
        // not slide there.
        var first = hand!.Node.Position;
        App.Advance(0.1);

        Assert.InRange(Vector3.Distance(first, hand.Node.Position), 0, 0.01f);
    }

    [Fact]
    public void A_coin_flies_to_its_counter_and_counts_there()
    {
        using var game = Game.InLevel(9);
        App.Advance(1);
        var counter = Game.Window<GamePlayUI>()!.Get<Label>("TxtCoinCollectNum");

        // The count is raised before the message, yet the label must show the old number until the
        // coin arrives.
        Game.Control.CoinCollectCount = 1;
        LevelMessages.CoinFound.Send();
        App.Advance(0.3);
        var before = counter.Text;
        App.Advance(0.7);

        Assert.Equal(("0", "1"), (before, counter.Text));
    }

    [Fact]
    public void A_lightning_earned_in_a_level_arrives_where_helpers_are_chosen()
    {
        using var game = Game.InLevel(9);
        App.Advance(1);
        Game.Player.MagnetTipBool = Game.Player.ClockTipBool = true;
        var had = Game.Player.GetPropCount(PropType.Thunder);
        // A message need not earn a lightning, so it is sent until the stock grows, at most 20
        // times.
        for (var i = 0; i < 20 && Game.Player.GetPropCount(PropType.Thunder) == had; i++)
            LevelMessages.LoadLightning.Send();
        Game.GoHome();

        Game.Control.ShowGameReadyUI();
        Game.Until(() => Game.Window<GameReadyUI>() is not null);
        App.Advance(0.7);
        var count = Game.Window<GameReadyUI>()!.Get<Label>("prop_1_Text");
        // The stock has already grown, but the label still shows the old number until the
        // lightning lands.
        var before = count.Text;
        App.Advance(2);

        Assert.Equal(($"{had}", $"{had + 1}"), (before, count.Text));
    }

    [Fact]
    public void Light_around_the_tray_tells_of_the_last_seconds()
    {
        using var game = Game.InLevel(9);
        App.Advance(1);
        var light = Stage.First<BoardOverlay>()!.Root.Named<UiNode>("LastSeconds")!;

        // With more than ten seconds left the light must be dark; at 9 seconds it must be visible.
        Game.Control.GameProgressTime = 13;
        App.Advance(1.5);
        var early = light.Opacity;
        App.AdvanceUntil(() => Game.Control.GameProgressTime == 9, 10);
        App.Advance(0.1);

        Assert.Equal(0, early);
        Assert.InRange(light.Opacity, 0.3f, 1);
    }
}
