/*
 * Checks how the keyboard moves the focus, presses buttons, scrolls lists and edits text. The
 * tests place elements with Add, send keys through Hit or Walk, and compare the names that have
 * got the focus or were pressed. Places count from the centre of the view with y growing upwards.
 * Order matters within a test, since the focus left by one step is where the next begins.
 */
using System.Numerics;
using Diorama.Inputs;
using Diorama.Tools;
using Diorama.Ui;
using Testing;

namespace Diorama.Tests.Ui;

public class KeyTests
{
    /// <summary>
    /// Names of clicked buttons in order, filled by the handlers from Add and emptied by Pressed.
    /// </summary>
    private readonly List<string> _pressed = [];

    [Fact]
    public void Arrows_and_Tab_lead_to_what_a_tap_could_reach()
    {
        using var session = Headless.Start();
        var left = Add("left", -200, 0);
        Add("right", 200, 0);
        Add("low", 150, -300);
        Add("off", 400, 0).Interactable = false;
        // Half the view is 540 wide, so 1500 is far outside.
        Add("beside the view", 1500, 0);
        var low = Add("covered", 0, -300);
        // Slightly larger than the button of 100, so no edge of it remains to be tapped.
        _ = new UiNode("cover") { Hit = true, Size = new Vector2(110), Spot = low.Spot };

        // Tab goes through the upper row from left to right, then to the lower one, and from the
        // end back to the start.
        Assert.Equal("left right low left", Walk(Key.Tab, Key.Tab, Key.Tab, Key.Tab));
        // Begins at "left". The second Right finds nothing further right of "low", so the focus
        // stays there.
        Assert.Equal("right low low right left", Walk(Key.Right, Key.Down, Key.Right, Key.Up, Key.Left));
        // Shift turns Tab around: from the first button it goes to the last.
        Pilot.Hit(Key.Tab, held: Key.Shift);
        App.Step();
        Assert.Equal("low", Focused());

        // Its press may switch a button off. The keys move on from there, but not back to it.
        ((Button)Session.Current.Ui.Focus!).Interactable = false;
        // Up leads away from the disabled "low", and Down then finds nothing it may select.
        Assert.Equal("right right", Walk(Key.Up, Key.Down));

        // Using the mouse hides the focus, even on the same element.
        Pilot.Tap(Session.Current.Ui.Focus!);
        App.Advance(0.1);
        Assert.Equal("", Focused());

        // Escape presses a window's cross, so it isn't the first choice.
        left.Shortcut = Key.Escape;
        Assert.Equal("right", Walk(Key.Tab));
    }

    [Fact]
    public void Enter_presses_what_has_the_focus_or_else_the_one_next_step()
    {
        using var session = Headless.Start();
        var play = Add("play", 0, 0);
        play.IsNextStep = true;
        var shop = Add("shop", 0, 300);

        // Nothing has been selected yet, so Enter presses the next step, "play". The arrows then
        // lead up to "shop", which Space presses.
        Hit(Key.Enter);
        Hit(Key.Up);
        Hit(Key.Up);
        Hit(Key.Space);
        Assert.Equal("play shop", Pressed());

        // When the window closes, the focus returns to where it was.
        var window = new UiNode("window") { Hit = true, Size = new Vector2(1000) };
        Add("close", -300, 0, window);
        Add("yes", 300, 0, window).IsNextStep = true;
        // Nobody can have read it yet, although the game has stalled. Two slow frames are enough.
        App.Step(1);
        Hit(Key.Enter);
        Assert.Equal("", Pressed());
        // Two frames of half a second each. Enter now counts and presses "yes", the window's next
        // step; Tab and Left then lead to "close".
        App.Advance(1, frame: 0.5);
        Hit(Key.Enter);
        Hit(Key.Tab);
        Hit(Key.Left);
        Hit(Key.Enter);
        Assert.Equal("yes close", Pressed());
        window.Destroy();
        App.Advance(0.5);
        Assert.True(shop.HasFocus);

        // A button with a ClickGate also controls clicks by key.
        shop.ClickGate = _ => { };
        Hit(Key.Enter);
        Assert.Equal("", Pressed());

        // Keys with Alt belong to the program.
        shop.ClickGate = null;
        Pilot.Hit(Key.Enter, held: Key.Alt);
        App.Step();
        Assert.Equal("", Pressed());
    }

