/*
 * Checks the debug windows through the same pointer and keys that a player has. The tests add a
 * listener to DebugGui.Draw, which builds the window anew when a frame is drawn, then steer Pilot
 * and advance the App so that the input is handled. Results come back through captured variables
 * and _place, because the drawing code returns clicks and changes its ref arguments while it runs.
 * A frame must have been drawn before DebugGui.Find or Texts can know a text.
 */
using System.Numerics;
using Diorama.Inputs;
using Diorama.Tools;
using Diorama.Ui;
using Testing;

namespace Diorama.Tests.Tools;

public class DebugGuiTests
{
    /// <summary>
    /// Measured from the upper left corner, with y growing downwards. Begin gets it by ref and
    /// moves it when the window is dragged.
    /// </summary>
    private Area _place = new(10, 10, 400, 500);

    [Fact]
    public void A_window_shows_its_texts_without_markup_and_answers_taps()
    {
        using var session = Headless.Start(contentFolder: Repository.Content);
        var (clicks, tab, isOn) = (0, 0, false);
        DebugGui.Draw += () => Window(() =>
        {
            DebugGui.Text("<color=yellow>内存</color> <b>12 MB</b>");
            // Button is true in the frame that handles the click, so the sum counts clicks and not
            // frames.
            clicks += DebugGui.Button("Clear") ? 1 : 0;
            DebugGui.Check("Lock", ref isOn);
            tab = DebugGui.Tabs(tab, 50, "<b>Log</b>", "Memory", "Close");
        });
        App.Step();
        Assert.Equal(["Title", "内存 12 MB", "Clear", "Lock", "Log", "Memory", "Close"], DebugGui.Texts());

        Tap("Clear");
        Tap("Lock");
        Tap("Memory");

        Assert.Equal((1, true, 1), (clicks, isOn, tab));
    }

    [Fact]
    public void Taps_wheel_and_keys_reach_nothing_below_a_window()
    {
        using var session = Headless.Start(contentFolder: Repository.Content);
        var (clicks, text, keys) = (0, "", 0);
        // Fills a view of 1080 by 1920, so a tap that gets past the window is sure to hit it.
        var below = new Button("below") { Size = new Vector2(1080, 1920) };
        below.Clicked += () => clicks++;
        Input.KeyChanged += _ => keys++;
        DebugGui.Draw += () => Window(() => DebugGui.Edit("name", ref text));
        App.Step();

        Tap("");
        Pilot.Type("ab");
        Pilot.Hit(Key.Backspace);
        App.Advance(0.1);
        // "ab" less one letter leaves "a". The button and KeyChanged must have noticed none of it.
        Assert.Equal(("a", 0, 0), (text, clicks, keys));

        // The window covers 10 to 410 across and 10 to 510 down, so this point is outside it and
        // the button gets the tap.
        Pilot.Tap(ToScreen(450, 700));
        App.Advance(0.1);
        Assert.Equal(1, clicks);
    }

    [Fact]
    public void A_window_is_dragged_by_its_upper_edge_only()
    {
        using var session = Headless.Start(contentFolder: Repository.Content);
        DebugGui.Draw += () => Window(() => { });
        App.Step();

        // Starts 190 below the window's upper edge, in its content, so nothing moves.
        Drag(from: ToScreen(100, 200), to: ToScreen(150, 260));
        Assert.Equal((10, 10), (_place.X, _place.Y));
        // Starts 10 below the upper edge. The way is (50, 60), which takes the window from (10,
        // 10) to (60, 70).
        Drag(from: ToScreen(100, 20), to: ToScreen(150, 80));
        Assert.Equal((60, 70), (_place.X, _place.Y));
    }

    [Fact]
    public void A_scrolled_part_keeps_its_place_or_shows_its_end()
    {
        using var session = Headless.Start(contentFolder: Repository.Content);
        var (offset, showsEnd) = (Vector2.Zero, false);
        DebugGui.Draw += () => Window(() =>
        {
            if (showsEnd)
                offset.Y = float.MaxValue;
            DebugGui.BeginScroll("lines", ref offset);
            for (var line = 0; line < 100; line++)
                DebugGui.Text($"line {line}");
            DebugGui.EndScroll();
        });
        App.Advance(0.1);
        Assert.Null(DebugGui.Find("line 99"));

        Pilot.MoveTo(ToScreen(100, 200));
        Pilot.Roll(-3);
        App.Advance(0.1);
        var scrolled = offset.Y;
        Assert.True(scrolled > 50);
        // No wheel turns in these frames, so the offset has to stay exactly where it was.
        App.Advance(0.1);
        Assert.Equal(scrolled, offset.Y);

        showsEnd = true;
        App.Advance(0.1);
        Assert.NotNull(DebugGui.Find("line 99"));
    }

    [Fact]
    public void A_list_of_buttons_is_scrolled_by_them_and_they_are_not_clicked()
    {
        using var session = Headless.Start(contentFolder: Repository.Content);
        var (offset, clicks) = (Vector2.Zero, 0);
        DebugGui.Draw += () => Window(() =>
        {
            DebugGui.BeginScroll("lines", ref offset);
            for (var line = 0; line < 100; line++)
                clicks += DebugGui.Button($"line {line}") ? 1 : 0;
            DebugGui.EndScroll();
        });
        App.Advance(0.1);

        // Pulls the content up by 200, starting on a button. The offset follows by about as much,
        // and the release must not count as a click.
        Drag(from: ToScreen(100, 400), to: ToScreen(100, 200));
        App.Advance(0.1);
        Assert.Equal(200, offset.Y, tolerance: 10);
        Assert.Equal(0, clicks);
        Tap("line 10");
        Assert.Equal(1, clicks);
    }

    [Fact]
    public void A_listener_that_throws_in_the_middle_leaves_the_others_whole()
    {
        using var session = Headless.Start(contentFolder: Repository.Content);
        DebugGui.Draw += () => Window(() =>
        {
            DebugGui.BeginRow();
            // The row is left open, and End in Window is never reached. The GUI has to clean up
            // both.
            throw new InvalidOperationException("half drawn");
        });
        App.Advance(0.1);
        Assert.Single(session.TakeErrors());
        DebugGui.Draw += () => DebugGui.Text("outside of any window");
        App.Advance(0.1);
        Assert.Single(session.TakeErrors());
        // The second listener's text has no window and is reported as an error, while the title
        // drawn by the first is still there.
        Assert.Equal(["Title"], DebugGui.Texts());
    }

    /// <summary>
    /// Window places count from the top and the pointer's from the bottom. With a height of 1920, y
    /// = 200 becomes 1720.
    /// </summary>
    private static Vector2 ToScreen(float x, float y) => new(x, View.Height - y);

    private static void Tap(string text)
    {
        // Find gives null for a text that isn't shown, and Value then throws, so a missing button
        // fails the test here.
        Pilot.Tap(DebugGui.Find(text)!.Value);
        App.Advance(0.1);
    }

    private static void Drag(Vector2 from, Vector2 to)
    {
        // Time passes between press, move and release, so that they arrive in different frames and
        // make a drag.
        Pilot.Press(from);
        App.Advance(0.05);
        Pilot.MoveTo(to);
        App.Advance(0.05);
        Pilot.Release();
        App.Advance(0.05);
    }

    private void Window(Action content)
    {
        // If content throws, End is skipped; the test with the throwing listener depends on that.
        DebugGui.Begin("<b>Title</b>", ref _place, 30);
        content();
        DebugGui.End();
    }
}
