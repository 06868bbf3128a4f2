/*
 * Checks single helpers of the game: curves, lists of props, nodes and rotations, delayed calls,
 * waits, preloading, player groups and copies. The tests share no state. Pure functions are called
 * directly, those on nodes get a headless session, and the rest run in a game or on a board that
 * is closed at the end. Time moves only through App.Advance, so a test can tell at which moment a
 * callback came.
 */
using System.Numerics;
using Diorama;
using Diorama.Scenes;
using Diorama.Ui;
using Ternalis.Tests.Match;
using Testing;

namespace Ternalis.Tests;

/// <summary>Methods for outside callers; the game itself doesn't use them.</summary>
public sealed class GameHelperTests
{
    /// <summary>
    /// The count is the number of points between the two ends: 0 gives just start and end, and 1
    /// puts the middle of the curve at index 1. On the way to (4, 4), x and y stay equal when the
    /// angle is 0.
    /// </summary>
    [Fact]
    public void A_curve_leaves_its_start_at_an_angle_and_an_angle_of_0_is_a_line()
    {
        Assert.Equal([Vector3.Zero, Vector3.UnitX], GameHelper.CalcBezierPath(Vector3.Zero, Vector3.UnitX, angle: 1, count: 0));
        Assert.All(GameHelper.CalcBezierPath(Vector3.Zero, new Vector3(4, 4, 0), angle: 0, count: 3), point => Assert.Equal(point.X, point.Y, tolerance: 0.001f));
        Assert.True(GameHelper.CalcBezierPath(Vector3.Zero, Vector3.UnitX, MathF.PI / 2, count: 1)[1].Y > 0.3f);
    }

    /// <summary>
    /// Equal ids are added up, 1 + 2 = 3 for 3001, and the order is that of first appearance. Null
    /// lists count as empty.
    /// </summary>
    [Fact]
    public void Lists_of_props_are_merged_by_their_ids()
    {
        var merged = GameHelper.ConcatPropBeanList([Prop(3001, 1), Prop(3002, 1)], [Prop(3001, 2), Prop(3003, 4)]);

        Assert.Equal([(3001, 3), (3002, 1), (3003, 4)], merged.Select(prop => (prop.PropID, prop.PropCount)));
        Assert.Empty(GameHelper.ConcatPropBeanList(null, null));

        static PropBean Prop(int id, int count) => new() { PropID = id, PropCount = count };
    }

    [Fact]
    public void A_node_is_shown_alone_or_with_everything_below_it()
    {
        using var session = Headless.Start();
        var parent = new Node("parent") { Active = false };
        var child = new Node("child", parent) { Active = false };

        GameHelper.SetNodeVisible(parent, visible: true, recursive: false);
        Assert.Equal((true, false), (parent.Active, child.Active));
        GameHelper.SetNodeVisible(parent, visible: true, recursive: true);
        Assert.Equal((true, true), (parent.Active, child.Active));
    }

    /// <summary>
    /// A child's rotation is its parent's combined with its own local one. GetParentRot solves this
    /// for the parent, so the child's local rotation stays untouched.
    /// </summary>
    [Fact]
    public void A_parent_turns_until_its_child_looks_as_wanted()
    {
        using var session = Headless.Start();
        var parent = new Node("parent") { Rotation = Turning.FromAngles(new Vector3(10, 80, 30)) };
        var child = new Node("child", parent) { LocalRotation = Turning.FromAngles(new Vector3(40, 5, 70)) };

        parent.Rotation = Turning.FromAngles(PropAction3D.GetParentRot(child, parent, new Vector3(20, 50, 15)));

        // A quaternion and its negative are the same rotation, hence the absolute value. Above
        // 0.9999, the two differ by less than about 1.6 degrees.
        Assert.True(Math.Abs(Quaternion.Dot(child.Rotation, Turning.FromAngles(new Vector3(20, 50, 15)))) > 0.9999f);
    }

    /// <summary>
    /// Goes there and back: from the element to a point of the scene, then through the main camera
    /// to the screen, where it must meet the element within one unit.
    /// </summary>
    [Fact]
    public void The_point_of_the_scene_behind_an_element_is_seen_at_the_element()
    {
        using var game = Board.Open(3);
        var element = new UiNode("element", UiRoot.Of(UiLayer.UITip)) { Size = new Vector2(20), Spot = new Vector2(120, -80) };

        var seen = GameHelper.GetMainCamera()!.ToScreen(GameHelper.LocalPosToScenePos(element));
        Assert.Equal(element.ToScreen().X, seen.X, tolerance: 1f);
        Assert.Equal(element.ToScreen().Y, seen.Y, tolerance: 1f);
    }

