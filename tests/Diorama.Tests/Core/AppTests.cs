/*
 * Runs the app without a window and moves its time by hand, to pin down suspension, frame times,
 * boot, quitting and the size of the view. Headless.Start opens a session, App.Step runs one frame
 * and App.Advance a span of seconds. Disposing a session without App.Quit plays the part of a
 * killed process, which the tests about quitting and saving rest on.
 */
using System.Numerics;
using Diorama.Motion;
using Diorama.Scenes;
using Diorama.Storage;
using Diorama.Tools;
using Diorama.Ui;
using Testing;
using static Diorama.Tests.Vectors;

namespace Diorama.Tests.Core;

public sealed class AppTests
{
    [Fact]
    public void Suspension_stops_the_game_but_not_what_always_runs()
    {
        using var session = Headless.Start();
        var node = new Node();
        node.MoveAxis(0, 1, 1).With(Ease.Linear);
        node.MoveAxis(1, 1, 1).With(Ease.Linear).On(TimeKind.Always);
        App.Advance(0.25);
        var first = App.Suspend();
        var second = App.Suspend();
        App.Advance(0.25);
        first.Dispose();
        // A second Dispose must not count again, or it would end the other suspension too.
        first.Dispose();
        Assert.True(App.IsSuspended);
        App.Advance(0.25);
        second.Dispose();

        // The first axis moved only in the first quarter second. The second one runs on
        // TimeKind.Always and also got the two suspended quarters: 3 × 0.25 = 0.75.
        AssertNear(new Vector3(0.25f, 0.75f, 0), node.LocalPosition);
        Assert.Equal(0.25, Clock.Now, precision: 4);
        App.Step();
        // The first frame after a suspension has its usual length; the time that was held back is
        // not made up.
        Assert.Equal(1 / 60f, Clock.Delta, tolerance: 1e-6f);
    }

    [Fact]
    public void The_system_layer_runs_and_takes_taps_during_a_suspension()
    {
        using var session = Headless.Start();
        var taps = new List<string>();
        var below = new Button("below", UiRoot.Of(UiLayer.UIPopup)) { Size = new Vector2(200) };
        // The spot keeps the buttons 400 apart at a size of 200, so a tap can't hit both.
        var above = new Button("above", UiRoot.Of(UiLayer.System)) { Size = new Vector2(200), Spot = new Vector2(0, 400) };
        below.Clicked += () => taps.Add("below");
        above.Clicked += () => taps.Add("above");
        using (App.Suspend())
        {
            above.Scale(2, 0.5f);
            // This tap is lost, not kept for later: "below" appears once in the list, from the tap
            // after the suspension.
            Pilot.Tap(below);
            Pilot.Tap(above);
            App.Advance(0.5);
            Assert.Equal(2, above.LocalScale.X);
        }
        Pilot.Tap(below);
        App.Advance(0.1);

        Assert.Equal(["above", "below"], taps);
    }

    [Fact]
    public void Long_frames_slow_the_game_down()
    {
        using var session = Headless.Start();
        App.Step(0.5);
        // Game time gets at most 0.1 s from this frame, while RealDelta keeps the true 0.5 s.
        Assert.Equal((0.1f, 0.5f), (Clock.Delta, Clock.RealDelta));
    }

    [Theory]
    [InlineData(true, true)]
    [InlineData(true, false)]
    [InlineData(false, false)]
    public void Quitting_comes_once_unless_the_process_is_killed(bool quits, bool steps)
    {
        var count = 0;
        using (Headless.Start())
        {
            App.Quitting += () => count++;
            App.Step();
            if (quits)
                App.Quit();
            if (steps)
                App.Advance(1);
        }
        // Counted only after the session has ended, so that an event raised at its end counts too.
        // With quits but no steps there is no later frame that could raise it.
        Assert.Equal(quits ? 1 : 0, count);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_killed_process_writes_nothing_more(bool quits)
    {
        using var folder = new TestFolder();
        using (Headless.Start(dataFolder: folder.Path))
        {
            new Node().Add(new Saving());
            if (quits)
                App.Quit();
        }
        // A new session on the same folder sees only what the first one left on disk.
        using (Headless.Start(dataFolder: folder.Path))
            Assert.Equal(quits, Files.Exists("save"));
    }

    [Fact]
    public void Boot_runs_in_the_first_frame()
    {
        var frame = -1L;
        using var session = Headless.Start(() => frame = Clock.Frame);
        Assert.Equal(-1, frame);
        App.Step();
        App.Step();
        // Still 1 after two steps, so boot ran in the first frame and not again in the second.
        Assert.Equal(1, frame);
    }

    /// <summary>
    /// The view is at most 9:16 wide: 1080 × 9 / 16 = 607.5 gives 608, while a window of 500 × 1000
    /// is narrower and stays whole. The interface is 1080 units wide, so its height is 1080 × 1080
    /// / 608 = 1918.4.
    /// </summary>
    [Theory]
    [InlineData(540, 960, 540, 1920)]
    [InlineData(1920, 1080, 608, 1918.4f)]
    [InlineData(500, 1000, 500, 2160)]
    public void The_view_is_the_portrait_column_of_the_window(int width, int height, int viewWidth, float uiHeight)
    {
        using var session = Headless.Start();
        var resized = 0;
        View.Resized += () => resized++;
        Pilot.Resize(width, height);
        App.Step();
        Assert.Equal((viewWidth, height), (View.Width, View.Height));
        Assert.Equal(uiHeight, View.UiSize.Y, tolerance: 0.1f);
        // A session starts at 540 × 960, so the first case changes nothing and must raise no
        // event.
        Assert.Equal(width == 540 ? 0 : 1, resized);
    }

    /// <summary>
    /// Tries to write at the last moment, when its node is removed.
    /// </summary>
    private sealed class Saving : Component
    {
        protected override void OnRemoved() => Files.Write("save", "late");
    }
}
