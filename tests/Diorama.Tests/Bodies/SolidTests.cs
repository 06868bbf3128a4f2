/*
 * Checks how single solids fall, stop, turn and are found by casts when their state changes
 * between steps. xUnit creates the class anew for each test, so each one has its own session,
 * which Dispose ends. Box makes a cube with edges of 1 and Floor a slab whose top is at height 0,
 * so a box at rest on the floor has its centre at 0.5.
 */
using System.Numerics;
using Diorama.Bodies;
using Diorama.Scenes;
using Testing;
using static Diorama.Tests.Vectors;

namespace Diorama.Tests.Bodies;

public sealed class SolidTests : IDisposable
{
    /// <summary>
    /// Has no effect by itself: one test switches off its collisions with layer 0, another leaves
    /// it out of the mask of its casts.
    /// </summary>
    private const int GhostLayer = 5;

    private readonly HeadlessSession _session = Headless.Start();

    public void Dispose() => _session.Dispose();

    /// <summary>
    /// Each action takes the lower box away as a support in a different way; the text names the way
    /// when the test fails.
    /// </summary>
    public static TheoryData<string, Action<Solid>> WaysToGoAway => new()
    {
        { "held and moved", lower => { lower.Kind = SolidKind.Held; lower.Node.Position = new Vector3(50, 0, 0); } },
        { "moved", lower => lower.Node.Position = new Vector3(50, 0.5f, 0) },
        { "another layer", lower => lower.Node.Layer = GhostLayer },
        { "touching nothing", lower => lower.Collides = false },
        { "inactive", lower => lower.Node.Active = false },
        { "disabled", lower => lower.Enabled = false },
        { "removed", lower => lower.Remove() },
        { "destroyed", lower => lower.Node.Destroy() },
    };

    [Theory]
    [MemberData(nameof(WaysToGoAway), DisableDiscoveryEnumeration = true)]
    public void Solids_fall_when_the_one_below_is_removed(string way, Action<Solid> goAway)
    {
        Floor();
        Physics.SetCollides(0, GhostLayer, false);
        var lower = Box(new Vector3(0, 0.5f, 0));
        var upper = Box(new Vector3(0, 1.5f, 0));
        // Both boxes must be asleep first. A sleeping body is not moved, so each way of going away
        // has to wake the one above.
        Assert.True(App.AdvanceUntil(() => lower.IsAsleep && upper.IsAsleep));
        Assert.Equal(1.5f, upper.Node.Position.Y, 0.02f);

        goAway(lower);
        App.Advance(2);

        // With its support gone, the upper box sinks from 1.5 to the floor at 0.5; 0.05 is left
        // for inaccuracy.
        Assert.True(upper.Node.Position.Y < 0.55f, way);
    }

    /// <summary>
    /// No step runs between the changes and the casts, so each change must reach the cast directly.
    /// Distances run to the near face: a cube at 5 is hit at 4.5, and at 7 with doubled scale at 7
    /// - 1 = 6.
    /// </summary>
    [Fact]
    public void Casts_see_every_change_at_once()
    {
        var near = Box(new Vector3(0, 0, 5));
        var far = Box(new Vector3(0, 0, 10));
        Assert.Equal((near, 4.5f), Hit());

        near.Node.Position = new Vector3(3, 0, 5);
        Assert.Equal((far, 9.5f), Hit());
        near.Node.Position = new Vector3(0, 0, 7);
        Assert.Equal((near, 6.5f), Hit());
        near.Node.Layer = GhostLayer;
        Assert.Equal((far, 9.5f), Hit());
        near.Node.Layer = 0;
        near.Collides = false;
        Assert.Equal((far, 9.5f), Hit());
        near.Collides = true;
        near.Node.LocalScale = new Vector3(2);
        near.Kind = SolidKind.Held;
        Assert.Equal((near, 6f), Hit());
        near.Node.Active = false;
        far.Node.Destroy();
        Assert.Null(Hit());

        static (Solid, float)? Hit() =>
            Physics.Cast(new Ray(Vector3.Zero, new Vector3(0, 0, 2)), 100, ~(1u << GhostLayer), out var hit) ? (hit.Solid, MathF.Round(hit.Distance, 3)) : null;
    }

    [Fact]
    public void A_held_solid_stops_dead_and_falls_again_when_free()
    {
        var box = Box(new Vector3(0, 100, 0));
        App.Advance(1);
        Assert.True(box.Velocity.Y < -5);

        box.Kind = SolidKind.Held;
        box.Node.Position = new Vector3(7, 50, 0);
        App.Advance(0.5);
        Assert.Equal(new Vector3(7, 50, 0), box.Node.Position);

        box.Kind = SolidKind.Free;
        // The speed from the fall before must be gone, or the box would shoot down from its new
        // place.
        Assert.Equal(Vector3.Zero, box.Velocity);
        App.Advance(0.1);
        Assert.Equal(7, box.Node.Position.X);
        Assert.InRange(box.Node.Position.Y, 49.8f, 49.99f);
    }

