/*
 * Checks FlipPanel, which moves a scroll box by whole pages and is steered by arrows, numbered
 * buttons, drags and the mouse wheel. Open builds the window from Layout and must come first,
 * since it hands the panel its pages. The tests then act through Pilot, let time pass for the
 * movement and compare currentIndex with the box's position. Scrolled.X runs from 0 at the first
 * page to 1 at the last.
 */
using System.Numerics;
using Diorama;
using Diorama.Scenes;
using Diorama.Tools;
using Diorama.Ui;

namespace Brevonet.Tests.Ui;

public sealed class FlipPanelTests
{
    /// <summary>
    /// The attributes of flippanel name the elements it works with, and Item is the template for
    /// the numbers in the bar. The box does not clip, so a drag can start on the next page, outside
    /// its own width of 400.
    /// </summary>
    private const string Layout = """
        <ui>
          <scroll name="Pages" axis="x" w="400" h="300" clip="false"><flippanel left="Left" right="Right" bar="Bar" item="Item"/></scroll>
          <button name="Left" x="-300" w="90" h="90"/><button name="Right" x="300" w="90" h="90"/>
          <box name="Bar" y="-300" w="800" h="90" arrange="row"/>
          <template name="Item" w="90" h="90"><text name="Text"/><box name="Mark"/></template>
        </ui>
        """;

    [Fact]
    public void Pages_follow_the_arrows_and_the_numbers()
    {
        using var game = UiGame.Start(("ui/pages.xml", Layout));
        var (window, panel) = Open(5);
        Assert.Equal(["1", "2", "3", "4", "5"], Pilot.Texts());
        Assert.Equal("0 right", Describe(window, panel));

        Pilot.Tap(window.Named<Button>("Right")!);
        TestGame.Advance(1);
        Assert.Equal("1 left right", Describe(window, panel));

        // The fifth number leads to page 4, so this jumps over several pages at once.
        Pilot.Tap((UiNode)window.Named<UiNode>("Bar")!.Children[4]);
        TestGame.Advance(1);
        Assert.Equal("4 left", Describe(window, panel));
        Assert.Equal(1, window.Named<ScrollBox>("Pages")!.Scrolled.X);
    }

    /// <summary>
    /// A page is 400 wide, so the limit is a pull of 200: after 150 the panel returns, after 250 it
    /// goes on. The third case starts at 220, past the box's edge at 200.
    /// </summary>
    [Theory]
    [InlineData(0, 150, 0)]
    [InlineData(0, 250, 1)]
    [InlineData(220, 150, 0)] // from the edge of the next page, beside the panel
    public void Released_panels_snap_to_the_nearest_page(float from, float way, int page)
    {
        using var game = UiGame.Start(("ui/pages.xml", Layout));
        var (window, panel) = Open(5);
        var start = window.Named<ScrollBox>("Pages")!.ToScreen(new Vector2(from, 0));
        Pilot.Press(start);
        TestGame.Advance(0.1);
        for (var i = 1; i <= 10; i++)
        {
            Pilot.MoveTo(start - new Vector2(way * i / 10 * View.PixelsPerUnit, 0));
            TestGame.Advance(0.05);
        }
        // The finger rests before it lets go, so the distance decides and not the speed of the
        // drag.
        TestGame.Advance(0.5);
        Pilot.Release();
        TestGame.Advance(1);

        Assert.Equal(page, panel.currentIndex);
        // Five pages have four gaps between them, so page 1 lies at 1/4.
        Assert.Equal(page / 4f, window.Named<ScrollBox>("Pages")!.Scrolled.X, 0.001f);
    }

