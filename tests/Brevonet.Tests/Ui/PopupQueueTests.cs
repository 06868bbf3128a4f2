/*
 * Tests the queue that shows pop-ups one at a time over a mask window. Popups.Show opens the first
 * one or lets it wait, and closing the current one brings the next. OpenWindows joins the type
 * names of the open windows into one string, so a single check covers the mask, the pop-up and the
 * absence of others.
 */
using Diorama.Tools;
using Diorama.Ui;
using static Brevonet.Tests.Ui.UiGame;

namespace Brevonet.Tests.Ui;

public sealed class PopupQueueTests
{
    private const string Mask = "ui/brevonet/viewqueuemanagemaskui.xml";

    private static ViewQueneManager Popups => ViewQueneManager.Instance;

    private static string OpenWindows => string.Join(" ", Windows.UIList.Values.Select(window => window.GetType().Name));

    [Fact]
    public void Popups_come_one_after_another_over_a_mask()
    {
        using var game = Start();
        Popups.Show<AUI>();
        Popups.Show<BUI>();
        Popups.Show<CUI>();
        TestGame.Advance(1);
        Assert.Equal("ViewQueueManageMaskUI AUI", OpenWindows);

        Popups.Close<AUI>();
        TestGame.Advance(1);
        Assert.Equal("ViewQueueManageMaskUI BUI", OpenWindows);

        // Closing another window doesn't affect the current pop-up.
        Popups.Close<AUI>();
        Assert.Equal("ViewQueueManageMaskUI BUI", OpenWindows);

        // The next pop-up opens however the current one is closed.
        Windows.GetUI<BUI>()!.CloseSelf();
        // CUI can be closed here because closing BUI has already opened it, without a step of the
        // clock. If it were still waiting, it would show up in the check below.
        Windows.Close<CUI>();
        TestGame.Advance(1);
        Assert.Equal("", OpenWindows);
        // The mask goes away with the last pop-up, so the list, the queue and the layer are empty
        // together.
        Assert.False(Popups.IsShowing);
        Assert.Empty(UiRoot.Of(UiLayer.UIWindow).Children);
    }

    [Fact]
    public void A_window_that_is_open_already_rises_above_the_mask()
    {
        using var game = Start();
        var window = Windows.Show<AUI>();
        TestGame.Advance(1);
        Popups.Show<AUI>();
        TestGame.Advance(1);
        // The mask takes hits, so null means that the window now lies above it.
        Assert.Null(Pilot.WhyNotTappable(window.BtnClose));
    }

    [Fact]
    public void A_popup_that_cannot_open_makes_room_for_the_next()
    {
        using var game = Start();
        Popups.Show<LostUI>();
        Popups.Show<HastyUI>();
        Popups.Show<AUI>();
        TestGame.Advance(1);

        Assert.Equal("ViewQueueManageMaskUI AUI", OpenWindows);
        // The single error is for the missing layout. HastyUI closes itself while it is being
        // opened, which counts as a normal end.
        Assert.Contains("LostUI", Assert.Single(game.TakeErrors()));
    }

    [Fact]
    public void Leaving_drops_what_waits()
    {
        using var game = Start();
        Popups.Show<AUI>();
        Popups.Show<BUI>();
        TestGame.Advance(1);
        Windows.CloseAll();
        // BUI would appear during this second if it were still waiting.
        TestGame.Advance(1);
        Assert.Equal("", OpenWindows);

        Popups.Show<CUI>();
        // The queue works again after it was emptied. Opening and closing show in the list at
        // once, before the animations have had time to run.
        Assert.Equal("ViewQueueManageMaskUI CUI", OpenWindows);
        Popups.CloseAll();
        Assert.Equal("", OpenWindows);
    }

    private static TestGame Start() => UiGame.Start((PageUI.Path, PageUI.Layout), (Mask, """<ui><box fill="0" hit="true"/></ui>"""));

    private sealed class AUI : PageUI;

    private sealed class BUI : PageUI;

    private sealed class CUI : PageUI;

    private sealed class HastyUI : PageUI
    {
        public override void OpenBefore() => CloseSelf();
    }

    private sealed class LostUI : PageUI
    {
        public override string UIPath => "Ui/Nowhere";
    }
}
