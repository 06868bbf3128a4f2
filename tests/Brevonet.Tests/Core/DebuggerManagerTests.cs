/*
 * Checks how debugger pages are registered under paths, selected, updated and removed. Each test
 * gets a fresh manager and fills it with Page objects, which count their updates and remember
 * being shut down. Register, Fail and Group shorten the calls that the tests share.
 */
using Brevonet.Debugger;

namespace Brevonet.Tests.Core;

public class DebuggerManagerTests
{
    /// <summary>
    /// Active from the start, because an inactive manager passes no updates on.
    /// </summary>
    private readonly DebuggerManager _pages = new() { ActiveWindow = true };

    [Fact]
    public void Paths_make_groups_and_names_are_taken_once()
    {
        Register("Information/System", "Information/Screen", "Log", "A/B/", "/X");

        // The first slash splits off the group, unless it is the last character: "A/B/" gives
        // group A with a page "B/", and "/X" a group with an empty name.
        Assert.Equal(["Information", "Log", "A", ""], _pages.DebuggerWindowRoot.GetDebuggerWindowNames());
        Assert.Equal(["System", "Screen"], Group("Information").GetDebuggerWindowNames());
        Assert.Equal(["B/"], Group("A").GetDebuggerWindowNames());
        Assert.Equal("Debugger window has been registered.", Fail("Information"));
        Assert.Equal("Debugger window has been registered, can not create debugger window group.", Fail("Log/x"));
        Assert.Equal("Path is invalid.", Fail(""));
        // Log is a page, not a group, so going deeper throws instead of returning false.
        Assert.Throws<BrevonetException>(() => _pages.SelectDebuggerWindow("Log/x"));
    }

    [Fact]
    public void Only_the_selected_page_is_updated()
    {
        var (first, second, other) = (new Page(), new Page(), new Page());
        _pages.RegisterDebuggerWindow("Group/First", first);
        _pages.RegisterDebuggerWindow("Group/Second", second);
        _pages.RegisterDebuggerWindow("Other", other);

        // The page registered first is selected without being asked for, so this update goes to
        // First.
        _pages.Update(1, 1);
        Assert.True(_pages.SelectDebuggerWindow("Group/Second"));
        _pages.Update(1, 1);
        // The existing part of a path is selected even if the rest is missing.
        Assert.False(_pages.SelectDebuggerWindow("Other/"));
        // Group still has Second selected, which therefore gets the next update, its second. The
        // one after that reaches nobody, as the manager is inactive.
        Assert.False(_pages.SelectDebuggerWindow("Group/Nope"));
        _pages.Update(1, 1);
        _pages.ActiveWindow = false;
        _pages.Update(1, 1);

        Assert.Equal((1, 2, 0), (first.Updates, second.Updates, other.Updates));
    }

    [Fact]
    public void A_page_that_goes_is_shut_down_and_leaves_its_place()
    {
        var page = new Page();
        Register("Group/First");
        _pages.RegisterDebuggerWindow("Group/Last", page);
        _pages.SelectDebuggerWindow("Group/Last");

        Assert.False(_pages.UnregisterDebuggerWindow("Group/Nope"));
        Assert.True(_pages.UnregisterDebuggerWindow("Group/Last"));

        Assert.True(page.IsShutDown);
        // No other page takes over the selection, although First is still there.
        Assert.Null(Group("Group").SelectedWindow);
        Assert.Equal(["First"], Group("Group").GetDebuggerWindowNames());
    }

    private void Register(params string[] paths)
    {
        foreach (var path in paths)
            _pages.RegisterDebuggerWindow(path, new Page());
    }

    /// <summary>
    /// Expects the registration to throw, and returns the message for comparison.
    /// </summary>
    private string Fail(string path) => Assert.Throws<BrevonetException>(() => _pages.RegisterDebuggerWindow(path, new Page())).Message;

    /// <summary>
    /// Only for paths of groups; the cast throws for a plain page.
    /// </summary>
    private IDebuggerWindowGroup Group(string path) => (IDebuggerWindowGroup)_pages.GetDebuggerWindow(path)!;

    private sealed class Page : IDebuggerWindow
    {
        public int Updates { get; private set; }
        public bool IsShutDown { get; private set; }

        public void Initialize(params object[] args) { }
        public void Shutdown() => IsShutDown = true;
        public void OnEnter() { }
        public void OnLeave() { }
        public void OnUpdate(float elapseSeconds, float realElapseSeconds) => Updates++;
        public void OnDraw() { }
    }
}
