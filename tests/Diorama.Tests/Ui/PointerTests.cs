/*
 * Plays pointer and key input through Pilot and checks which UI nodes react, and in what order.
 * Pilot's input takes effect as App.Step or App.Advance runs frames, so each test acts, lets time
 * pass and then asserts. Listen writes a node's presses, releases and clicks to a shared log,
 * which Taken returns and empties. The cases cover clicks, guards against hasty taps, scrolling,
 * masks, lists, drags, shortcuts, toggles and text fields.
 */
using System.Numerics;
using System.Xml.Linq;
using Diorama.Content;
using Diorama.Inputs;
using Diorama.Scenes;
using Diorama.Tools;
using Diorama.Ui;
using Testing;

namespace Diorama.Tests.Ui;

public class PointerTests
{
    /// <summary>
    /// Filled by the handlers of Listen and of some tests. xUnit creates a new instance for each
    /// test, so it starts empty.
    /// </summary>
    private readonly List<string> _heard = [];

    [Fact]
    public void A_click_is_a_release_over_the_pressed_node()
    {
        using var session = Headless.Start();
        var button = Listen(new Button("button") { Size = new Vector2(200) });
        Listen(new UiNode("parent")).Size = new Vector2(600);
        // The node named parent is really a sibling, larger and created later. Moving the button
        // behind it in the order puts the button in front.
        button.Index = 1;

        Pilot.Tap(button);
        App.Advance(0.1);
        Assert.Equal(["press button", "release button", "click button"], Taken());

        // The drag ends 250 units from the middle, off the button, which reaches 100. The pressed
        // node still hears the release, but no click.
        Drag(button.ToScreen(), button.ToScreen(new Vector2(250, 0)));
        Assert.Equal(["press button", "release button"], Taken());

        // A button that is not interactable still hears press and release; only the click is held
        // back.
        button.Interactable = false;
        Pilot.Tap(button);
        App.Advance(0.1);
        Assert.Equal(["press button", "release button"], Taken());

        Pilot.Press(button.ToScreen());
        App.Advance(0.1);
        // Deactivating a held button must yield exactly one release and no click, so a press is
        // never left open.
        button.Active = false;
        Pilot.Release();
        App.Advance(0.1);
        Assert.Equal(["press button", "release button"], Taken());
    }

    [Fact]
    public void A_double_click_reaches_nothing_that_appears_after_its_first_half()
    {
        using var session = Headless.Start();
        var view = Build("""<button name="hidden"/><button name="window"/>""");
        foreach (var name in new[] { "hidden", "window" })
        {
            var button = Listen(view.Named<Button>(name)!);
            // Each click uncovers what lies below: window, the later one, goes first and hidden
            // then takes its place.
            button.Clicked += () => button.Active = false;
        }
        Pilot.Tap(view);
        App.Advance(0.3);
        // Slow hands hold it for a while.
        Pilot.Press(view.ToScreen());
        // The press came 0.3 s after the first tap and is let go 0.4 s later. It still must not
        // click, so the time of the press counts, not that of the release.
        App.Advance(0.4);
        Pilot.Release();
        App.Advance(0.1);
        Assert.DoesNotContain("click hidden", _heard);
        Pilot.Tap(view);
        App.Advance(0.1);
        Assert.Equal(["click window", "click hidden"], _heard.Where(static text => text.StartsWith("click")));

        // Nor what lies behind the UI, such as the toys of a level.
        Pilot.Press(view.ToScreen());
        App.Step();
        Assert.True(Input.Touches[0].BeganOverUi);
    }

