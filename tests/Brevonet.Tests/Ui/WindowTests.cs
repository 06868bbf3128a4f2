/*
 * Checks how windows open, overlap and close by running the game without a player. A test usually
 * calls Start, which empties the shared PageUI.Diary and makes the listeners write each message
 * into it. It then asks Windows to show or close something, moves time on with TestGame.Advance,
 * and compares what TakeDiary returns with the expected order of steps. The window classes at the
 * bottom each change PageUI in one respect, such as a step that throws. Because the diary is
 * static, Start has to run before the first window is shown, or entries of an earlier test would
 * be mixed in.
 */
using Diorama;
using Diorama.Inputs;
using Diorama.Tools;
using Diorama.Ui;
using static Brevonet.Tests.Ui.UiGame;

namespace Brevonet.Tests.Ui;

public sealed class WindowTests
{
    [Fact]
    public void A_window_opens_and_closes_in_its_order()
    {
        using var game = Start();
        var window = Windows.Show<PageUI>("first");
        // No time has passed since the first request, so this one meets a window that has not
        // begun yet. It gets the same instance, and the diary shows one begin, with the first
        // argument.
        Assert.Same(window, Windows.Show<PageUI>("second"));
        TestGame.Advance(1);
        Assert.Equal("begin first, refresh, later, OpenUI", TakeDiary());

        Pilot.Tap(window.BtnClose);
        TestGame.Advance(0.1);
        // The window is no longer found 0.1 s after the tap, although its layer is only required
        // to be empty after 0.6 s.
        Assert.Null(Windows.GetUI<PageUI>());
        TestGame.Advance(0.5);
        Assert.Equal("GF_CloseBefore, end, CloseUI", TakeDiary());
        Assert.Empty(UiRoot.Of(UiLayer.UIPopup).Children);
    }

    /// <summary>
    /// A null in place of the arguments must lead to the same diary as a call without any: "begin "
    /// with nothing behind it.
    /// </summary>
    [Fact]
    public void A_window_opens_with_null_instead_of_arguments()
    {
        using var game = Start();
        Windows.Show<PageUI>(null!);
        TestGame.Advance(1);
        Assert.Equal("begin , refresh, later, OpenUI", TakeDiary());
    }

    /// <summary>
    /// The rows close the window at different stages. After 0 or 1 frames it has not begun, so
    /// begin and refresh are missing, yet the closing messages are still sent. After 6 frames, 0.06
    /// s, it has begun and refreshed but not finished opening. OpenUI is missing from all three
    /// diaries.
    /// </summary>
    [Theory]
    [InlineData(0, "GF_CloseBefore, end, CloseUI")]
    [InlineData(1, "GF_CloseBefore, end, CloseUI")]
    [InlineData(6, "begin , refresh, GF_CloseBefore, end, CloseUI")]
    public void A_window_may_be_closed_before_it_has_opened(int frames, string diary)
    {
        using var game = Start();
        Windows.Show<PageUI>();
        for (var i = 0; i < frames; i++)
            TestGame.Advance(0.01);
        Windows.Close<PageUI>();
        TestGame.Advance(1);

        Assert.Equal(diary, TakeDiary());
        Assert.Empty(UiRoot.Of(UiLayer.UIPopup).Children);
    }

    /// <summary>
    /// HastyUI calls CloseSelf before the inherited OnInitialized, so GF_CloseBefore stands ahead
    /// of begin. Refresh, later and OpenUI must then be left out, while end and CloseUI still
    /// follow.
    /// </summary>
    [Fact]
    public void A_window_may_close_itself_while_it_begins()
    {
        using var game = Start();
        Windows.Show<HastyUI>();
        TestGame.Advance(1);

        Assert.Equal("GF_CloseBefore, begin , end, CloseUI", TakeDiary());
        Assert.Empty(UiRoot.Of(UiLayer.UIPopup).Children);
    }

    [Fact]
    public void A_window_can_be_opened_anew_while_the_last_one_closes()
    {
        using var game = Start();
        Windows.Show<PageUI>("old");
        TestGame.Advance(1);
        Windows.Close<PageUI>();
        // The old window is still closing here, because no time passes between the two calls. When
        // it finishes, it must not take the new window's entry with it or keep covering its
        // button.
        var window = Windows.Show<PageUI>("new");
        TestGame.Advance(1);

        Assert.Same(window, Windows.GetUI<PageUI>());
        Assert.Null(Pilot.WhyNotTappable(window.BtnClose));
    }

