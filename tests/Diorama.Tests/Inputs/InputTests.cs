using System.Numerics;
using Diorama.Inputs;
using Diorama.Tools;
using Testing;

namespace Diorama.Tests.Inputs;

public sealed class InputTests
{
    [Fact]
    public void The_shortest_tap_lasts_two_frames()
    {
        using var session = Headless.Start();
        var tap = Pilot.Tap(new Vector2(100, 200));
        App.Step();
        Assert.Equal([new Touch(0, TouchPhase.Began, new Vector2(100, 200), default, false, false)], Input.Touches);
        App.Step();
        Assert.Equal(TouchPhase.Ended, Input.Touches.Single().Phase);
        Assert.True(tap.IsCompleted);
        App.Step();
        Assert.Empty(Input.Touches);
    }

    [Fact]
    public void Movements_of_one_frame_add_up()
    {
        using var session = Headless.Start();
        Pilot.Press(new Vector2(100, 200));
        App.Step();
        Pilot.MoveTo(new Vector2(110, 200));
        Pilot.MoveTo(new Vector2(110, 230));
        App.Step();
        Assert.Equal([new Touch(0, TouchPhase.Moved, new Vector2(110, 230), new Vector2(10, 30), false, false)], Input.Touches);
        App.Step();
        Assert.Equal(TouchPhase.Still, Input.Touches.Single().Phase);
    }

    [Fact]
    public void Lost_focus_and_suspension_cancel_a_touch_once()
    {
        using var session = Headless.Start();
        foreach (var interrupt in new Action[] { () => Pilot.Focus(false), () => App.Suspend() })
        {
            Pilot.Press(new Vector2(100, 200));
            App.Step();
            interrupt();
            App.Step();
            Assert.Equal(TouchPhase.Cancelled, Input.Touches.Single().Phase);
            Pilot.Release();
            App.Step();
            Assert.Empty(Input.Touches);
        }
    }

    [Fact]
    public void Beside_the_game_view_no_touch_begins_but_a_running_one_goes_on()
    {
        using var session = Headless.Start();
        Pilot.Resize(1600, 900);
        Pilot.Press(new Vector2(-10, 200));
        Pilot.Release();
        App.Advance(0.1);
        Assert.Equal(506, View.Width);
        Assert.Empty(Input.Touches);

        Pilot.Press(new Vector2(10, 200));
        App.Step();
        Pilot.MoveTo(new Vector2(-10, 200));
        App.Step();
        Assert.Equal((TouchPhase.Moved, true, false), (Input.Touches[0].Phase, Input.Touches[0].OverUi, Input.Touches[0].BeganOverUi));
    }

    [Fact]
    public void A_key_hit_within_one_frame_went_down()
    {
        using var session = Headless.Start();
        var told = new List<KeyEvent>();
        Input.KeyChanged += told.Add;
        Pilot.Hit(Key.Escape);
        App.Step();
        Assert.True(Input.WentDown(Key.Escape));
        Assert.False(Input.IsHeld(Key.Escape));
        Assert.Equal([new KeyEvent(Key.Escape, true, false), new KeyEvent(Key.Escape, false, false)], told);
        App.Step();
        Assert.False(Input.WentDown(Key.Escape));
    }
}
