/*
 * Compares the app's clocks over 1.5 seconds of frames of 0.05 s, with a change of scene after the
 * first second. A Watch component on a node of the first scene notes the fixed clock in each fixed
 * step, and the test reads the list afterwards.
 */
using Diorama.Scenes;
using Testing;

namespace Diorama.Tests.Core;

public class ClockTests
{
    [Fact]
    public void Clocks_follow_fixed_steps_and_scenes()
    {
        using var session = Headless.Start();
        var steps = new List<(bool, double)>();
        new Node("watch").Add(new Watch(steps));
        App.Advance(1, frame: 0.05);
        Stage.Define("next", _ => { });
        Stage.Open("next").Watch();
        App.Advance(0.5, frame: 0.05);

        // The watch goes with its scene, so one second's worth of steps is expected and not 1.5.
        // As a double, 3.0 is a tolerance of three steps; an int would mean decimal places.
        Assert.Equal(1 / Clock.FixedStep, steps.Count, 3.0);
        Assert.All(steps, step => Assert.True(step.Item1));
        Assert.All(steps.Zip(steps.Skip(1)), pair => Assert.Equal(Clock.FixedStep, pair.Second.Item2 - pair.First.Item2, tolerance: 1e-4));
        Assert.False(Clock.IsInFixedStep);
        // Counts from the opening of the new scene; the clock of the app is past 1 by now.
        Assert.InRange(Clock.SceneNow, 0.4, 0.5);
        Assert.Contains("next", Stage.SceneNames);
        Assert.Equal(0.05f, Clock.SmoothDelta, 0.001f);
    }

    private sealed class Watch(List<(bool, double)> steps) : Component
    {
        protected override void OnFixedStep() => steps.Add((Clock.IsInFixedStep, Clock.FixedNow));
    }
}