    // Also tests the exact step in which the upper solid would fall asleep.
    [Fact]
    public void Solids_fall_whenever_their_support_disappears()
    {
        for (var steps = 20; steps < 40; steps++)
        {
            // Each round puts its pair 3 further along, clear of the earlier ones. The boxes float
            // without a floor while Falls is off, for 0.4 to 0.78 s, so the support vanishes at
            // another step each time.
            var lower = Box(new Vector3(0, 0.5f, steps * 3));
            var upper = Box(new Vector3(0, 1.5f, steps * 3));
            lower.Falls = upper.Falls = false;
            App.Advance(steps * 0.02, 0.02);
            upper.Falls = true;
            lower.Node.Destroy();
            App.Advance(0.5);
            Assert.True(upper.Node.Position.Y < 1, $"after {steps} steps");
        }
    }

    [Fact]
    public void A_free_solid_moves_by_its_own_place_only_and_keeps_its_speed()
    {
        var parent = new Node("parent");
        var box = Box(Vector3.Zero, parent);
        (box.Falls, box.Damping) = (false, 0);
        box.Velocity = new Vector3(1, 0, 0);
        App.Advance(1);
        parent.Position = new Vector3(0, 30, 0);
        App.Advance(1);
        // Two seconds at speed 1 give 2, and lifting the parent by 30 leaves the height at 0: a
        // free solid is not carried along by its parent.
        Assert.Equal(2, box.Node.Position.X, 0.03f);
        Assert.Equal(0, box.Node.Position.Y, 0.001f);

        box.Node.Position = new Vector3(-10, 5, 0);
        // At speed 1 this step moves the box by only 0.001, so it must appear at the new place at
        // once instead of gliding there from the old one.
        App.Step(0.001);
        Assert.Equal(-10, box.Node.Position.X, 0.001f);
        App.Advance(1);
        Assert.Equal(-9, box.Node.Position.X, 0.03f);
        Assert.Equal(5, box.Node.Position.Y, 0.001f);
    }

    [Fact]
    public void Several_forms_lie_as_one_body_around_any_origin()
    {
        Floor();
        var table = new Node("table") { Position = new Vector3(0, 5, 0), Angles = new Vector3(0, 40, 0) };
        // The plate reaches from 2.5 to 3.5 and the leg from 0.5 to 2.5 above the origin. The
        // lowest point is thus 0.5 above it, so on the floor the origin rests at -0.5.
        table.Add(new Solid { Forms = [new Form.Box(new Vector3(4, 1, 4), new Vector3(0, 3, 0)), new Form.Box(new Vector3(1, 2, 1), new Vector3(0, 1.5f, 0))] });

        App.Advance(2);

        Assert.Equal(-0.5f, table.Position.Y, 0.03f);
        AssertNear(new Vector3(0, 40, 0), table.Angles, 2);
    }

    [Fact]
    public void A_solid_may_turn_from_the_start()
    {
        var top = new Node("top");
        top.Add(new Solid { Forms = [new Form.Box(Vector3.One)], Falls = false, TurnDamping = 0, TurnSpeed = new Vector3(0, 90, 0) });
        App.Advance(1);
        Assert.Equal(90, top.Angles.Y, 3f);
    }

    [Fact]
    public void Damping_takes_speed_by_the_second()
    {
        var box = Box(Vector3.Zero);
        (box.Falls, box.Damping) = (false, 2);
        box.Push(new Vector3(10, 0, 0));
        App.Advance(1);
        // The speed decays exponentially: with a damping of 2, one second leaves 10 * exp(-2),
        // about 1.35.
        Assert.Equal(10 * MathF.Exp(-2), box.Velocity.X, 0.05f);
    }

    [Fact]
    public void Fast_things_do_not_pass_through_thin_walls()
    {
        Wall.Build(Vector3.Zero, new Vector3(200, 0.1f, 200));
        // The heights differ by 0.37, so the boxes meet the wall at different moments within a
        // step. In 0.02 s such a box would travel 1.2, twelve times the thickness of the wall.
        var boxes = Enumerable.Range(0, 20).Select(i => Box(new Vector3(i % 5 * 2 - 4, 5 + i * 0.37f, i / 5 * 2 - 4))).ToList();
        foreach (var box in boxes)
            box.Velocity = new Vector3(0, -60, 0);
        App.Advance(1);
        Assert.All(boxes, box => Assert.True(box.Node.Position.Y > 0));
    }

    [Fact]
    public void Bounds_follow_pose_and_scale_in_every_state()
    {
        var box = Box(new Vector3(1, 2, 3));
        Assert.Equal(new Bounds(new Vector3(1, 2, 3), Vector3.One), box.Bounds);

        box.Node.Active = false;
        box.Node.LocalScale = new Vector3(2, 4, 1);
        box.Node.Angles = new Vector3(0, 0, 90);
        // A quarter turn about Z swaps the scaled X and Y, from (2, 4, 1) to (4, 2, 1), even
        // though the node is inactive.
        AssertNear(new Vector3(4, 2, 1), box.Bounds.Size);
    }

    private static Solid Box(Vector3 place, Node? parent = null) =>
        new Node("box", parent) { Position = place }.Add(new Solid { Forms = [new Form.Box(Vector3.One)] });

    private static void Floor() => Wall.Build(new Vector3(0, -1, 0), new Vector3(20, 2, 20));
}