    [Fact]
    public void A_page_pulled_beyond_the_end_springs_back()
    {
        using var game = UiGame.Start(("ui/pages.xml", Layout));
        var (window, _) = Open(3);
        var box = window.Named<ScrollBox>("Pages")!;
        Pilot.Press(box.ToScreen());
        TestGame.Advance(0.1);
        Pilot.MoveTo(box.ToScreen(new Vector2(190, 0)));
        TestGame.Advance(0.1);
        Pilot.Release();
        TestGame.Advance(0.05);
        var pulled = box.Content.Spot.X;
        Assert.InRange(pulled, 20, 190);
        TestGame.Advance(0.05);
        // The page has to be on its way back without jumping. Had it stood at 100, it would now
        // have to be between 25 and 99.
        Assert.InRange(box.Content.Spot.X, pulled / 4, pulled - 1);
        TestGame.Advance(1);
        Assert.Equal(0, box.Content.Spot.X);
    }

    [Fact]
    public void Arrows_work_after_a_tap_on_a_page_that_stopped_the_game()
    {
        using var game = UiGame.Start(("ui/pages.xml", Layout));
        var (window, _) = Open(2);
        IDisposable? stop = null;
        var page = (UiNode)window.Named<ScrollBox>("Pages")!.Content.Children[0];
        // The game stops in the middle of the page's click. What the panel remembers of that press
        // must not block the arrow once the game goes on.
        page.Clicked += () => stop = App.Suspend();
        Pilot.Tap(page);
        TestGame.Advance(0.5);
        stop!.Dispose();
        Pilot.Tap(window.Named<Button>("Right")!);
        TestGame.Advance(1);
        Assert.Equal(1, window.Named<ScrollBox>("Pages")!.Scrolled.X);
    }

    [Fact]
    public void The_mouse_wheel_turns_whole_pages()
    {
        using var game = UiGame.Start(("ui/pages.xml", Layout));
        var (window, panel) = Open(5);
        // The wheel acts on what lies under the mouse, so the mouse goes to the middle of the view
        // first.
        Pilot.MoveTo(new Vector2(View.Width, View.Height) / 2);
        // The notches lead from page 0 to 1, 2 and back to 1; the last roll is too small to turn a
        // page.
        foreach (var notches in new[] { -1f, -1f, 1f, -0.4f })
        {
            Pilot.Roll(notches);
            TestGame.Advance(0.1);
        }
        TestGame.Advance(1);
        Assert.Equal((1, 0.25f), (panel.currentIndex, window.Named<ScrollBox>("Pages")!.Scrolled.X));
    }

    /// <summary>
    /// With one page there are no gaps to divide by, so a position worked out as page / (pages - 1)
    /// would not be a number.
    /// </summary>
    [Fact]
    public void A_single_page_stays_where_it_is()
    {
        using var game = UiGame.Start(("ui/pages.xml", Layout));
        var (window, panel) = Open(1);
        Pilot.Tap((UiNode)window.Named<UiNode>("Bar")!.Children[0]);
        TestGame.Advance(1);

        Assert.Equal("0", Describe(window, panel));
        Assert.Equal(0, window.Named<ScrollBox>("Pages")!.Scrolled.X);
    }

    private static (UiNode Window, FlipPanel Panel) Open(int pages)
    {
        var window = (UiNode)Diorama.Content.Assets.Now<Template>("ui/pages")!.Create();
        var panel = window.Named<FlipPanel>("Pages")!;
        // The pages are made hittable so that taps and drags can reach them.
        panel.OnInit([.. Enumerable.Range(0, pages).Select(_ => new UiNode { Hit = true })]);
        TestGame.Advance(0.1);
        return (window, panel);
    }

    /// <summary>
    /// Gives the page's index and the visible arrows, such as "1 left right" in the middle or "4
    /// left" on the last of five pages.
    /// </summary>
    private static string Describe(UiNode window, FlipPanel panel)
    {
        var arrows = new[] { "Left", "Right" }.Where(name => window.Named<Button>(name)!.IsVisible()).Select(name => " " + name.ToLowerInvariant());
        return panel.currentIndex + string.Concat(arrows);
    }
}