    /// <summary>
    /// The first case puts one frame of a whole second after the click. That is longer than the 0.5
    /// s pause after which a tap does count, so elapsed time alone must not let the queued taps
    /// through.
    /// </summary>
    [Theory]
    [InlineData(0.02, 1)]
    [InlineData(0.1, 0.1)]
    [InlineData(0.3, 0.3)]
    public void Quick_taps_reach_nothing_that_appears_after_the_first_even_in_long_frames(double frame, double next)
    {
        using var session = Headless.Start();
        var view = Build("""<button name="hidden"/><button name="window"/>""");
        var window = view.Named<Button>("window")!;
        window.Clicked += () => window.Active = false;
        Listen(view.Named<Button>("hidden")!);
        // All four taps are queued before any frame runs. The first one closes the window and the
        // others must not reach the button below it.
        for (var i = 0; i < 4; i++)
            Pilot.Tap(view);
        App.Advance(2 * frame, frame);
        Assert.False(window.Active);

        App.Step(next);
        App.Advance(6 * frame, frame);
        Assert.DoesNotContain("click hidden", _heard);

        App.Advance(0.5, frame);
        Pilot.Tap(view);
        App.Advance(2 * frame, frame);
        Assert.Contains("click hidden", _heard);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_tap_beside_a_button_can_be_corrected_at_once(bool listens)
    {
        using var session = Headless.Start();
        var card = Build("""<box name="card" hit="true"><button name="button" w="100" h="100"/></box>""");
        if (listens)
            Listen(card.Named<UiNode>("card")!);
        var button = Listen(card.Named<Button>("button")!);
        // The button reaches 50 units, so 55 misses it by 5 and lands on the card. The second tap
        // follows quickly but must count, since the button was there all along.
        Pilot.Tap(button.ToScreen(new Vector2(55, 0)));
        App.Advance(0.2);
        Pilot.Tap(button.ToScreen(new Vector2(40, 0)));
        App.Advance(0.2);
        Assert.Contains("click button", _heard);
    }

    [Fact]
    public void Rows_that_disappear_when_clicked_can_be_clicked_as_fast_as_they_move_up()
    {
        using var session = Headless.Start();
        var list = Build("""<template name="Row"><box><button name="Take"/></box></template>""");
        for (var i = 0; i < 3; i++)
        {
            var row = list.Named<UiNode>("Row")!.Duplicate();
            // Each handler captures its own row, so a click hides just the row it belongs to.
            row.Named<Button>("Take")!.Clicked += () => row.Active = false;
        }
        for (var i = 0; i < 3; i++)
        {
            Pilot.Tap(list);
            // Only 0.1 s passes between taps, less than what blocks a newly uncovered button in
            // the double-click test. Copies of the same row are exempt from that wait.
            App.Advance(0.1);
        }
        Assert.DoesNotContain(list.Children, static row => row.Active);
    }

    [Fact]
    public void A_scroll_box_takes_over_a_press_that_moves_and_glides_on()
    {
        using var session = Headless.Start();
        var box = new ScrollBox("box") { Size = new Vector2(400, 600) };
        // Sides run left, top, right, bottom: the row hangs from the upper edge, as wide as the
        // content and 3000 high.
        var row = Listen(new Button("row", box.Content) { Anchors = new Sides(0, 1, 1, 1), Offsets = new Sides(0, 0, 0, -3000) });
        Assert.Equal(Vector2.UnitY, box.Scrolled);

        Drag(box.ToScreen(new Vector2(0, -250)), box.ToScreen(new Vector2(0, 250)));
        Assert.Equal(["press row", "release row"], Taken());
        var atRelease = box.Scrolled.Y;
        // Of 3000 units 600 are visible, which leaves 2400 to scroll. A drag of 500 moves by 500 /
        // 2400 = 0.21, from 1 to about 0.79.
        Assert.InRange(atRelease, 0.7f, 0.85f);
        App.Advance(2);
        Assert.InRange(box.Scrolled.Y, 0, atRelease - 0.05f);

        Drag(box.ToScreen(new Vector2(0, -250)), box.ToScreen(new Vector2(0, 250)));
        Drag(box.ToScreen(new Vector2(0, -250)), box.ToScreen(new Vector2(0, 250)));
        Drag(box.ToScreen(new Vector2(0, -250)), box.ToScreen(new Vector2(0, 250)));
        App.Advance(3);
        // The drags and their glide go past the end, and the box must settle exactly on it. The
        // row's lower edge then meets that of the box, to half a pixel.
        Assert.Equal(0, box.Scrolled.Y);
        Assert.Equal(box.ToScreen(new Vector2(0, -300)).Y, row.ToScreen(new Vector2(0, row.Rect.Y)).Y, 0.5f);
    }

    [Fact]
    public void A_swipe_within_one_slow_frame_scrolls_and_clicks_nothing()
    {
        using var session = Headless.Start();
        var box = new ScrollBox("box") { Size = new Vector2(400, 600) };
        Listen(new Button("row", box.Content) { Anchors = new Sides(0, 1, 1, 1), Offsets = new Sides(0, 0, 0, -3000) });

        // Press, move and release are all queued before the first frame. The pointer ends on the
        // same long row, so only the movement can rule out a click.
        Pilot.Press(box.ToScreen(new Vector2(0, -150)));
        Pilot.MoveTo(box.ToScreen(new Vector2(0, 150)));
        Pilot.Release();
        App.Advance(0.4, frame: 0.2);

        Assert.Equal(["press row", "release row"], Taken());
        var atRelease = box.Scrolled.Y;
        // The swipe covers 300 of 2400 units, 0.125, which gives 0.875.
        Assert.InRange(atRelease, 0.85f, 0.9f);
        App.Advance(2);
        Assert.InRange(box.Scrolled.Y, 0, atRelease - 0.05f);
    }

    /// <summary>
    /// The fixed length of 1500 in a box of 600 leaves 900 to scroll, although the only child is
    /// far shorter. Scrolled.Y is 1 at the top and 0 at the bottom, whichever end the box begins
    /// at.
    /// </summary>
    [Theory]
    [InlineData(false, -900)]
    [InlineData(true, 900)]
    public void A_scroll_box_begins_at_either_end_and_is_as_long_as_code_says(bool fromBottom, float end)
    {
        using var session = Headless.Start();
        var box = new ScrollBox("box") { Size = new Vector2(400, 600), FromBottom = fromBottom, FixedSize = new Vector2(0, 1500) };
        var first = new UiNode("first", box.Content) { Anchors = new Sides(0, fromBottom ? 0 : 1, 1, fromBottom ? 0 : 1), Offsets = new Sides(0, 50, 0, -50) };
        Assert.Equal(fromBottom ? 0 : 1, box.Scrolled.Y);
        var start = first.ToScreen().Y;

        Drag(box.ToScreen(), box.ToScreen(new Vector2(0, fromBottom ? -200 : 200)));
        // A drag of 200 of 900 units is 0.22; the upper bound leaves room for gliding.
        Assert.InRange(MathF.Abs(box.Scrolled.Y - (fromBottom ? 0 : 1)), 0.2f, 0.4f);
        box.Scrolled = new Vector2(0, fromBottom ? 1 : 0);
        Assert.Equal(-end * View.PixelsPerUnit, first.ToScreen().Y - start, 0.1f);
    }

    [Fact]
    public void Clear_parts_of_pictures_and_masks_let_pointers_through()
    {
        using var session = Headless.Start();
        var behind = new UiNode("behind") { Size = new Vector2(1000), Hit = true };
        var half = new Texture("half", 2, 1, () =>
        {
            var pixels = new Pixels(2, 1);
            // Only the right pixel is made opaque. Stretched over 400 units, the picture is clear
            // left of its middle, below the HitAlpha of 0.3.
            pixels.Colors[1] = 0xFFFFFFFF;
            return pixels;
        });
        var mask = new Picture("mask") { Sprite = new Sprite(half, new Area(0, 0, 2, 1), default), Size = new Vector2(400), Hit = true, HitAlpha = 0.3f, IsMask = true };
        UiNode? Hit(float x) => UiRoot.At(mask.ToScreen(new Vector2(x, 0)));
        Assert.Equal([behind, mask], [Hit(-100), Hit(100)]);

        var inner = new Picture("inner", mask) { Panel = "plain", Size = new Vector2(200), IsMask = true };
        var inside = new UiNode("inside", inner) { Size = new Vector2(600), Hit = true };
        // Nested masks add up: -50 lies within inner but on the clear half of mask, and 150 is
        // beyond inner, which reaches 100.
        Assert.Equal([behind, inside, mask], [Hit(-50), Hit(50), Hit(150)]);
        inside.IsOutside = true;
        // IsOutside turns the result around: inside now takes pointers where the two masks
        // together do not cover, and is cut at 50, where they do.
        Assert.Equal([inside, mask, inside], [Hit(-50), Hit(50), Hit(150)]);
    }

    [Fact]
    public void A_drop_down_list_offers_its_options_until_one_is_chosen()
    {
        using var files = new UiFiles(("ui/menu.xml", """
            <ui><scroll w="300" h="80">
              <dropdown name="Language" h="80" options="English|Deutsch|Polski" value="1">
                <template name="Item" h="60"><text name="Text"/><panel name="Mark" w="10" h="10" at="left"/></template>
              </dropdown>
            </scroll></ui>
            """));
        var list = Assets.Now<Template>("ui/menu")!.Create().Named<DropDown>("Language")!;
        var chosen = new List<int>();
        list.Changed += chosen.Add;

        Pilot.Tap(list);
        App.Advance(0.1);
        // The three rows take 180 units and the scroll box is only 80 high, so the tap on the last
        // row also proves that the box does not clip the open list.
        var rows = UiRoot.Of(UiLayer.UIMain).Find("Rows")!.Children[0].Children.Cast<UiNode>().ToList();
        Assert.Equal([false, true, false], rows.Select(row => row.Find("Mark")!.Active));
        Pilot.Tap(rows[2]);
        App.Advance(0.1);
        Assert.Equal(("Polski", false, 2), (list.Text, list.IsOpen, chosen.Single()));

        list.Open();
        Pilot.Hit(Key.Escape);
        App.Step();
        // The open list uses up Escape, so game code that asks in the same frame does not see the
        // key.
        Assert.Equal((false, false), (list.IsOpen, Input.WentDown(Key.Escape)));
    }

    [Fact]
    public void Drags_go_to_the_nearest_node_that_listens()
    {
        using var session = Headless.Start();
        var card = new UiNode("card") { Size = new Vector2(400) };
        card.DragBegan += _ => _heard.Add("begin");
        card.DragEnded += _ => _heard.Add("end");
        var way = Vector2.Zero;
        card.Dragged += pointer => way += pointer.Delta;
        var picture = Listen(new Picture("picture", card) { Size = new Vector2(100), Hit = true });

        // The picture has no drag handlers, so the drag goes up to its parent, while press and
        // release stay with the picture.
        Drag(picture.ToScreen(), picture.ToScreen(new Vector2(30, 0)));

        Assert.Equal(["press picture", "begin", "end", "release picture"], Taken());
        // Delta is in pixels. Its sum equals the whole way, so the stretch before the drag was
        // recognised is not lost.
        Assert.Equal(30 * View.PixelsPerUnit, way.X, 0.1f);
    }

    [Fact]
    public void Nodes_can_pass_events_to_those_below()
    {
        using var session = Headless.Start();
        _ = Listen(new Button("below") { Size = new Vector2(300) });
        var cover = new UiNode("cover") { Size = new Vector2(300) };
        // Leaves out cover, whose own handlers are running. Clicks are not passed on, which is why
        // below hears none.
        void Pass(PointerEvent pointer) => UiRoot.AllAt(pointer.Position).Where(node => node != cover).ToList().ForEach(pointer.PassTo);
        cover.Pressed += Pass;
        cover.Released += Pass;

        Pilot.Tap(cover);
        App.Advance(0.1);

        Assert.Equal(["press below", "release below"], Taken());
    }

    [Fact]
    public void A_shortcut_presses_what_a_tap_could_reach()
    {
        using var session = Headless.Start();
        Listen(new Button("pause") { Size = new Vector2(100), Shortcut = Key.Escape });
        var window = new UiNode("window") { Size = new Vector2(400), Hit = true };
        Listen(new Button("close", window) { Size = new Vector2(100), Spot = new Vector2(100), Shortcut = Key.Escape });

        Pilot.Hit(Key.Escape);
        App.Step();
        // The window covers pause, so only close can be reached. A shortcut raises the click
        // alone, without press or release.
        Assert.Equal(["click close"], Taken());
        Assert.False(Input.WentDown(Key.Escape));

        window.Destroy();
        Pilot.Hit(Key.Escape);
        App.Step();
        Assert.Equal(["click pause"], Taken());
    }

    [Fact]
    public void Only_one_toggle_of_a_group_is_on()
    {
        using var session = Headless.Start();
        var tabs = new UiNode("tabs");
        Toggle[] toggles = [.. Enumerable.Range(0, 2).Select(i => new Toggle($"{i}", tabs) { Group = "tab", Size = new Vector2(100), Spot = new Vector2(i * 200, 0) })];
        toggles[0].On = true;
        // Handlers are added after the first toggle is on, so that change is not logged.
        foreach (var toggle in toggles)
            toggle.Changed += (changed, on) => _heard.Add($"{changed.Name} {on}, {toggles[0].On} {toggles[1].On}");

        Pilot.Tap(toggles[1]);
        App.Advance(0.1);
        Pilot.Tap(toggles[1]);
        App.Advance(0.1);

        // Both toggles already have their new state when the first handler runs. The second tap
        // adds nothing, as the lit toggle of a group stays on.
        Assert.Equal(["0 False, False True", "1 True, False True"], Taken());
    }

    [Fact]
    public void In_several_lines_the_caret_goes_up_and_down_and_Enter_begins_a_new_one()
    {
        using var session = Headless.Start(contentFolder: Repository.Content);
        var field = new TextField("field") { Size = new Vector2(900, 200), HasLines = true, HasFocus = true };
        var submitted = 0;
        field.Submitted += () => submitted++;
        Pilot.Type("first");
        App.Step();
        Hit(Key.Enter);
        Pilot.Type("second line");
        App.Step();
        // Up goes from the end of the longer second line to the end of the first, so the mark
        // lands behind "first".
        Hit(Key.Up);
        Pilot.Type("!");
        App.Step();
        Hit(Key.Home);
        Hit(Key.Down);
        Pilot.Type("> ");
        App.Step();
        Assert.Equal(("first!\n> second line", 0), (field.Text, submitted));

        static void Hit(Key key)
        {
            // A frame after each key lets the field handle it before more text arrives.
            Pilot.Hit(key);
            App.Step();
        }
    }

    [Fact]
    public void A_text_field_takes_what_is_typed_until_enter()
    {
        using var session = Headless.Start();
        var field = new TextField("field") { Size = new Vector2(400, 100), MaxLength = 6 };
        var submitted = 0;
        field.Submitted += () => submitted++;
        var keys = 0;
        Input.KeyChanged += _ => keys++;

        Pilot.Tap(field);
        App.Advance(0.1);
        Pilot.Type("Blau<b>xyz");
        App.Advance(0.1);
        // The text is cut to six characters, and what looks like a tag is kept as plain text.
        Assert.Equal("Blau<b", field.Text);

        // Backspace leaves "Blau<", two steps left put the caret behind "Bla", and the new letter
        // goes in there.
        Pilot.Hit(Key.Backspace);
        Pilot.Hit(Key.Left);
        Pilot.Hit(Key.Left);
        Pilot.Type("é");
        App.Advance(0.1);
        Pilot.Hit(Key.Enter);
        App.Advance(0.1);

        // No key reaches KeyChanged while the field has the focus, not even the Enter that submits
        // and ends it.
        Assert.Equal(("Blaéu<", 1, false, 0), (field.Text, submitted, field.HasFocus, keys));
    }

    private static UiNode Build(string layout) => (UiNode)new Template(XElement.Parse($"<ui>{layout}</ui>"), "test").Create();

    private T Listen<T>(T node) where T : UiNode
    {
        node.Pressed += _ => _heard.Add("press " + node.Name);
        node.Released += _ => _heard.Add("release " + node.Name);
        node.Clicked += () => _heard.Add("click " + node.Name);
        return node;
    }

    /// <summary>
    /// Empties the log, so the next assertion sees only what came after this call.
    /// </summary>
    private string[] Taken()
    {
        string[] taken = [.. _heard];
        _heard.Clear();
        return taken;
    }

    /// <summary>
    /// Gives the press, each of five equal moves and the release a frame of their own, so the
    /// movement has a speed from which a scroll box can glide on.
    /// </summary>
    private static void Drag(Vector2 from, Vector2 to)
    {
        Pilot.Press(from);
        App.Step();
        for (var i = 1; i <= 5; i++)
        {
            Pilot.MoveTo(Vector2.Lerp(from, to, i / 5f));
            App.Step();
        }
        Pilot.Release();
        App.Step();
    }
}
