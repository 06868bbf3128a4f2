/*
 * Exercises the debugger console: its log, its remembered layout, and the helpers that count
 * frames, write sizes and sort memory samples. The console tests start either a whole game through
 * TestConsole.AtHome or only the debugger through Start. They steer it by the texts on its page:
 * Tap finds a text, taps it and lets a tenth of a second pass, so the next DebugGui.Texts() shows
 * the result. The remaining tests call the helpers directly and need no session.
 */
using Brevonet;
using CommonGameModule.Debugger;
using Diorama;
using Diorama.Storage;
using Diorama.Tools;
using Testing;

namespace Ternalis.Tests.Debugger;

public class ConsoleTests
{
    [Fact]
    public void A_release_has_no_console()
    {
        using var game = Game.AtHome();

        // Game.AtHome gets no boot action here, so nothing answers isDebugVersion with true as
        // TestConsole.Allow does, and neither singleton is created.
        Assert.Null(DebuggerSystem.I);
        Assert.Null(DebugCostomControl.I);
        Assert.Empty(DebugGui.Texts());
    }

    [Fact]
    public void The_frame_rate_leads_to_the_page_that_was_shown_last()
    {
        using var session = Start();
        App.Advance(1);
        Assert.Equal(["帧率", "FPS: 60.00"], DebugGui.Texts());

        TestConsole.Tap("FPS: 60.00");
        TestConsole.Tap("Other");
        TestConsole.Tap("Operations");
        TestConsole.Tap("关闭");
        // Closed, the console shows just the label and the rate again. The page chosen before must
        // survive this, since the next tap expects the text of Operations at once.
        Assert.Equal(2, DebugGui.Texts().Count);
        TestConsole.Tap("FPS: 60.00");
        Assert.Contains("敬请期待", DebugGui.Texts());
    }

    [Fact]
    public void The_log_keeps_its_newest_lines_and_shows_the_kinds_that_are_wanted()
    {
        using var session = Start();
        TestConsole.Now.ShowFullWindow = true;
        // 105 info lines, a warning and an error make 107. The log holds 100, so the 7 oldest go
        // and 98 info lines remain, which is the number on the filter button tapped below.
        for (var line = 0; line < 105; line++)
            Log.Info($"line {line}");
        Log.Warn("careful");
        Log.Error("broken");
        session.TakeErrors();
        App.Advance(0.1);
        var recent = new List<LogNode>();
        TestConsole.Now.GetRecentLogs(recent, 3);
        Assert.Equal(["line 104", "careful", "broken"], recent.Select(line => line.LogMessage));
        // The list still holds three lines from the call before. A count of 100 and not 103 shows
        // that GetRecentLogs empties the list it is given.
        TestConsole.Now.GetRecentLogs(recent);
        Assert.Equal(100, recent.Count);
        // Lines pushed out of the log must go back to the reference pool; otherwise 107 would be
        // in use here.
        Assert.Equal(100, ReferencePool.GetAllReferencePoolInfos().Single(pool => pool.Type == typeof(LogNode)).UsingReferenceCount);

        TestConsole.Tap("Info (98)");
        Assert.DoesNotContain(DebugGui.Texts(), text => text.EndsWith("line 104", StringComparison.Ordinal));
        TestConsole.Tap(DebugGui.Texts().Single(text => text.EndsWith("broken", StringComparison.Ordinal)));
        TestConsole.Tap("COPY");
        Assert.StartsWith("broken", Device.Clipboard);
        Assert.Contains(nameof(The_log_keeps_its_newest_lines_and_shows_the_kinds_that_are_wanted), Device.Clipboard);
        // The default of 1 makes the check strict: a filter that was switched off but not stored
        // would read as 1.
        Assert.Equal(0, Prefs.Get("Debugger.Console.InfoFilter", 1));

        TestConsole.Tap("Clear All");
        // Clearing also drops the selected line, whose node has gone back to the pool.
        Assert.DoesNotContain("COPY", DebugGui.Texts());
        Assert.Equal(0, ReferencePool.GetAllReferencePoolInfos().Single(pool => pool.Type == typeof(LogNode)).UsingReferenceCount);
    }

    [Fact]
    public void A_game_at_rest_leaves_the_log_alone()
    {
        using var game = TestConsole.AtHome(level: 30);
        App.Advance(5);
        HomeMessages.ChoosePage.Send("ShopUI"); // goes on looking for new offers
        App.Advance(5);
        HomeMessages.ChoosePage.Send("");
        App.Advance(5);
        // Lines from the start and from the visit to the shop are wiped, so only what is logged
        // during the next ten quiet seconds counts.
        TestConsole.Tap("Clear All");
        App.Advance(10);

        List<LogNode> lines = [];
        TestConsole.Now.GetRecentLogs(lines);
        Assert.Empty(lines.Select(static line => line.LogMessage));
    }