    [Fact]
    public void A_list_follows_the_focus()
    {
        using var session = Headless.Start();
        var box = new ScrollBox("box") { Size = new Vector2(400, 600) };
        for (var i = 0; i < 10; i++)
            Add($"{i}", 0, 0, box.Content).Dock(Edge.Top, i * 200, 150);

        Add("tab", 0, -400);

        for (var i = 0; i < 10; i++)
            Hit(Key.Down);
        // The first Down selects "0", so ten of them reach "9". A scroll value of 0 is the end of
        // the list, which must have followed the focus down there.
        Assert.Equal(("9", 0f), (Focused(), MathF.Round(box.Scrolled.Y, 3)));
        Hit(Key.Down);
        Assert.Equal("tab", Focused());
        Add("head", 0, 400);
        // "head" stands above the whole list, so from "tab" the last row is the nearer one.
        Assert.Equal("9", Walk(Key.Up));

        // A default button out of sight is only selected.
        Pilot.Tap(new Vector2(5));
        ((Button)box.Content.Children[0]).IsNextStep = true;
        // The tap in the corner has hidden the focus, and row 0 is scrolled out of view. Enter
        // then brings the focus to it without a click.
        App.Advance(0.1);
        Hit(Key.Enter);
        Assert.Equal(("0", ""), (Focused(), Pressed()));
    }

    [Fact]
    public void Tab_leads_through_a_list_whose_end_is_covered()
    {
        using var session = Headless.Start();
        var box = new ScrollBox("box") { Size = new Vector2(400, 600) };
        for (var i = 0; i < 6; i++)
            Add($"{i}", 0, 0, box.Content).Dock(Edge.Top, i * 200, 150);
        // Empty space below the last button. It lets the list scroll far enough to lift "5" above
        // the covering button.
        new UiNode("room", box.Content).Dock(Edge.Top, 1200, 150);
        // Covers the lowest 110 of the box, from -300 to -190.
        Add("tab", 0, -245).Size = new Vector2(400, 110);

        Assert.Equal("0 1 2 3 4 5 tab 0", Walk([.. Enumerable.Repeat(Key.Tab, 8)]));
    }

    [Fact]
    public void Left_and_right_stay_in_a_bar_below_a_list()
    {
        using var session = Headless.Start();
        var box = new ScrollBox("box") { Size = new Vector2(400, 600) };
        for (var i = 0; i < 6; i++)
            Add($"{i}", 0, 0, box.Content).Dock(Edge.Top, i * 200, 150);
        Add("left", -150, -245).IsNextStep = true;
        Add("right", 150, -245);

        // Tab starts at the next step and not at row 0. From the bar, Up finds row 2: it reaches
        // from -100 to -250, so its centre at -175 is just above the bar's edge at -195.
        Assert.Equal("left right left 2", Walk(Key.Tab, Key.Right, Key.Left, Key.Up));
    }

    [Fact]
    public void Arrows_reach_the_buttons_that_turn_pages()
    {
        using var session = Headless.Start();
        var pages = new ScrollBox("pages") { Size = new Vector2(500, 600) };
        pages.WheelTurned += static _ => { };
        new UiNode("room", pages.Content).Dock(Edge.Top, 0, 1200);
        Add("buy", 0, 100, pages.Content).IsNextStep = true;
        Add("close", 190, 450, pages.Content);
        Add("turn", 300, 0);

        // The first Right selects "buy". The second passes over "close", which is further right
        // but 350 higher, and leaves the box for "turn".
        Assert.Equal("buy turn", Walk(Key.Right, Key.Right));
    }

