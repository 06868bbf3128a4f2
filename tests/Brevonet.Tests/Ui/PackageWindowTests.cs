/*
 * Tests windows that come from packages: how they load, how they stack with the windows of
 * UIModule, and how the way back works. HallUI and its subclasses write their lifecycle calls to
 * the shared Diary, and TakeDiary returns and empties it, so a check sees the calls made since the
 * last reading. A package arrives some time after it is first asked for, which is why the tests
 * move the clock before they use a window's elements. Start clears the Diary because it is static
 * and outlives a test.
 */
using Diorama.Tools;
using Diorama.Ui;
using static Brevonet.Tests.Ui.UiGame;

namespace Brevonet.Tests.Ui;

public sealed class PackageWindowTests
{
    private const string Layout = """
        <ui>
          <panel fill="0" hit="true" tag="veil"/>
          <box name="frame" w="600" h="600"><button name="windowCloseBtn" w="100" h="100"/><text name="title" y="200"/></box>
          <box name="fullScreen"><box name="topRect" at="top" h="100"><button name="returnBtn" w="90" h="90" at="left"/></box></box>
        </ui>
        """;

    private static readonly List<string> Diary = [];

    private static FUIManager Packages => FUIManager.Instance;

    [Fact]
    public void A_window_comes_when_its_package_does_and_is_one_of_a_kind()
    {
        using var game = Start();
        var hall = Packages.Show<HallUI>("first");
        // Show hands out the window object before its elements exist, so CloseButton can't be used
        // until the package has come.
        Assert.False(hall.IsLoaded);
        Assert.Same(hall, Packages.Show<HallUI>("second"));
        Packages.Hide<HallUI>();
        TestGame.Advance(0.5);
        // Both Show calls came before the package, so they end in a single OnShow with the later
        // argument. The early Hide is carried out after it.
        Assert.Equal("bind, data, show second, hide", TakeDiary());
        Assert.NotNull(Pilot.WhyNotTappable(hall.CloseButton));

        Packages.Show<HallUI>();
        Packages.Hide<HallUI>();
        Assert.Same(hall, Packages.Show<HallUI>("third"));
        Packages.Close<HallUI>();
        // Without arguments GetArg gives null, which leaves "show " with nothing behind it. There
        // is no new "bind", as the hidden window is reused, and Close ends it without an OnHide.
        Assert.Equal("show , hide, show third, end", TakeDiary());
        // The package stays after Close, so this window is loaded as soon as it is shown.
        Assert.True(Packages.Show<HallUI>().IsLoaded);

        Packages.CloseAll();
        TestGame.Advance(0.5);
        Assert.Empty(UiRoot.Of(UiLayer.UIWindow).Children);
    }

    [Fact]
    public void A_window_closed_before_its_package_came_never_appears()
    {
        using var game = Start();
        Packages.Show<HallUI>();
        Packages.Close<HallUI>();
        TestGame.Advance(1);
        // There is no "bind" or "show", but closing runs UnregisterEvents even though nothing was
        // loaded.
        Assert.Equal("end", TakeDiary());
        Assert.Empty(UiRoot.Of(UiLayer.UIWindow).Children);
    }

    [Fact]
    public void Windows_of_both_kinds_lie_as_they_were_opened()
    {
        using var game = Start();
        // FullUI lies in the UIWindow layer, as HallUI does. Both layouts have a veil that takes
        // hits, so WhyNotTappable gives null for the button of the upper window and a reason for
        // the covered one.
        var page = Windows.Show<FullUI>();
        var hall = Packages.Show<HallUI>();
        TestGame.Advance(1);
        Assert.NotNull(Pilot.WhyNotTappable(page.BtnClose));
        Assert.Null(Pilot.WhyNotTappable(hall.CloseButton));

        Windows.Close<FullUI>();
        page = Windows.Show<FullUI>();
        TestGame.Advance(1);
        Assert.Null(Pilot.WhyNotTappable(page.BtnClose));

        // The hall is still open, so this call creates nothing and brings the window to the front.
        Packages.Show<HallUI>();
        TestGame.Advance(1);
        Assert.Null(Pilot.WhyNotTappable(hall.CloseButton));

        // The window was moved up with its veil: nothing in the hall or the alert can be tapped until it closes.
        var alert = Packages.Show<NoticeUI>();
        page.MoveTo(EUINode.UIPopup);
        TestGame.Advance(1);
        Assert.Null(Pilot.WhyNotTappable(page.BtnClose));
        Assert.NotNull(Pilot.WhyNotTappable(alert.CloseButton));
        Windows.Close<FullUI>();
        TestGame.Advance(1);
        Assert.Null(Pilot.WhyNotTappable(alert.CloseButton));
    }

