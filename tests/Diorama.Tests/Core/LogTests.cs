/*
 * Checks what the log passes to its listeners and what it writes to its file. The first test
 * listens to Log.Written within a session; the second starts the app directly, with a data folder
 * of its own, and reads the file after the app has ended.
 */
using Testing;

namespace Diorama.Tests.Core;

public class LogTests
{
    [Fact]
    public void Listeners_receive_the_caller_of_a_warning()
    {
        using var session = Headless.Start();
        var entries = new List<LogEntry>();
        Log.Written += entries.Add;

        Log.Warn("careful");
        Log.Info("fine");

        Assert.Contains(nameof(Listeners_receive_the_caller_of_a_warning), entries[0].Trace);
        // Only the warning carries a trace.
        Assert.Null(entries[1].Trace);
    }

    [Fact]
    public void The_file_also_has_what_was_said_before_the_start_and_after_the_end()
    {
        using var folder = new TestFolder();
        Log.Info("before the start");
        using (App.Start(new AppOptions { Name = "test", DataFolder = folder["data"] }, () => { }))
            Log.Info("between");
        Log.Info("after the end");

        var lines = File.ReadAllText(Log.FilePath!);
        string[] said = ["before the start", "between", "after the end"];
        // The places in the text must already be in ascending order. A missing first text would
        // give -1, which sorts first and passes, so the next line checks that each one is there.
        Assert.Equal(said.Select(text => lines.IndexOf(text, StringComparison.Ordinal)).Order(), said.Select(text => lines.IndexOf(text, StringComparison.Ordinal)));
        Assert.All(said, text => Assert.Contains(text, lines));
    }
}
