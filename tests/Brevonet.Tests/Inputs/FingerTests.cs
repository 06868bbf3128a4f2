/*
 * Checks what InputManager reports when two fingers are down, either as one gesture or as two
 * separate taps. Pilot plays the fingers, and the listeners write down what they hear in _heard,
 * whose order is compared.
 */
using System.Numerics;
using Brevonet.Tests.Ui;
using Diorama.Tools;

namespace Brevonet.Tests.Inputs;

public sealed class FingerTests
{
    private readonly List<string> _heard = [];

    [Fact]
    public void Gestures_with_two_fingers_report_movement_scale_and_end()
    {
        using var game = UiGame.Start();
        InputManager.AddScaleListener(scale => _heard.Add($"scale {scale}"));
        InputManager.AddMulTouchMoveListener((count, _) => _heard.Add($"move {count}"));
        InputManager.AddMulTouchEndListener(() => _heard.Add("end"));
        Press(1, 100);
        Press(2, 200);
        // Drops what the two presses have caused, so that only the movement and the end are
        // compared.
        _heard.Clear();
        Pilot.MoveTo(new Vector2(250, 300), 2);
        TestGame.Advance(0.02);
        Pilot.Release(1);
        // Both fingers leave without a frame in between, and the gesture still ends only once.
        Pilot.Release(2);
        TestGame.Advance(0.1);
        Assert.Equal(["move 2", "scale 1", "end"], _heard);
    }

    [Fact]
    public void Two_thumbs_tap_in_turns()
    {
        using var game = UiGame.Start();
        InputManager.AddTouchBeginListener((x, _) => _heard.Add($"begin {x}"));
        InputManager.AddTouchEndListener((x, _) => _heard.Add($"end {x}"));
        InputManager.AddClickListener((x, _) => _heard.Add($"click {x}"));
        Press(1, 100);
        Press(2, 200);
        Pilot.Release(1);
        TestGame.Advance(0.05);
        Pilot.Release(2);
        TestGame.Advance(0.05);
        // The second finger is down before the first is released, but its touch is reported only
        // after the first has ended. No tap is lost or mixed with the other.
        Assert.Equal(["begin 100", "end 100", "click 100", "begin 200", "end 200", "click 200"], _heard);
    }

    private static void Press(int finger, float x)
    {
        Pilot.Press(new Vector2(x, 300), finger);
        // Gives each press frames of its own before the next action.
        TestGame.Advance(0.05);
    }
}