    [Fact]
    public void The_screen_stays_dark_while_one_window_follows_another()
    {
        using var game = Start();
        Windows.Show<PageUI>("old");
        TestGame.Advance(1);
        Windows.Close<PageUI>();
        Windows.Show<PageUI>("new");

        for (var frame = 0; frame < 60; frame++)
        {
            TestGame.Advance(1 / 60.0);
            // Multiplies what each veil lets through: two veils of opacity 0.6 leave 0.4 * 0.4 =
            // 0.16, within the limit of 0.2. Without any veil the product stays at its seed of 1,
            // so a single frame without darkness fails the test.
            var light = UiRoot.Of(UiLayer.UIPopup).All<UiNode>().Where(node => node.Tag == "veil").Aggregate(1f, (light, veil) => light * (1 - veil.Opacity));
            Assert.InRange(light, 0, 0.2f);
            Assert.True(UIModule.IsVeiled);
        }
    }

    /// <summary>
    /// Refresh, OpenLater and CloseBefore of BrokenUI throw, which gives the three errors. OpenUI
    /// and CloseUI must be sent all the same. GF_CloseBefore is absent because the override throws
    /// instead of running the inherited step.
    /// </summary>
    [Fact]
    public void A_failing_step_ends_neither_opening_nor_closing()
    {
        using var game = Start();
        Windows.Show<BrokenUI>();
        TestGame.Advance(1);
        Windows.Close<BrokenUI>();
        TestGame.Advance(1);

        Assert.Equal("begin , OpenUI, CloseUI", TakeDiary());
        Assert.Empty(UiRoot.Of(UiLayer.UIPopup).Children);
        Assert.Equal(3, game.TakeErrors().Count);
    }

    /// <summary>
    /// CuriousUI looks for "Ornament", which the layout lacks. That costs one error naming the
    /// element, and the window stays usable.
    /// </summary>
    [Fact]
    public void A_window_may_ask_for_an_element_that_its_layout_lacks()
    {
        using var game = Start();
        var window = Windows.Show<CuriousUI>();
        TestGame.Advance(1);

        Assert.Null(Pilot.WhyNotTappable(window.BtnClose));
        Assert.Contains("Ornament", Assert.Single(game.TakeErrors()));
    }

    [Fact]
    public void A_window_that_needs_a_missing_element_closes_instead_of_standing_in_the_way()
    {
        // Calls UiGame.Start directly because the local Start would register the normal layout
        // under the same path. This layout has a veil that catches taps but no button to close it,
        // so a window left open would block everything below.
        using var game = UiGame.Start((PageUI.Path, """<ui><panel fill="0" hit="true" tag="veil"/></ui>"""));
        var wasLeft = false;
        // The handler can still be added after Show, since the layout is only built once time
        // advances.
        Windows.Show<PageUI>().CloseAction += () => wasLeft = true;
        TestGame.Advance(1);

        Assert.True(wasLeft);
        Assert.Empty(UiRoot.Of(UiLayer.UIPopup).Children);
        Assert.Contains("BtnClose", game.TakeErrors()[0]);
    }

    [Fact]
    public void Of_two_windows_of_the_same_name_only_one_is_open()
    {
        using var game = Start();
        var page = Windows.Show<PageUI>();
        var other = Windows.Show<Elsewhere.PageUI>();

        Assert.True(page.IsClosing);
        // UIList is keyed by the simple class name, so both classes compete for the entry
        // "PageUI". The later one gets it and the earlier one starts closing within the same call,
        // before any frame.
        Assert.Same(other, Windows.UIList[nameof(PageUI)]);
        TestGame.Advance(1);
    }

    [Fact]
    public void No_tap_on_a_window_reaches_the_board()
    {
        using var game = Start();
        var leaked = new List<TouchPhase>();
        UpdateManager.AddHandle(() =>
        {
            // Matches exactly one touch, and notes its phase if the interface does not claim it. A
            // failure therefore shows which part of the tap got through.
            if (Input.Touches is [var touch] && !Utils.IsClickOnUI())
                leaked.Add(touch.Phase);
        });

        // From the request until the window is gone, both beside and on the button.
        var window = Windows.Show<PageUI>();
        // Even rounds tap the centre and odd ones a point at a tenth of the screen. The loop ends
        // early once the window is closing and its layer is empty; if that never happens, 60
        // rounds are the limit and the check of IsDisposed fails.
        for (var i = 0; i < 60; i++)
        {
            Pilot.Tap(View.UiSize * View.PixelsPerUnit * (i % 2 == 0 ? 0.5f : 0.1f));
            TestGame.Advance(0.03);
            if (window.IsClosing && UiRoot.Of(UiLayer.UIPopup).Children.Count == 0)
                break;
        }

        Assert.True(window.IsDisposed);
        Assert.Empty(leaked);
    }