    [Fact]
    public void Places_are_remembered_and_lie_within_the_screen()
    {
        using var folder = new TestFolder();
        using (Start(folder["user"]))
        {
            TestConsole.Now.SelectDebuggerWindow("Other/Settings");
            (TestConsole.Now.IconRect, TestConsole.Now.WindowScale) = (DebuggerSystem.DefaultIconRect with { X = 200, Y = 300 }, 0.5f);
            App.Advance(0.1);
            // Written past the console, after it has had a frame to store its own values, so that
            // the second session reads a place far outside the screen.
            Prefs.Set("Debugger.Window.X", 5000f);
            Prefs.Save();
        }
        using (Start(folder["user"]))
        {
            var console = TestConsole.Now;
            Assert.Equal((200, 300, 0.5f), (console.IconRect.X, console.IconRect.Y, console.WindowScale));
            console.ShowFullWindow = true;
            App.Advance(0.1);
            // Positions are in units of the scaled console: at 0.5, a view 540 wide spans 1080
            // units. A window 640 wide may then start at 440 at most, and 5000 is pulled back to
            // that.
            Assert.Equal(View.Width / 0.5f - console.WindowRect.Width, console.WindowRect.X);
            TestConsole.Select("Other/Settings");
            TestConsole.Tap("4.0x");
            Assert.InRange(console.WindowScale, 1, 2);
            // At any size, the close button must stay on the screen.
            Assert.NotNull(DebugGui.Find("关闭"));
            TestConsole.Select("游戏日志");
            Pilot.Resize(270, 480);
            App.Advance(0.1);
            Assert.NotNull(DebugGui.Find("关闭"));
            TestConsole.Select("Other/Settings");
            Assert.Contains("Reset Layout", DebugGui.Texts());
            // In a larger window it is as large as before.
            Assert.Equal((640, 600), (console.WindowRect.Width, console.WindowRect.Height));
        }
    }

    /// <summary>
    /// The unit is chosen before rounding: 1048575 is below 1024 * 1024, so it stays in KB and is
    /// rounded to 1024.00. Values below 1024, negative ones included, are written as whole bytes.
    /// </summary>
    [Theory]
    [InlineData(-5, "-5 Bytes")]
    [InlineData(1023, "1023 Bytes")]
    [InlineData(1536, "1.50 KB")]
    [InlineData(1048575, "1024.00 KB")]
    [InlineData(1048576, "1.00 MB")]
    [InlineData(long.MaxValue, "8.00 EB")]
    public void Sizes_are_written_in_their_unit(long bytes, string text) => Assert.Equal(text, InfoText.Bytes(bytes));

    /// <summary>
    /// The empty first frame yields 0 instead of a division by zero, and 0.25 s doesn't fill the
    /// interval of 0.5 s. The frame of 1.25 s does: 2 frames in 1.5 s. Its overrun counts against
    /// the next interval, so a single frame of 0.1 s ends that one and gives 1 / 0.1 = 10.
    /// </summary>
    [Fact]
    public void A_long_frame_ends_the_next_interval_early()
    {
        var fps = new FpsCounter(0.5f);
        fps.Update(0, 0);
        Assert.Equal(0, fps.CurrentFps);
        fps.Update(0, 0.25f);
        Assert.Equal(0, fps.CurrentFps);
        fps.Update(0, 1.25f);
        Assert.Equal(2 / 1.5f, fps.CurrentFps);
        fps.Update(0, 0.1f);
        Assert.Equal(10, fps.CurrentFps, tolerance: 0.001f);
    }

    /// <summary>
    /// Samples come largest first, and a repeat is one with the same name and size. The texture a
    /// of 20 bytes shares only its name with the others and stays unmarked.
    /// </summary>
    [Fact]
    public void Equal_objects_are_marked_but_for_the_first()
    {
        LoadedObject[] objects = [Texture("a", 10), Texture("b", 30), Texture("a", 10), Texture("a", 20), Texture("a", 10)];

        var samples = RuntimeMemoryInformationWindow.Sort(objects);

        Assert.Equal("b30 a20 a10 a10! a10!", string.Join(' ', samples.Select(sample => $"{sample.Name}{sample.Size}{(sample.Highlight ? "!" : "")}")));

        static LoadedObject Texture(string name, long bytes) => new(LoadedKind.Texture, name, "Texture", bytes);
    }

    // No game is running.
    private static HeadlessSession Start(string? folder = null)
    {
        // Two sessions given the same folder share their stored settings. The short advance lets
        // the console run its first frames before a test looks at it.
        var session = Headless.Start(DebuggerSystem.Open, folder, contentFolder: Repository.Content);
        App.Advance(0.1);
        return session;
    }
}