    [Fact]
    public void The_way_back_leads_to_the_window_before_as_it_was()
    {
        using var game = Start();
        Packages.LoadUIPackage("Club", () => Diary.Add("loaded"));
        TestGame.Advance(0.5);
        Packages.Show<HallUI>("hall");
        Packages.Show<MemberUI>("member");
        var notice = Packages.Show<NoticeUI>("notice");
        TestGame.Advance(1);
        Pilot.Tap(notice.CloseButton);
        TestGame.Advance(1);
        // Throws away the records of opening and closing, so that the next check sees just the way
        // back.
        TakeDiary();

        Packages.ReturnLastTop();
        // The "end" belongs to MemberUI. HallUI is shown again with its first argument and without
        // a new "bind", so it was kept and not rebuilt.
        Assert.Equal("end, show hall", TakeDiary());
        Assert.NotNull(Packages.Get<HallUI>());
    }

    [Fact]
    public void A_missing_package_or_layout_is_told_and_leaves_nothing_behind()
    {
        using var game = Start();
        Packages.Show<LostUI>();
        Packages.Show<NamelessUI>();
        Packages.LoadUIPackage("Nowhere", () => Diary.Add("went on"));
        TestGame.Advance(1);
        // LostUI lacks its package and NamelessUI its layout, and both are ended. The callback
        // runs although its package is missing. Sorting keeps the check independent of the order
        // in which these results arrive.
        Assert.Equal(["end", "end", "went on"], TakeDiary().Split(", ").Order());
        Assert.Empty(UiRoot.Of(UiLayer.UIWindow).Children);
        Assert.NotEmpty(game.TakeErrors());
    }

    private static TestGame Start()
    {
        Diary.Clear();
        // UiGame has to be named here, because this class's own Start hides the one that "using
        // static" brings in. The paths are in lower case, while the windows ask for names such as
        // "Club" and "HallUI".
        return UiGame.Start((PageUI.Path, PageUI.Layout), ("toolkit/club/hallui.xml", Layout), ("toolkit/club/memberui.xml", Layout), ("toolkit/club/noticeui.xml", Layout));
    }

    private static string TakeDiary()
    {
        var diary = string.Join(", ", Diary);
        Diary.Clear();
        return diary;
    }

    private sealed class FullUI : PageUI
    {
        public FullUI() => UINode = EUINode.UIWindow;
    }

    private class HallUI : FBaseUI
    {
        public HallUI() => (pkgName, resName) = ("Club", "HallUI");

        public override EUINode UINode => EUINode.UIWindow;

        public Button CloseButton => windowCloseBtn!;

        protected override void BindFrame()
        {
            Diary.Add("bind");
            base.BindFrame();
            SetTitle("Hall");
            Assert.Equal("Hall", Get<Label>("title").Text);
        }

        protected override void InitData() => Diary.Add("data");

        protected override void OnShow(object?[] args) => Diary.Add($"show {GetArg<string>(0)}");

        protected override void OnHide() => Diary.Add("hide");

        protected override void UnregisterEvents()
        {
            // A loaded window has to unregister its events while its elements are still alive. One
            // that was closed before loading has no button to look at.
            Assert.True(!IsLoaded || CloseButton.IsAlive);
            Diary.Add("end");
        }
    }

    private sealed class MemberUI : HallUI
    {
        /// <summary>
        /// The base constructor has run by now, so pkgName stays "Club" and just the layout
        /// changes.
        /// </summary>
        public MemberUI() => resName = "MemberUI";
    }

    private sealed class NoticeUI : HallUI
    {
        public NoticeUI() => resName = "NoticeUI";

        public override EUINode UINode => EUINode.UIPopup;
    }

    private sealed class LostUI : HallUI
    {
        public LostUI() => (pkgName, resName) = ("Nowhere", "LostUI");
    }

    private sealed class NamelessUI : HallUI
    {
        public NamelessUI() => resName = "NamelessUI";
    }
}
