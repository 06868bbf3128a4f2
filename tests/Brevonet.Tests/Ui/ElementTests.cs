/*
 * Checks how interface elements respond to clicks, keys and drags, and to pictures that load at
 * different speeds. Each test starts a UiGame and builds its elements in code; the input tests
 * play their gestures through Pilot. Time has to pass after a gesture before its effects are read.
 * Listeners write to a list, so their order and number are checked along with their effect.
 */
using Brevonet.Tests.Resources;
using Diorama.Inputs;
using Diorama.Tools;
using Diorama.Ui;

namespace Brevonet.Tests.Ui;

public sealed class ElementTests
{
    [Fact]
    public void An_older_picture_that_comes_later_is_dropped()
    {
        using var game = UiGame.Start(("uiatlas/main/coin.png", PackTests.Small), ("textures/sea.png", PackTests.Wide));
        var picture = new Picture();
        picture.SetSprite("coin", "main");
        TestGame.Advance(0.5);

        picture.SetTexturesSprite("sea");
        // The coin was loaded above, so it can be shown before the sea, which was asked for
        // earlier. When the sea arrives, it must not replace the newer choice.
        picture.SetSprite("coin", "main");
        TestGame.Advance(0.5);

        Assert.Equal("coin", picture.Sprite!.Name);
    }

    [Fact]
    public void A_plain_element_does_what_it_was_told_last_and_keeps_other_listeners()
    {
        using var game = UiGame.Start();
        var heard = new List<string>();
        var element = new UiNode("row") { Size = new(100) };
        element.Clicked += () => heard.Add("own");
        element.AddClick(() => heard.Add("first"));
        // A second AddClick replaces the first, so "first" is not heard, while the listener added
        // through Clicked stays. The extra argument is handed back to the callback.
        element.AddClick((arg, data) => heard.Add($"{arg} {data.Node.Name}"), "last");
        Pilot.Tap(element);
        TestGame.Advance(0.1);
        Assert.Equal(["own", "last row"], heard);
    }

    [Fact]
    public void A_listener_hears_of_the_keyboard()
    {
        using var game = UiGame.Start();
        var heard = new List<string>();
        var listener = EventListener.Get(new Button("low") { Size = new(100) });
        listener.onSelect = element => heard.Add(element.Name);
        listener.onMove = way => heard.Add($"{way.X} {way.Y}");
        listener.onClick = _ => heard.Add("click");
        _ = new Button("high") { Size = new(100), Spot = new(0, 300) };
        // The first Down selects "low" without a move being heard, since nothing was selected
        // before. Enter clicks it, Up is heard as "0 1" and leads to "high", and the last Down
        // leads back to "low".
        foreach (var key in new[] { Key.Down, Key.Enter, Key.Up, Key.Down })
        {
            Pilot.Hit(key);
            TestGame.Advance(0.1);
        }
        Assert.Equal(["low", "click", "0 1", "low"], heard);
    }

    [Fact]
    public void A_dragged_element_is_dropped_on_another()
    {
        using var game = UiGame.Start();
        var heard = new List<string>();
        var (goal, coin) = (new UiNode("goal") { Size = new(100), Spot = new(300, 0) }, new UiNode("coin") { Size = new(100) });
        DragEventListener.Get(goal, null).onDrop = data => heard.Add($"{data.Node.Name} dropped");
        var drag = DragEventListener.Get(coin, null);
        drag.onBeginDrag = _ => heard.Add("begin");
        drag.onClick = _ => heard.Add("click");
        coin.AddDragEnd(() => heard.Add("end"));

        // Time passes between press, move and release, so that the game sees them as separate
        // events and recognises a drag.
        Pilot.Press(coin.ToScreen());
        TestGame.Advance(0.1);
        Pilot.MoveTo(goal.ToScreen());
        TestGame.Advance(0.1);
        Pilot.Release();
        TestGame.Advance(0.1);
        Pilot.Tap(coin);
        TestGame.Advance(0.1);
        // The goal hears of the drop before the coin hears of the end. The release that ends the
        // drag is no click; only the later tap is.
        Assert.Equal(["begin", "coin dropped", "end", "click"], heard);
    }

    [Fact]
    public void A_click_goes_through_to_each_element_below_once()
    {
        using var game = UiGame.Start();
        var clicked = new List<string>();
        // The buttons lie on one spot, later ones on top. Both veils pass clicks on, yet the
        // elements below must not hear one twice.
        var buttons = new[] { "low", "high", "veil", "top veil" }.Select(name => new Button(name) { Size = new(100) }).ToArray();
        foreach (var button in buttons)
            button.AddClick(() => clicked.Add(button.Name));
        foreach (var veil in buttons[2..])
            veil.Add(new ClickThroughUI_Origin());

        // Uses a finger, because the mouse is elsewhere.
        Pilot.Press(buttons[3].ToScreen(), finger: 1);
        TestGame.Advance(0.1);
        Pilot.Release(finger: 1);
        TestGame.Advance(0.1);

        Assert.Equal(["top veil", "veil", "high", "low"], clicked);
    }
}
