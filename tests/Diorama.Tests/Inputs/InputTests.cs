/*
 * Drives the input system without a window. Pilot plays the user's part, App.Step or App.Advance
 * lets frames pass, and Input, buttons, solids and text fields show what arrived. These are static
 * and shared, so a session has to be started before the first call and disposed at the end. What
 * Pilot does shows only after the next step, which is why the tests step between an action and its
 * check.
 */
using System.Numerics;
using Diorama.Bodies;
using Diorama.Drawing;
using Diorama.Inputs;
using Diorama.Scenes;
using Diorama.Tools;
using Diorama.Ui;
using Testing;

namespace Diorama.Tests.Inputs;

public sealed class InputTests
{
    [Fact]
    public void The_shortest_tap_lasts_two_frames()
    {
        using var session = Headless.Start();
        // The task is kept rather than awaited, because the steps below are what carry the tap on.
        // It is completed by the frame that shows the touch as ended.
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
        // Two moves in one frame give one touch, with the last position and the whole way since
        // the frame before: (110, 230) - (100, 200) = (10, 30).
        Assert.Equal([new Touch(0, TouchPhase.Moved, new Vector2(110, 230), new Vector2(10, 30), false, false)], Input.Touches);
        App.Step();
        Assert.Equal(TouchPhase.Still, Input.Touches.Single().Phase);
    }

