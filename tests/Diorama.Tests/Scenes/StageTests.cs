/*
 * Checks how scenes replace each other, stand side by side and fail to open. Stage.Define only
 * stores a builder, and Stage.Open only asks for a scene; the change happens in a later frame, so
 * the tests step before they look.
 */
using Diorama.Scenes;
using Testing;

namespace Diorama.Tests.Scenes;

public sealed class StageTests
{
    [Fact]
    public void The_old_scene_is_gone_before_the_new_one_is_built()
    {
        using var session = Headless.Start();
        var calls = new List<string>();
        Stage.Define("old", root => root.Add(new Recorder("old", calls)));
        Stage.Define("new", root => root.Add(new Recorder("new", calls)));
        var lasting = new Node("lasting", Stage.Lasting);
        var opened = Stage.Open("old");
        Assert.Empty(calls);
        App.Step();
        Assert.Same(Stage.Scene, opened.Result);
        calls.Clear();

        // Two requests in one frame: the later one wins, and the earlier one ends with null
        // without its scene being built.
        var replaced = Stage.Open("old");
        Stage.Open("new");
        App.Step();

        // Only the first four are compared, because start and frame hooks of the new scene follow
        // in the same step.
        Assert.Equal(["old disabled", "old removed", "new added", "new enabled"], calls.Take(4));
        Assert.Null(replaced.Result);
        Assert.Equal("new", Stage.SceneName);
        Assert.True(lasting.IsAlive);
    }

    [Fact]
    public void A_scene_beside_the_open_one_ends_with_it()
    {
        using var session = Headless.Start();
        Stage.Define("room", static root => _ = new Node("chair", root));
        Stage.Define("garden", static root => _ = new Node("tree", root));
        Stage.Open("room");
        var garden = Stage.OpenBeside("garden");
        App.Step();

        Assert.Equal("room", Stage.SceneName);
        Assert.NotNull(Stage.Find("chair"));
        var tree = Stage.Find("tree")!;
        // The result of OpenBeside is the root its builder was given, so the tree hangs directly
        // below it.
        Assert.Same(garden.Result, tree.Parent);

        // Opening the same scene again still replaces it, and the garden beside it goes too.
        Stage.Open("room");
        App.Step();
        Assert.False(tree.IsAlive);
    }

    [Fact]
    public void A_missing_scene_leaves_the_old_one()
    {
        using var session = Headless.Start();
        var node = new Node("node");
        var opened = Stage.Open("nowhere");
        App.Advance(0.1);
        Assert.Null(opened.Result);
        Assert.True(node.IsAlive);
        Assert.NotEmpty(session.TakeErrors());
    }
}
