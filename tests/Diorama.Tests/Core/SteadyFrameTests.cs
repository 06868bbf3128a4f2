/*
 * Sets up physics, endless motions and a held pointer, lets them run for a while, and then
 * requires that further play allocates no memory at all.
 */
using System.Numerics;
using Diorama.Bodies;
using Diorama.Motion;
using Diorama.Scenes;
using Diorama.Tools;
using Diorama.Ui;
using Testing;

namespace Diorama.Tests.Core;

public sealed class SteadyFrameTests
{
    // Garbage in every frame leads to visible pauses.
    [Fact]
    public void Steady_play_makes_no_garbage()
    {
        using var session = Headless.Start();
        new Node("floor").Add(new Solid { Kind = SolidKind.Fixed, Forms = [new Form.Box(new Vector3(10, 1, 10))] });
        // The balls are 1 apart and 0.4 in radius, so they fall side by side without touching.
        for (var i = 0; i < 10; i++)
            new Node("ball") { LocalPosition = new Vector3(i - 5, 2, 0) }.Add(new Solid { Forms = [new Form.Ball(0.4f)] });
        var button = new Button("button") { Text = "Play", Size = new Vector2(300) };
        button.Scale(1.2f, 0.5f).Repeat(-1, Loop.Swing);
        new Timeline().Add(new Node().TurnBy(new Vector3(0, 360, 0), 1)).Gap(1).Repeat(-1);
        Pilot.Press(new Vector2(10));
        // Ten seconds let the balls land and one-time allocations happen before the measurement,
        // which would count them otherwise.
        App.Advance(10);

        Assert.Equal(0, Memory.AllocatedBy(() => App.Advance(5)));
    }
}