    [Fact]
    public void Lost_focus_and_suspension_cancel_a_touch_once()
    {
        using var session = Headless.Start();
        // Both interrupts run in one session, so the second pass also shows that the first left no
        // touch behind.
        foreach (var interrupt in new Action[] { () => Pilot.Focus(false), () => App.Suspend() })
        {
            Pilot.Press(new Vector2(100, 200));
            App.Step();
            interrupt();
            App.Step();
            Assert.Equal(TouchPhase.Cancelled, Input.Touches.Single().Phase);
            // The finger lifts only after the cancelling, and this must not bring a second end:
            // the list is empty in the next frame.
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
        // The view keeps a tall shape in the wide window: 900 * 9 / 16 = 506.25, cut to 506. Touch
        // positions count from its left edge, so an x of -10 lies beside it.
        Assert.Equal(506, View.Width);
        Assert.Empty(Input.Touches);

        Pilot.Press(new Vector2(10, 200));
        App.Step();
        Pilot.MoveTo(new Vector2(-10, 200));
        App.Step();
        // Outside the view the running touch counts as over the interface, but BeganOverUi keeps
        // the answer from its first frame.
        Assert.Equal((TouchPhase.Moved, true, false), (Input.Touches[0].Phase, Input.Touches[0].OverUi, Input.Touches[0].BeganOverUi));
    }

    [Fact]
    public void Beside_the_game_view_taps_reach_only_what_covers_it_from_side_to_side()
    {
        using var session = Headless.Start();
        Pilot.Resize(1600, 900);
        var clicked = new List<string>();
        // The loop variables are new in each round, so each handler adds the name of its own
        // button.
        foreach (var (name, x, width) in new[] { ("veil", 0, 1080), ("page beside the view", 1080, 900) })
            new Button(name) { Size = new Vector2(width, 900), Spot = new Vector2(x, 0) }.Clicked += () => clicked.Add(name);

        foreach (var x in new[] { -10, View.Width + 200 })
        {
            Pilot.Tap(new Vector2(x, 450));
            App.Advance(0.1);
        }
        // One click for each tap, left and right of the view. The page gets none, as it does not
        // reach across the view.
        Assert.Equal(["veil", "veil"], clicked);
    }

    [Fact]
    public void Two_fingers_press_two_buttons_and_keep_their_own_ways()
    {
        using var session = Headless.Start();
        var clicked = new List<string>();
        Button[] buttons = [.. new[] { -200, 200 }.Select(x => new Button($"{x}") { Size = new Vector2(100), Spot = new Vector2(x, 0) })];
        foreach (var button in buttons)
            button.Clicked += () => clicked.Add(button.Name);

        Pilot.Press(buttons[0].ToScreen());
        Pilot.Press(buttons[1].ToScreen(), finger: 7);
        App.Step();
        Assert.Equal([(0, TouchPhase.Began), (7, TouchPhase.Began)], Input.Touches.Select(touch => (touch.Id, touch.Phase)));
        // Eight units from the middle is still well inside a button 100 units wide, so the release
        // counts as a click.
        Pilot.MoveTo(buttons[1].ToScreen(new Vector2(8, 0)), finger: 7);
        Pilot.Release(finger: 7);
        App.Step();
        Assert.Equal([(0, TouchPhase.Still), (7, TouchPhase.Ended)], Input.Touches.Select(touch => (touch.Id, touch.Phase)));
        // Touches are measured in pixels and the interface in units, hence the factor. The ended
        // touch still carries the movement made in its last frame.
        Assert.Equal(8 * View.PixelsPerUnit, Input.Touches[1].Delta.X, 0.01f);
        Pilot.Release();
        App.Step();
        // Clicks come in the order of release, not of pressing: finger 7 went down second but
        // lifted first.
        Assert.Equal(["200", "-200"], clicked);
    }

    [Fact]
    public void A_solid_hears_of_pointers_unless_the_interface_covers_it()
    {
        using var session = Headless.Start();
        // From here the camera has the box at the origin in the middle of the view, where the taps
        // go.
        new Node("camera") { Position = new Vector3(0, 0, -10) }.Add(new Camera());
        var box = new Node("box");
        box.Add(new Solid { Kind = SolidKind.Fixed, Forms = [new Form.Box(new Vector3(2))] });
        var pointer = box.Add(new SolidPointer());
        var heard = new List<string>();
        pointer.Pressed += () => heard.Add("press");
        pointer.Released += () => heard.Add("release");
        pointer.Left += () => heard.Add("leave");
        pointer.Clicked += () => heard.Add("click");
        var middle = new Vector2(View.Width, View.Height) / 2;

        Pilot.Tap(middle);
        App.Advance(0.1);
        Pilot.Press(middle);
        App.Step();
        Pilot.MoveTo(Vector2.Zero);
        App.Step();
        Pilot.Release();
        App.Step();
        // A tap tells of the click before the release. When the pointer leaves the box first, the
        // release is still heard but there is no click.
        Assert.Equal(["press", "click", "release", "press", "leave", "release"], heard);

        heard.Clear();
        // Hit makes the node take pointers, and its size covers the middle of the view, so the box
        // behind it hears nothing until HearsThroughUi is set.
        _ = new UiNode("cover") { Size = new Vector2(2000), Hit = true };
        Pilot.Tap(middle);
        App.Advance(0.1);
        Assert.Empty(heard);
        pointer.HearsThroughUi = true;
        Pilot.Tap(middle);
        App.Advance(0.1);
        Assert.Equal(["press", "click", "release"], heard);
    }

    [Fact]
    public void Keys_and_characters_that_a_text_field_takes_still_count_as_any()
    {
        using var session = Headless.Start();
        new TextField("field").HasFocus = true;
        Pilot.Hit(Key.A);
        Pilot.Type("a");
        App.Step();
        // The focused field takes the key, so WentDown denies it, while AnyWentDown and Typed
        // still report it. Both last for one frame only.
        Assert.Equal((false, true, "a"), (Input.WentDown(Key.A), Input.AnyWentDown, Input.Typed));
        App.Step();
        Assert.Equal((false, ""), (Input.AnyWentDown, Input.Typed));
    }

    [Fact]
    public void Letters_and_keys_of_one_frame_reach_a_text_field_in_their_order()
    {
        using var session = Headless.Start();
        var field = new TextField("field") { HasFocus = true };
        var submitted = "";
        field.Submitted += () => submitted = field.Text;
        Pilot.Type("ab");
        Pilot.Hit(Key.Backspace);
        Pilot.Type("c");
        Pilot.Hit(Key.Enter);
        App.Step();
        // This tells the right order from others: with all letters first, Backspace would take the
        // c and leave "ab"; with Backspace first, "abc" would remain. Enter comes last, so the
        // handler reads the finished text.
        Assert.Equal("ac", submitted);
    }

    [Fact]
    public void A_key_hit_within_one_frame_went_down()
    {
        using var session = Headless.Start();
        var told = new List<KeyEvent>();
        Input.KeyChanged += told.Add;
        Pilot.Hit(Key.Escape);
        App.Step();
        // Down and up fall into the same frame, so the key is no longer held when the frame is
        // looked at. WentDown must report it all the same, and KeyChanged tells both changes in
        // order.
        Assert.True(Input.WentDown(Key.Escape));
        Assert.False(Input.IsHeld(Key.Escape));
        Assert.Equal([new KeyEvent(Key.Escape, true, false), new KeyEvent(Key.Escape, false, false)], told);
        App.Step();
        Assert.False(Input.WentDown(Key.Escape));
    }
}
