/*
 * Checks the values, order and endings of tweens and timelines. The theories go through AssertX,
 * which plays one tween for a given time and looks at X; the other tests let callbacks write to a
 * list and compare it after the frames have passed. Ended gives false for what was broken off, and
 * Then is not called in that case.
 */
using System.Numerics;
using Diorama.Motion;
using Diorama.Scenes;
using Testing;
using static Diorama.Tests.Vectors;

namespace Diorama.Tests.Motion;

public sealed class TweenTests
{
    private readonly List<string> _calls = [];

    /// <summary>
    /// The end of a round still belongs to that round: at 1 second the value is 10, not 0. At 1.25
    /// the second round is a quarter through, and after two rounds the value stays at 10.
    /// </summary>
    [Theory]
    [InlineData(0, 0)]
    [InlineData(0.5f, 5)]
    [InlineData(1, 10)]
    [InlineData(1.25f, 2.5f)]
    [InlineData(2, 10)]
    [InlineData(3, 10)]
    public void Repeated_tweens_start_again_from_the_beginning(float seconds, float expected) => AssertX(expected, seconds, node => node.MoveAxis(0, 10, 1).With(Ease.Linear).Repeat(2));

    /// <summary>
    /// Every second round runs backwards: at 1.25 seconds the node has come back a quarter of the
    /// way, 10 - 2.5 = 7.5. The count of -1 lets a third round follow, seen at 2.5.
    /// </summary>
    [Theory]
    [InlineData(1.25f, 7.5f)]
    [InlineData(2, 0)]
    [InlineData(2.5f, 5)]
    public void Swinging_tweens_run_back_and_forth(float seconds, float expected) => AssertX(expected, seconds, node => node.MoveAxis(0, 10, 1).With(Ease.Linear).Repeat(-1, Loop.Swing));

    /// <summary>
    /// From swaps the ends, so the node goes from 10 to 0. The 10 is set at once, even during the
    /// delay of 0.5, so at 1 second the tween is half through.
    /// </summary>
    [Theory]
    [InlineData(0, 10)]
    [InlineData(0.25f, 10)]
    [InlineData(1, 5)]
    [InlineData(2, 0)]
    public void From_begins_with_the_given_value(float seconds, float expected) => AssertX(expected, seconds, node => node.MoveAxis(0, 10, 1).With(Ease.Linear).After(0.5f).From());

    [Fact]
    public void A_wait_as_long_as_a_tween_finds_it_finished()
    {
        using var session = Headless.Start();
        Routine.Run(async stop =>
        {
            await Wait.Seconds(0.1f, stop: stop);
            _calls.Add("waited");
        });
        new Node().MoveLocal(Vector3.One, 0.1f).Then(() => _calls.Add("moved"));

        App.Advance(0.1);

        // The routine was started first, yet the tween comes first: in a shared frame tweens move
        // before waits end, so code after a wait finds the final values.
        Assert.Equal(["moved", "waited"], _calls);
    }

    [Fact]
    public void A_newer_tween_takes_over_the_property_it_shares()
    {
        using var session = Headless.Start();
        var node = new Node();
        var older = node.MoveLocal(new Vector3(10), 1).Then(() => _calls.Add("older"));
        var turn = node.TurnBy(new Vector3(0, 720, 0), 1);
        App.Step();
        // MoveLocal drives the whole position, so a tween of the Y axis alone ends it. The turn
        // drives another property and goes on.
        var newer = node.MoveAxis(1, 5, 1);
        App.Step();

        Assert.False(older.IsAlive);
        Assert.True(newer.IsAlive && turn.IsAlive);
        App.Advance(1);
        Assert.Equal(5, node.LocalPosition.Y);
        Assert.Empty(_calls);
        Assert.False(older.Ended.Result);
    }

