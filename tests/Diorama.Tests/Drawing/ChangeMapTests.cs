/*
 * Shows moving figures to a ChangeMap frame by frame and checks which part of the picture it wants
 * redrawn and how restless it finds the scene. A frame is Begin, one See per figure with its
 * bounds and the direction of the sun, then End; the results are read after that. The private See
 * method does this for the one shared toy. Places in the map are shares of the view from 0 to 1,
 * which PlaceOf computes from the world.
 */
using System.Numerics;
using Diorama.Drawing;
using Diorama.Drawing.Lean;
using Diorama.Scenes;
using Testing;

namespace Diorama.Tests.Drawing;

public sealed class ChangeMapTests : IDisposable
{
    private static readonly Vector3 Sun = new(0.5f, -1, 0);

    /// <summary>
    /// Has to stay the first of the instance fields: they are set in this order, and the toy's node
    /// needs a running session.
    /// </summary>
    private readonly HeadlessSession _session = Headless.Start();
    private readonly ChangeMap _changes = new();
    private readonly Viewpoint _above;
    private readonly Figure _toy = new Node("toy").Add(new Figure());

    public ChangeMapTests()
    {
        // The view is 27 wide and 48 high.
        var camera = new Node("camera") { Position = new Vector3(0, 100, 0), Angles = new Vector3(90, 0, 0) }.Add(new Camera { IsFlat = true, HalfHeight = 24 });
        _above = camera.Viewpoint;
    }

    [Fact]
    public void Flying_objects_also_redraw_the_place_of_their_shadow()
    {
        See(new Vector3(-8, 20, 0));

        // The sun moves a shadow 0.5 sideways per unit of height, so from height 20 it falls 10
        // further right, at x = 2. The left edge of the view is at -13.5.
        Assert.True(_changes.Latest!.Value.Contains(new Vector2((2 + 13.5f) / 27, 0.5f)));
        // This is about x = 13, beyond the shadow, so redrawing the whole width would fail here.
        Assert.False(_changes.Latest!.Value.Contains(new Vector2(0.98f, 0.5f)));
    }

    [Fact]
    public void A_toy_that_turns_in_its_place_leaves_the_picture_calm_and_one_that_travels_does_not()
    {
        for (var frame = 0; frame < 100; frame++)
        {
            // The bounds passed on stay the same, so only the angle tells of the motion.
            _toy.Node.Angles = new Vector3(0, frame, 0);
            See(new Vector3(-8, 1, 0));
        }
        Assert.True(_changes.IsCalm);

        for (var frame = 0; frame < 10; frame++)
            See(new Vector3(2 * frame - 8, 1, 0));
        Assert.False(_changes.IsCalm);

        // The journey ended at 2 × 9 - 8 = 10, so the toy rests from the first of these frames.
        for (var frame = 0; frame < 100; frame++)
            See(new Vector3(10, 1, 0));
        Assert.Equal((true, true), (_changes.IsCalm, _changes.HasSettled));
    }

    [Fact]
    public void A_long_toy_that_spins_never_counts_as_settled()
    {
        // One degree per frame makes more than two full turns, so a short stretch in which one
        // side hardly changes must not pass for rest either.
        for (var frame = 0; frame < 800; frame++)
        {
            _toy.Node.Angles = new Vector3(0, frame, 0);
            var (sin, cos) = MathF.SinCos(float.DegreesToRadians(frame));
            See(new Vector3(-8, 1, 0), new Vector3(1 + 5 * MathF.Abs(cos), 2, 1 + 5 * MathF.Abs(sin)));
            Assert.False(_changes.HasSettled);
        }
    }

    [Fact]
    public void Each_frame_redraws_where_a_toy_was_and_where_it_is()
    {
        See(new Vector3(-8, 1, 16));
        See(new Vector3(-8, 1, 0));
        See(new Vector3(8, 1, 0));

        var latest = _changes.Latest!.Value;
        Assert.True(latest.Contains(PlaceOf(-8, 0)));
        Assert.True(latest.Contains(PlaceOf(8, 0)));
        // The first place was redrawn in the frame before and is no longer part of the latest
        // change.
        Assert.False(latest.Contains(PlaceOf(-8, 16)));

        See(new Vector3(8, 1, 0));
        // Without a change the area is empty, not null.
        Assert.Equal(default(Area), _changes.Latest);
    }

    /// <summary>
    /// At 60 frames per second the steps are speeds of 12 and 3 units. Twenty fast toys are enough;
    /// slow ones or only six are not.
    /// </summary>
    [Theory]
    [InlineData(20, 0.2f, true)]
    [InlineData(20, 0.05f, false)]
    [InlineData(6, 0.2f, false)]
    public void Toys_tumble_while_many_move_fast(int count, float step, bool areTumbling)
    {
        var toys = Enumerable.Range(0, count).Select(static _ => new Node("toy").Add(new Figure())).ToList();
        for (var frame = 0; frame < 60; frame++)
        {
            // The other tests leave the clock alone; here it advances with each frame, so that the
            // steps have a speed.
            App.Step();
            _changes.Begin();
            foreach (var toy in toys)
            {
                toy.Node.Position = new Vector3(step * frame, 1, 0);
                _changes.See(toy, _above, new Bounds(toy.Node.Position, new Vector3(4)), Sun);
            }
            _changes.End();
        }
        Assert.Equal(areTumbling, _changes.IsTumbling);
    }

    [Fact]
    public void A_toy_that_moves_after_the_refinement_started_has_a_mark_that_none_had_before()
    {
        var other = new Node("other").Add(new Figure());
        var marks = new HashSet<float>();
        for (var frame = 0; frame < 300; frame++)
        {
            _changes.Begin();
            var own = _changes.See(other, _above, new Bounds(default, new Vector3(4)), Sun);
            // Jumps between 0 and 1, so the toy has moved in each frame after the first.
            _toy.Node.Position = new Vector3(frame % 2, 1, 0);
            var moved = _changes.See(_toy, _above, new Bounds(_toy.Node.Position, new Vector3(4)), Sun);
            _changes.End();
            Assert.NotEqual(own, moved);
            // The marks from the last Clear must not return in the 99 frames that follow. Only the
            // moving toy is checked, as the resting one may keep its mark.
            if (frame % 100 != 0)
                Assert.DoesNotContain(moved, marks);
            else
            {
                _changes.Clear();
                marks = [own, moved];
            }
        }
    }

    /// <summary>
    /// The test class is created anew for each case, so each has its own session and an empty map.
    /// </summary>
    public void Dispose() => _session.Dispose();

    private static Vector2 PlaceOf(float x, float z) => new(0.5f + x / 27, 0.5f + z / 48);

    /// <summary>
    /// Plays one frame with the toy at the given place. The size is that of its bounds, a cube of 4
    /// if none is given.
    /// </summary>
    private void See(Vector3 place, Vector3? size = null)
    {
        _toy.Node.Position = place;
        _changes.Begin();
        _changes.See(_toy, _above, new Bounds(place, size ?? new Vector3(4)), Sun);
        _changes.End();
    }
}