    [Fact]
    public void Lists_and_sliders_are_set_by_arrows()
    {
        using var session = Headless.Start();
        var list = new DropDown("list") { Size = new Vector2(300, 100), Options = ["easy", "normal", "hard"], Value = 1 };
        var slider = new Slider("slider") { Size = new Vector2(300, 60), Spot = new Vector2(0, -600), Value = 0.5f };

        // Up selects the list, Enter opens it, Down goes from 1 to 2, and the second Enter takes
        // that choice and closes it.
        foreach (var key in (Key[])[Key.Up, Key.Enter, Key.Down, Key.Enter])
            Hit(key);
        App.Step();
        Assert.Equal((2, true), (list.Value, list.HasFocus));

        Hit(Key.Down);
        Hit(Key.Right);
        // Down goes on to the slider, and one Right adds a twentieth of its range: 0.5 becomes
        // 0.55.
        Assert.Equal(0.55f, slider.Value, 0.001f);

        // Below a window, it hears no keys.
        _ = new UiNode("window") { Hit = true, Size = new Vector2(2000) };
        Hit(Key.Right);
        Assert.Equal(0.55f, slider.Value, 0.001f);
    }

    [Fact]
    public void Marked_text_is_replaced_cut_and_put_back()
    {
        using var session = Headless.Start(contentFolder: Repository.Content);
        var field = new TextField("field") { Size = new Vector2(400, 100), Text = "old", HasFocus = true };

        // Marks the whole text, so that typing replaces it instead of adding to it.
        Pilot.Hit(Key.A, held: Key.Control);
        App.Step();
        Pilot.Type("new");
        App.Step();
        Assert.Equal("new", field.Text);

        Pilot.Hit(Key.X, held: Key.Control);
        App.Step();
        Assert.Equal("", field.Text);
        // Cutting nothing keeps the clipboard.
        Pilot.Hit(Key.X, held: Key.Control);

        Pilot.Hit(Key.V, held: Key.Control);
        Pilot.Hit(Key.V, held: Key.Control);
        App.Step();
        // Two pastes of "new". Had the second cut emptied the clipboard, nothing would be pasted.
        Assert.Equal("newnew", field.Text);

        Pilot.Hit(Key.A, held: Key.Control);
        // With everything marked, Left puts the cursor before the first letter, so "!" is typed
        // there.
        Pilot.Hit(Key.Left);
        App.Step();
        Pilot.Type("!");
        App.Step();
        Assert.Equal("!newnew", field.Text);

        // Below a window, it hears neither letters nor other keys.
        _ = new UiNode("window") { Hit = true, Size = new Vector2(2000) };
        Pilot.Type("?");
        Pilot.Hit(Key.Delete);
        App.Step();
        Assert.Equal("!newnew", field.Text);
    }

    private Button Add(string name, float x, float y, UiNode? parent = null)
    {
        var button = new Button(name, parent) { Size = new Vector2(100), Spot = new Vector2(x, y) };
        button.Clicked += () => _pressed.Add(name);
        return button;
    }

    /// <summary>
    /// Empties the list as it reads it, so each check covers the presses since the last one.
    /// </summary>
    private string Pressed()
    {
        var names = string.Join(' ', _pressed);
        _pressed.Clear();
        return names;
    }

    private static void Hit(Key key)
    {
        // A key is just queued here; the step of one frame handles it.
        Pilot.Hit(key);
        App.Step();
    }

    /// <summary>
    /// Select is lazy and Join takes the names one by one, so each key is handled before the next
    /// is sent.
    /// </summary>
    private static string Walk(params Key[] keys) => string.Join(' ', keys.Select(static key =>
    {
        Hit(key);
        return Focused();
    }));

    private static string Focused() => Session.Current.Ui.Focus?.Name ?? "";
}
