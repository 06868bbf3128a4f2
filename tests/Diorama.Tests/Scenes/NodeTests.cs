/*
 * Checks the tree of nodes: how places are passed from parent to child, how children are ordered
 * and how nodes are found. Positions and angles are compared with a tolerance through AssertNear,
 * because they pass through rotations in floating point. Nodes made without a parent belong to the
 * open scene, so each test needs a session first.
 */
using System.Numerics;
using Diorama.Scenes;
using Testing;
using static Diorama.Tests.Vectors;

namespace Diorama.Tests.Scenes;

public sealed class NodeTests
{
    [Fact]
    public void Places_follow_the_parent()
    {
        using var session = Headless.Start();
        var parent = new Node("parent") { LocalPosition = new Vector3(1, 0, 0), LocalAngles = new Vector3(0, 90, 0), LocalScale = new Vector3(2) };
        var child = new Node("child", parent) { LocalPosition = Vector3.UnitZ };
        // The child's (0, 0, 1) is scaled to (0, 0, 2), turned by 90 degrees about y to (2, 0, 0)
        // and moved by the parent's (1, 0, 0).
        AssertNear(new Vector3(3, 0, 0), child.Position);

        parent.LocalPosition = Vector3.Zero;
        AssertNear(new Vector3(2, 0, 0), child.Position);

        child.Position = new Vector3(0, 4, 0);
        // The turn about y leaves the height alone, so only the scale counts: 4 / 2 = 2.
        AssertNear(new Vector3(0, 2, 0), child.LocalPosition);

        // To stay where it is in the world, the child takes over the turn and scale that came from
        // its parent.
        child.SetParent(null, keepWorld: true);
        AssertNear(new Vector3(0, 4, 0), child.LocalPosition);
        AssertNear(new Vector3(0, 90, 0), child.LocalAngles);
        AssertNear(new Vector3(2), child.LocalScale);
    }

    [Theory]
    [InlineData(10, 20, 30)]
    [InlineData(0, 180, 0)]
    [InlineData(300, 10, 350)]
    [InlineData(0, 0, 0)]
    [InlineData(90, 40, 0)]
    [InlineData(270, 40, 0)]
    public void Angles_read_as_written(float x, float y, float z)
    {
        using var session = Headless.Start();
        // Angles must come back between 0 and 360, so 300 may not turn into -60. With x at 90 or
        // 270, y and z turn about the same line and can't be told apart, so those rows keep z at
        // 0.
        var node = new Node { LocalAngles = new Vector3(x, y, z) };
        AssertNear(new Vector3(x, y, z), node.LocalAngles, 0.05f);
    }

    [Fact]
    public void The_tree_may_change_during_a_loop_over_it()
    {
        using var session = Headless.Start();
        var parent = new Node("parent");
        for (var i = 0; i < 3; i++)
            _ = new Node($"{i}", parent);

        // The loop must go over the children it found at its start. Each turn removes one and adds
        // one, so a live list would throw or go on without end.
        foreach (var child in parent.Children)
        {
            child.Destroy();
            _ = new Node("new", parent);
        }

        Assert.Equal(["new", "new", "new"], parent.Children.Select(child => child.Name));
    }

    [Fact]
    public void The_last_index_lies_on_top()
    {
        using var session = Headless.Start();
        var parent = new Node("parent");
        var first = new Node("first", parent);
        _ = new Node("second", parent);
        _ = new Node("third", parent);

        // With three children this is index 2, counted as the place the node has after the move.
        first.Index = parent.Children.Count - 1;
        Assert.Equal(["second", "third", "first"], parent.Children.Select(child => child.Name));
        first.Index = 0;
        Assert.Equal(["first", "second", "third"], parent.Children.Select(child => child.Name));
    }

    [Fact]
    public void A_node_cannot_hang_below_itself()
    {
        using var session = Headless.Start();
        var parent = new Node("parent");
        var child = new Node("child", parent);
        Assert.Throws<ArgumentException>(() => parent.SetParent(child));
    }

    [Fact]
    public void Nodes_are_searched_level_by_level()
    {
        using var session = Headless.Start();
        var root = new Node("root");
        var deep = new Node("x", new Node("a", root));
        var near = new Node("x", root) { Active = false };

        // The direct child wins, though it was made later and is inactive.
        Assert.Same(near, root.Find("x"));
        // Child follows a path of names from the node, and the next line shows that case matters.
        Assert.Same(deep, root.Child("a/x"));
        Assert.Null(root.Child("a/X"));
        // Searching the whole stage passes over the inactive node nearer to the top and finds the
        // deeper one, unlike Find on a node.
        Assert.Same(deep, Stage.Find("x"));
    }
}
