using System.Numerics;
using Diorama;
using Diorama.Scenes;
using Diorama.Ui;
using Ternalis.Tests.Match;

namespace Ternalis.Tests;

/// <summary>Operations that are there for others: the game itself doesn't call them.</summary>
public sealed class GameHelperTests
{
    [Fact]
    public void A_curve_leaves_its_start_at_an_angle_and_an_angle_of_0_is_a_line()
    {
        Assert.Equal([Vector3.Zero, Vector3.UnitX], GameHelper.CalcBezierPath(Vector3.Zero, Vector3.UnitX, angle: 1, count: 0));
        Assert.All(GameHelper.CalcBezierPath(Vector3.Zero, new Vector3(4, 4, 0), angle: 0, count: 3), point => Assert.Equal(point.X, point.Y, tolerance: 0.001f));
        Assert.True(GameHelper.CalcBezierPath(Vector3.Zero, Vector3.UnitX, MathF.PI / 2, count: 1)[1].Y > 0.3f);
    }

    [Fact]
    public void Lists_of_props_are_merged_by_their_ids()
    {
        var merged = GameHelper.ConcatPropBeanList([Prop(3001, 1), Prop(3002, 1)], [Prop(3001, 2), Prop(3003, 4)]);

        Assert.Equal([(3001, 3), (3002, 1), (3003, 4)], merged.Select(prop => (prop.PropID, prop.PropCount)));
        Assert.Empty(GameHelper.ConcatPropBeanList(null, null));

        static PropBean Prop(int id, int count) => new() { PropID = id, PropCount = count };
    }

    [Fact]
    public void Nodes_are_shown_with_or_without_what_hangs_below_them()
    {
        using var game = Board.Open(3);
        var parent = new Node("parent");
        var child = new Node("child", parent) { Active = false };

        GameHelper.SetNodeVisible(parent, visible: true, recursive: false);
        Assert.False(child.Active);
        GameHelper.SetNodeVisible(parent, visible: true, recursive: true);
        Assert.True(child.Active);

        // A child that is turned already needs less of its parent.
        child.Angles = new Vector3(0, 30, 0);
        parent.Angles = PropAction3D.GetParentRot(child, parent, new Vector3(0, 90, 0));
        Assert.Equal(90, child.Angles.Y, tolerance: 0.1f);

        // An element is found again on the screen at the point of the scene that it covers.
        var element = new UiNode("element", UiRoot.Of(UiLayer.UITip)) { Size = new Vector2(20), Spot = new Vector2(120, -80) };
        var seen = GameHelper.GetMainCamera()!.ToScreen(GameHelper.LocalPosToScenePos(element));
        Assert.Equal(element.ToScreen().X, seen.X, tolerance: 1f);
        Assert.Equal(element.ToScreen().Y, seen.Y, tolerance: 1f);
    }

    [Fact]
    public void The_controller_pays_multiplied_prizes_and_calls_the_last_delayed_action_only()
    {
        using var game = Game.AtHome();
        var (coins, calls) = (Game.Player.Coins, "");

        Game.Control.OnRoll(3, won: true, 20);
        Game.Control.OnRoll(3, won: false, 20);
        Assert.Equal(coins + 40, Game.Player.Coins);

        Game.Control.AddDelaFunc(1, () => calls += "a");
        Game.Control.AddDelaFunc(1, () => calls += "b");
        App.Advance(0.9);
        Assert.Equal("", calls);
        App.Advance(0.2);
        Game.Control.AddDelaFunc(0, () => calls += "c");
        Assert.Equal("bc", calls);
    }

    [Fact]
    public void A_wait_for_the_row_ends_once_with_the_right_number_of_toys()
    {
        using var game = Board.Open(9);
        var calls = 0;
        PropMessages.AwaitRow.Send(new RowWait(() => calls++, 2));

        Board.Pick("A");
        Assert.Equal(0, calls);
        Board.Pick("BC");
        Assert.Equal(1, calls);
    }
}
