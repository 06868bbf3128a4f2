/*
 * Checks the helpers that guide a player's finger: a hand moving to a goal, a tip waiting for a
 * tap, and a touch control for turning and zooming. Each test builds its own nodes in a running
 * game, lets time pass through App, and acts through messages or simulated touches.
 */
using System.Numerics;
using Brevonet;
using Diorama;
using Diorama.Drawing;
using Diorama.Scenes;
using Diorama.Tools;
using Diorama.Ui;

namespace Ternalis.Tests.Match;

public sealed class GuideTests
{
    [Fact]
    public void A_hand_moves_to_its_goal_until_it_is_told_to_stop()
    {
        using var game = Board.Open(2);
        var (hand, goal) = (Place("hand", 0), Place("goal", 300));
        Stage.Find("tray")!.Tag = "Tag2";
        // Starts hidden, so that the later check proves that the guide has shown it.
        hand.Active = false;
        var guide = hand.Parent!.Add(new GamePlayMono { Hand = hand, handtarget = goal, UIHelper = (UiNode)hand.Parent, flag = true });

        App.Advance(1.6);
        Assert.True(hand.Active);
        var way = Vector3.Distance(hand.Position, goal.Position);
        App.Advance(1.3);
        // Within 1.3 more seconds the hand must have covered over half of the distance that was
        // left, so it is really moving to the goal.
        Assert.True(Vector3.Distance(hand.Position, goal.Position) < way / 2);

        MsgDispatcher.SendMessage(GameEvent.End_NueHand);
        Assert.False(hand.Active);
        guide.Remove();
    }

    [Fact]
    public void A_tip_waits_for_a_tap_on_its_element_and_goes()
    {
        using var game = Game.AtHome();
        var (mask, item, hand) = (Place("mask", 0), Place("item", 200), Place("hand", 0));
        var button = new Button("button", UiRoot.Of(UiLayer.UITip)) { Size = new Vector2(30) };
        var taps = 0;
        var tip = button.Add(new NewTipItemController { maskRect = mask, itemRect = item, handRect = hand, eventButton = button });

        tip.OnInit(() => taps++);
        // OnInit puts the hand on the item at once, without a frame in between.
        Assert.Equal(item.Position, hand.Position);
        Pilot.Tap(button);
        App.Advance(0.2);

        Assert.Equal((1, false, false), (taps, button.Active, item.Active));
    }

    [Fact]
    public void One_finger_turns_a_thing_and_two_change_the_view()
    {
        using var game = Game.AtHome();
        var bubble = new Node("bubble");
        var camera = new Node("eye").Add(new Camera());
        bubble.Add(new BubbleTouch { Bubble = bubble, SceneCamera = camera });

        Pilot.Press(new Vector2(400, 500));
        App.Step();
        Pilot.MoveTo(new Vector2(500, 500));
        App.Step();
        // A move of 100 to the right turns the thing by 20 degrees backwards, and 360 - 20 is 340.
        Assert.Equal(340, bubble.LocalAngles.Z, tolerance: 0.1f);

        Pilot.Press(new Vector2(300, 500), finger: 1);
        App.Advance(0.1);
        Pilot.MoveTo(new Vector2(400, 500), finger: 1);
        App.Advance(0.1);
        // The fingers were 200 apart, at 500 and 300, and are now 100 apart. Pinching them
        // together must bring the view to 30.
        Assert.Equal(30, camera.FieldOfView, tolerance: 0.1f);
    }

    /// <summary>
    /// The single number fills both coordinates, so 300 means the spot (300, 300).
    /// </summary>
    private static UiNode Place(string name, float x) => new(name, UiRoot.Of(UiLayer.UITip)) { Size = new Vector2(50), Spot = new Vector2(x) };
}
