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

        var replaced = Stage.Open("old");
        Stage.Open("new");
        App.Step();

        Assert.Equal(["old disabled", "old removed", "new added", "new enabled"], calls.Take(4));
        Assert.Null(replaced.Result);
        Assert.Equal("new", Stage.SceneName);
        Assert.True(lasting.IsAlive);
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
