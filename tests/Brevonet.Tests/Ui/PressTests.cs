/*
 * Moves the pointer and presses keys through Pilot, then checks what elements make of it: clicks,
 * long presses, dragging and changes of scale. Time passes through TestGame.Advance, so the test
 * decides how long a press lasts. The callbacks write to _heard, which starts empty because xUnit
 * creates a new instance of the class for each test case.
 */
using System.Numerics;
using Diorama.Inputs;
using Diorama.Tools;
using Diorama.Ui;

namespace Brevonet.Tests.Ui;

public sealed class PressTests
{
    private readonly List<string> _heard = [];

    [Theory]
    [InlineData(0.3, "click")]
    [InlineData(0.9, "long")]
    public void A_press_is_a_click_or_a_long_one(double seconds, string heard)
    {
        using var game = UiGame.Start();
        var press = new Button { Size = new(100) }.Add(new LongPressOrClickEventTrigger());
        press.onClick += () => _heard.Add("click");
        press.onLongPress += () => _heard.Add("long");
        Hold(press.Node, seconds);
        TestGame.Advance(2);
        // One entry after two more seconds means that releasing a long press adds no click, and
        // that no long press follows a short one.
        Assert.Equal([heard], _heard);

        ((UiNode)press.Node).HasFocus = true;
        // The key counts as a click on the focused button, whichever kind of press came before.
        Pilot.Hit(Key.Enter);
        TestGame.Advance(0.05);
        Assert.Equal([heard, "click"], _heard);
    }

    [Fact]
    public void A_list_can_be_moved_by_an_element_that_hears_of_long_presses()
    {
        using var game = UiGame.Start();
        var list = new ScrollBox { Size = new(400) };
        var row = new UiNode("row", list.Content) { Size = new(400, 2000) };
        row.Add(new LongPressEventTrigger()).onLongPress += () => _heard.Add("long");
        TestGame.Advance(0.1);
        Pilot.Press(list.ToScreen());
        TestGame.Advance(0.1);
        Pilot.MoveTo(list.ToScreen() + new Vector2(0, 60));
        // The pointer is held still for a second after the move. The list has taken over the press
        // by then, so no long press is heard.
        TestGame.Advance(1);
        Assert.True(list.IsDragged);
        Assert.Empty(_heard);
    }

    [Fact]
    public void Buttons_change_their_size_when_hovered_and_pressed()
    {
        using var game = UiGame.Start();
        var button = new UiNode { Size = new(100), LocalScale = new(2) };
        button.Add(new ButtonScale { showHover = true, hoverScale = new(1.2f) });
        Pilot.Press(button.ToScreen());
        TestGame.Advance(0.5);
        // The factors apply to the button's own scale of 2: pressed it is 2 * 0.8 = 1.6, hovered 2
        // * 1.2 = 2.4.
        Assert.Equal(1.6f, button.LocalScale.X, tolerance: 0.01f);
        Pilot.Release();
        TestGame.Advance(0.5);
        Assert.Equal(2.4f, button.LocalScale.X, tolerance: 0.01f);
        // After the release the pointer was still over the button, so it has to leave before the
        // scale returns to 2.
        Pilot.MoveTo(Vector2.One);
        TestGame.Advance(0.5);
        Assert.Equal(2, button.LocalScale.X, tolerance: 0.01f);
    }

    [Fact]
    public void A_repeating_button_pulses_again_after_the_pointer_has_cut_a_pulse_short()
    {
        using var game = UiGame.Start();
        var button = new UiNode { Size = new(100) };
        var scale = button.Add(new ButtonScale { IsRepeating = true, showHover = true });
        scale.OnHold();
        TestGame.Advance(0.03);
        // The pointer arrives 0.03 seconds into the pulse and cuts it short. If that pulse still
        // counted as running, it could block the second OnHold and the scale would not dip below 1
        // again.
        Pilot.MoveTo(button.ToScreen());
        TestGame.Advance(0.5);
        scale.OnHold();
        TestGame.Advance(0.05);
        Assert.InRange(button.LocalScale.X, 0.79f, 0.95f);
    }

    private static void Hold(Diorama.Scenes.Node node, double seconds)
    {
        Pilot.Press(((UiNode)node).ToScreen());
        TestGame.Advance(seconds);
        Pilot.Release();
        TestGame.Advance(0.05);
    }
}