    [Fact]
    public void A_won_roll_multiplies_a_prize_that_was_already_paid_once()
    {
        using var game = Game.AtHome();
        var coins = Game.Player.Coins;

        // One share of 20 has been paid already, so a won roll of 3 adds only 20 * (3 - 1) = 40.
        // The lost roll after it adds nothing.
        Game.Control.OnRoll(3, won: true, 20);
        Game.Control.OnRoll(3, won: false, 20);

        Assert.Equal(coins + 40, Game.Player.Coins);
    }

    [Fact]
    public void A_delayed_action_replaces_the_one_that_still_waits()
    {
        using var game = Game.AtHome();
        var calls = "";

        Game.Control.AddDelaFunc(1, () => calls += "a");
        Game.Control.AddDelaFunc(1, () => calls += "b");
        App.Advance(0.9);
        Assert.Equal("", calls);
        App.Advance(0.2);
        // A delay of 0 calls the action within AddDelaFunc itself: no time passes before the
        // check.
        Game.Control.AddDelaFunc(0, () => calls += "c");
        Assert.Equal("bc", calls);
    }

    [Fact]
    public void A_wait_for_the_row_ends_once_with_the_right_number_of_toys()
    {
        using var game = Board.Open(9);
        var calls = 0;
        // The wait is for two toys in the row. The first pick is too few, the second ends the
        // wait, and the two after that must not call it again.
        PropMessages.AwaitRow.Send(new RowWait(() => calls++, 2));

        Board.Pick("A");
        Assert.Equal(0, calls);
        Board.Pick("B");
        Assert.Equal(1, calls);
        Board.Pick("CD");
        Assert.Equal(1, calls);
    }

    [Fact]
    public void Preloaded_objects_are_there_at_once()
    {
        using var game = new Game();
        string[] names = ["Fly/Magnet", "Fly/Clock"];
        var got = new List<string?>();
        Take();
        Assert.Empty(got);

        ResourceManager.Instance.PreloadResourceList(LoadResourceType.Prefab, names);
        App.Advance(0.5);
        // The first requests may have been answered while time passed. Without clearing, their
        // names would mix with those of the second round, which must arrive during the call and in
        // the order asked.
        got.Clear();
        Take();
        Assert.Equal(["Magnet", "Clock"], got);

        void Take()
        {
            foreach (var name in names)
                ResourceManager.Instance.GetResourceByBundleName(LoadResourceType.Prefab, name, node => got.Add(node?.Name));
        }
    }

    [Fact]
    public void Only_one_group_of_players_gets_the_block_at_the_start_and_only_once()
    {
        var groups = new ProcessControl { ABProcess_IsReadyStartBlock = true };
        groups.SetChannelProcedureConfig(new ChannelProcedureConfig { StartBlockMode = 1 });
        Assert.False(groups.ABProcess_StartBlock);

        groups.SetChannelProcedureConfig(new ChannelProcedureConfig { StartBlockMode = 2 });
        // Reading the property uses it up: the tuple is evaluated from left to right, so the first
        // read gives true and the second false. The read under mode 1 gave false without using it
        // up.
        Assert.Equal((true, false), (groups.ABProcess_StartBlock, groups.ABProcess_StartBlock));
    }

    /// <summary>
    /// The copy is asked for as a Parcel but must be a Wrapped, the type of the object itself. It
    /// is shallow: both objects hold the same list.
    /// </summary>
    [Fact]
    public void A_copy_has_the_fields_of_all_base_classes_and_shares_what_they_refer_to()
    {
        var original = new Wrapped { Parts = [1, 2] };
        original.Close();

        var copy = TipControl.DeepCopyByReflection<Parcel>(original);

        Assert.NotSame(original, copy);
        Assert.True(copy.IsClosed);
        Assert.Same(original.Parts, Assert.IsType<Wrapped>(copy).Parts);
    }

    private class Parcel
    {
        /// <summary>
        /// The value lives in a private field of the base class, which reflection on Wrapped alone
        /// doesn't list. A copy that skipped base classes would leave it false.
        /// </summary>
        public bool IsClosed { get; private set; }

        public void Close() => IsClosed = true;
    }

    private sealed class Wrapped : Parcel
    {
        public List<int> Parts { get; init; } = [];
    }
}
