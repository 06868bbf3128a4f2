/*
 * Checks when the hooks of components run, by adding Recorders to nodes and comparing what they
 * wrote down. The recorders of a test share the list _calls, so the order between nodes shows as
 * well as the order within one. xUnit makes a new instance for each test, so the list starts
 * empty. Adding, enabling and destroying act at once, while start, frame and late hooks need
 * App.Step.
 */
using Diorama.Scenes;
using Testing;

namespace Diorama.Tests.Scenes;

public sealed class ComponentTests
{
    private readonly List<string> _calls = [];

    [Fact]
    public void Hooks_come_in_order_of_adding()
    {
        using var session = Headless.Start();
        var first = new Node("first");
        var second = new Node("second");
        // The younger node gets its component first, so the expected order can only come from the
        // adding, not from the order of the nodes.
        second.Add(new Recorder("a", _calls));
        first.Add(new Recorder("b", _calls));
        App.Step();

        // A component's start is followed directly by its first frame, before the next component
        // starts; late hooks wait until both have had their frame.
        Assert.Equal(["a added", "a enabled", "b added", "b enabled", "a start", "a frame", "b start", "b frame", "a late", "b late"], _calls);
    }

    [Fact]
    public void Inactive_nodes_are_told_of_adding_only()
    {
        using var session = Headless.Start();
        var parent = new Node("parent") { Active = false };
        var node = new Node("node", parent);
        node.Add(new Recorder("a", _calls));
        App.Step();
        Assert.Equal(["a added"], _calls);

        parent.Active = true;
        App.Step();
        parent.Active = false;
        App.Step();
        // Making the parent active enables the component below it, and the second step brings only
        // the disabling, with no further frame.
        Assert.Equal(["a added", "a enabled", "a start", "a frame", "a late", "a disabled"], _calls);
    }

    [Fact]
    public void Destroying_ends_children_first_and_at_once()
    {
        using var session = Headless.Start();
        var parent = new Node("parent");
        var child = new Node("child", parent);
        parent.Add(new Recorder("parent", _calls));
        child.Add(new Recorder("child", _calls));
        parent.Destroyed += () => _calls.Add($"destroyed, alive: {parent.IsAlive}");
        // Drops the added and enabled notes, which Add has already caused without a step.
        _calls.Clear();

        parent.Destroy();

        // The Destroyed event comes last, when IsAlive is already false.
        Assert.Equal(["child disabled", "child removed", "parent disabled", "parent removed", "destroyed, alive: False"], _calls);
        Assert.False(child.IsAlive);
        Assert.Empty(Stage.Scene.Children);
    }

    [Theory]
    [InlineData("added")]
    [InlineData("enabled")]
    [InlineData("start")]
    [InlineData("frame")]
    [InlineData("disabled")]
    [InlineData("removed")]
    public void A_node_may_be_destroyed_inside_any_of_its_hooks(string when)
    {
        using var session = Headless.Start();
        var node = new Node("node");
        node.Add(new Recorder("a", _calls) { Did = hook => { if (hook == when) node.Destroy(); } });
        App.Step();
        // Brings about the disabled hook, and the next line the removed one, for the rows that
        // wait for them. In the other rows the node is already gone, and both calls must do no
        // harm.
        node.Active = false;
        node.Destroy();
        App.Step();

        Assert.False(node.IsAlive);
        Assert.Equal("a removed", _calls[^1]);
        // Destroying again, even from within the removed hook, must not lead to a second removal.
        Assert.Single(_calls, "a removed");
    }

    [Fact]
    public void Components_added_during_a_frame_start_in_the_next()
    {
        using var session = Headless.Start();
        var node = new Node("node");
        var added = false;
        node.Add(new Recorder("a", _calls)
        {
            Did = hook =>
            {
                // The flag keeps the second step from adding another b.
                if (hook != "frame" || added)
                    return;
                added = true;
                node.Add(new Recorder("b", _calls));
            },
        });
        App.Step();
        Assert.DoesNotContain("b start", _calls);
        Assert.DoesNotContain("b late", _calls);
        App.Step();
        Assert.Contains("b frame", _calls);
    }

    [Fact]
    public void An_exception_ends_one_call_and_is_logged_once()
    {
        using var session = Headless.Start();
        var node = new Node("node");
        // This component throws in its frame hook, yet b gets both of its frames and the two steps
        // leave a single logged error.
        node.Add(new Recorder("a", _calls) { Did = hook => { if (hook == "frame") throw new InvalidOperationException("broken"); } });
        node.Add(new Recorder("b", _calls));
        App.Step();
        App.Step();

        Assert.Equal(2, _calls.Count(call => call == "b frame"));
        Assert.Single(session.TakeErrors());
    }
}