    [Fact]
    public void Timelines_keep_their_timing_when_a_part_is_destroyed()
    {
        using var session = Headless.Start();
        var node = new Node("node");
        var lost = new Node("lost");
        // Join starts beside the part before it, so the first step lasts 0.5 seconds, the longer
        // of 0.5 and 0.4. The call comes then, and the next part ends at 1.00.
        new Timeline()
            .Add(lost.MoveLocal(Vector3.One, 0.5f).Then(() => _calls.Add("lost")))
            .Join(node.MoveAxis(0, 1, 0.4f).Then(() => _calls.Add("moved")))
            .Call(() => _calls.Add($"called at {Clock.Now:0.00}"))
            .Add(node.MoveAxis(0, 3, 0.5f))
            .Then(() => _calls.Add($"over at {Clock.Now:0.00}"));
        App.Advance(0.2);
        // The part breaks off at 0.2 and its callback stays silent, but its 0.5 seconds still
        // count.
        lost.Destroy();
        App.Advance(1);

        Assert.Equal(["moved", "called at 0.50", "over at 1.00"], _calls);
        Assert.Equal(3, node.LocalPosition.X);
    }

    [Fact]
    public void Calls_come_in_their_order_also_in_one_long_frame()
    {
        using var session = Headless.Start();
        // Raised so that the single step of one second counts in full; both rounds of 0.3 seconds
        // have to fit into it.
        Clock.MaxDelta = 10;
        new Timeline()
            .Add(new Node().MoveLocal(Vector3.One, 0.3f).Then(() => _calls.Add("0.3")))
            .CallAt(0.2f, () => _calls.Add("0.2"))
            .CallAt(0.1f, () => _calls.Add("0.1"))
            .Repeat(2)
            .Then(() => _calls.Add("end"));
        App.Step(1);

        // Calls follow their time, not the order in which they were added, and the first round is
        // told completely before the second.
        Assert.Equal(["0.1", "0.2", "0.3", "0.1", "0.2", "0.3", "end"], _calls);
    }

    [Fact]
    public void The_death_of_the_owner_ends_a_timeline()
    {
        using var session = Headless.Start();
        var owner = new Node();
        var line = new Timeline().Gap(0.5f).Call(() => _calls.Add("called")).OwnedBy(owner);
        App.Step();
        owner.Destroy();
        App.Advance(1);

        Assert.False(line.Ended.Result);
        Assert.Empty(_calls);
    }

    [Fact]
    public void EndAll_reaches_into_timelines()
    {
        using var session = Headless.Start();
        var node = new Node();
        new Timeline().Add(node.MoveAxis(0, 1, 1).Then(() => _calls.Add("part"))).Then(() => _calls.Add("timeline"));
        App.Step();
        // Finishing sets the part to its end value and runs its callback at once. The timeline
        // around it keeps its own time and is over only later.
        Tweens.EndAll(node, finish: true);
        Assert.Equal(1, node.LocalPosition.X);
        Assert.Equal(["part"], _calls);
        App.Advance(1);
        Assert.Equal(["part", "timeline"], _calls);
    }

    [Theory]
    [InlineData(1)]
    [InlineData(5)]
    public void Shakes_restore_the_value_however_soon_the_next_one_comes(int shakes)
    {
        using var session = Headless.Start();
        var node = new Node { LocalPosition = Vector3.One };
        for (var i = 0; i < shakes; i++)
        {
            // Each shake lasts 0.5 seconds and the next starts after 0.1, so they overlap. One
            // that took the shaken place for the resting place would leave the node off its start.
            node.ShakePlace(0.5f, 2);
            App.Advance(0.1);
        }
        Assert.NotEqual(Vector3.One, node.LocalPosition);
        App.Advance(0.5);
        Assert.Equal(Vector3.One, node.LocalPosition);
    }

    [Fact]
    public void A_path_goes_through_its_points()
    {
        using var session = Headless.Start();
        var node = new Node();
        node.MoveAlong([new Vector3(1, 1, 0), new Vector3(2, 0, 0)], 1).With(Ease.Linear);
        App.Advance(0.5);
        // Both legs are equally long, so at half the time the node is at the middle point. That is
        // checked with a tolerance, the end exactly.
        AssertNear(new Vector3(1, 1, 0), node.Position, 0.01f);
        App.Advance(0.5);
        Assert.Equal(new Vector3(2, 0, 0), node.Position);
    }

    /// <summary>
    /// Each case gets a session and a node of its own, starting at X = 0. The tolerance allows for
    /// the rounding of summed frame times.
    /// </summary>
    private static void AssertX(float expected, float seconds, Action<Node> move)
    {
        using var session = Headless.Start();
        var node = new Node();
        move(node);
        App.Advance(seconds);
        Assert.Equal(expected, node.LocalPosition.X, tolerance: 0.001f);
    }
}