    [Fact]
    public void Windows_lie_on_each_other_in_the_order_of_asking()
    {
        using var game = Start(("ui/ui/firstui.xml", PageUI.Layout), ("ui/ui/secondui.xml", PageUI.Layout));
        var first = Windows.Show<FirstUI>();
        var second = Windows.Show<SecondUI>();
        TestGame.Advance(1);
        Assert.Equal((1, 2), (first.windowOrder, second.windowOrder));
        Assert.Null(Pilot.WhyNotTappable(second.BtnClose));
        Assert.NotNull(Pilot.WhyNotTappable(first.BtnClose));

        Windows.Close<SecondUI>();
        TestGame.Advance(1);
        Assert.Null(Pilot.WhyNotTappable(first.BtnClose));
        // Closing the second window has given its number back: the next one gets 2 again, not 3,
        // as only the first is still open.
        Assert.Equal(2, Windows.Show<SecondUI>().windowOrder);
    }

    /// <summary>
    /// SetVisible(false) comes before the window has opened, so the end of the opening must not
    /// make it visible. SetVisible(true) has to work at once, without another frame.
    /// </summary>
    [Fact]
    public void A_hidden_window_stays_hidden_until_it_is_shown()
    {
        using var game = Start();
        var window = Windows.Show<PageUI>();
        window.SetVisible(false);
        TestGame.Advance(1);
        Assert.NotNull(Pilot.WhyNotTappable(window.BtnClose));
        window.SetVisible(true);
        Assert.Null(Pilot.WhyNotTappable(window.BtnClose));
    }

    [Fact]
    public void Motions_of_the_layout_play_when_a_window_comes_and_goes()
    {
        using var game = UiGame.Start((PageUI.Path, """
            <ui>
              <button name="BtnClose" w="200" h="100"/>
              <transition name="open"><track node="BtnClose" value="x" from="-400" to="0" time="0.2"/></transition>
              <transition name="close"><track node="BtnClose" value="x" to="400" time="0.2"/></transition>
            </ui>
            """));
        var window = Windows.Show<StillUI>();
        // The button is null until the layout has been built. Steps of 0.01 s stop the loop in the
        // first frame that has it, where the opening motion must already have put it at -400;
        // otherwise it would flash at its final place.
        while (window.BtnClose is null)
            TestGame.Advance(0.01);
        var button = window.BtnClose;
        Assert.Equal(-400, button.Spot.X);
        TestGame.Advance(0.3);
        Assert.Equal(0, button.Spot.X, tolerance: 0.01f);

        Windows.Close<StillUI>();
        TestGame.Advance(0.1);
        // The closing track names no start, so it leaves from where the button is, at 0. After 0.1
        // of its 0.2 s the button is on its way to 400 and still alive.
        Assert.InRange(button.Spot.X, 100, 399);
        TestGame.Advance(0.2);
        Assert.False(button.IsAlive);
    }

    [Fact]
    public void Windows_come_and_go_while_the_game_stands_still()
    {
        using var game = Start();
        // With the game's time stopped, opening and closing must still run to their end, so they
        // cannot depend on scaled time.
        Clock.Scale = 0;
        var window = Windows.Show<StillUI>();
        TestGame.Advance(1);
        Assert.Equal(1, window.sceneObject.LocalScale.X);
        Windows.Close<StillUI>();
        TestGame.Advance(0.5);
        Assert.Empty(UiRoot.Of(UiLayer.UIPopup).Children);
    }

    [Fact]
    public void The_close_action_runs_once_however_a_window_closes()
    {
        using var game = Start();
        var calls = 0;
        // Closes one window through itself and the next through Windows. Each round adds one
        // handler to a new window, so one run per window makes 2. OwingUI also asks for the action
        // in Dispose, which must not run it a second time.
        foreach (var close in new Action<PageUI>[] { window => window.CloseSelf(), _ => Windows.Close<OwingUI>() })
        {
            var window = Windows.Show<OwingUI>();
            window.CloseAction += () => calls++;
            TestGame.Advance(1);
            close(window);
            TestGame.Advance(1);
        }
        Assert.Equal(2, calls);
    }

    [Fact]
    public void The_loading_cover_stays_until_its_last_user_is_done()
    {
        using var game = Start(("ui/brevonet/loadingui.xml", """<ui hit="true"><image name="Ring"/></ui>"""));
        ConfirmTips.ShowLoadingUI();
        ConfirmTips.ShowLoadingUI();
        Windows.Show<SlowUI>();
        TestGame.Advance(1);
        Assert.Equal(Windows.Loading, Windows._GetUINode("Loading"));
        // One call is enough after two of ShowLoadingUI, so repeated requests from there count as
        // one user. SlowUI has given up its own claim within the second that passed.
        ConfirmTips.CloseLoadingUI();
        Assert.Null(Windows.Loading);
    }

    [Fact]
    public void The_cover_of_one_game_does_not_lie_over_the_next()
    {
        using var game = Start(("ui/brevonet/loadingui.xml", """<ui hit="true"><image name="Ring"/></ui>"""));
        ConfirmTips.ShowLoadingUI();
        // The first game ends with the cover still requested. If that request survived, the cover
        // would remain after SlowUI has opened in the second game, because nobody there would
        // withdraw it.
        GameFrameEntry.Shutdown();
        UiGame.Begin();
        Windows.Show<SlowUI>();
        TestGame.Advance(1);
        Assert.Null(Windows.Loading);
    }

    [Fact]
    public void The_camera_of_the_interface_agrees_with_its_elements()
    {
        using var game = Start();
        var element = new UiNode { Spot = new(200, -300) };
        // The two sizes differ in shape, 0.5625 and about 0.43 wide to high, so a camera that fits
        // only one ratio would miss the element's own result by more than 0.01.
        foreach (var (width, height) in new[] { (540, 960), (600, 1400) })
        {
            Pilot.Resize(width, height);
            TestGame.Advance(0.1);
            var screen = Windows.UICamera.ToScreen(element.Position);
            Assert.Equal(element.ToScreen().X, screen.X, tolerance: 0.01f);
            Assert.Equal(element.ToScreen().Y, screen.Y, tolerance: 0.01f);
        }
    }

    /// <summary>
    /// Puts PageUI's layout first and the given ones after it, then subscribes to the three
    /// messages. Each listener captures its own message and writes it to the diary, between the
    /// entries that the windows make themselves.
    /// </summary>
    private static TestGame Start(params (string, string)[] layouts)
    {
        PageUI.Diary.Clear();
        var game = UiGame.Start([(PageUI.Path, PageUI.Layout), .. layouts]);
        foreach (var message in new[] { GlobalEventType.OpenUI, GlobalEventType.CloseUI, GlobalEventType.GF_CloseBefore })
            MsgDispatcher.AddEventListener(message, _ => PageUI.Diary.Add(message));
        return game;
    }

    /// <summary>
    /// Empties the diary after reading, so each call returns only what happened since the one
    /// before.
    /// </summary>
    private static string TakeDiary()
    {
        var diary = string.Join(", ", PageUI.Diary);
        PageUI.Diary.Clear();
        return diary;
    }

    private static class Elsewhere
    {
        /// <summary>
        /// Being nested allows a second class with the simple name PageUI. The base needs its
        /// qualifier, since a bare PageUI would mean this class itself.
        /// </summary>
        public sealed class PageUI : Ui.PageUI;
    }

    private sealed class StillUI : PageUI
    {
        /// <summary>
        /// Switches off the window's own animations, so that only transitions in the layout can
        /// move anything.
        /// </summary>
        public StillUI() => OpenAnim = CloseAnim = EUIAnim.None;
    }

    private sealed class HastyUI : PageUI
    {
        public override void OnInitialized()
        {
            CloseSelf();
            base.OnInitialized();
        }
    }

    private sealed class CuriousUI : PageUI
    {
        public override void Initialize() => Get("Ornament");
    }

    private sealed class BrokenUI : PageUI
    {
        public override void Refresh() => throw new InvalidOperationException("refresh");

        public override void OpenLater() => throw new InvalidOperationException("later");

        public override void CloseBefore() => throw new InvalidOperationException("close");

        /// <summary>
        /// Leaves out the inherited Dispose, which is why the diary of this window has no end.
        /// </summary>
        public override void Dispose() { }
    }

    private sealed class OwingUI : PageUI
    {
        public override void Dispose()
        {
            RunCloseAction();
            base.Dispose();
        }
    }

    private sealed class SlowUI : PageUI
    {
        public SlowUI() => EnableLoading = true;
    }

    /// <summary>
    /// FirstUI and SecondUI share one UINode, so their windowOrder values can be compared with each
    /// other.
    /// </summary>
    private sealed class FirstUI : PageUI
    {
        public FirstUI() => UINode = EUINode.UIWindow;
    }

    private sealed class SecondUI : PageUI
    {
        public SecondUI() => UINode = EUINode.UIWindow;
    }
}
