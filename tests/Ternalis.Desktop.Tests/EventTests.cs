/*
 * Reports events through ReportManager and reads the files they end up in under Services. One test
 * repeats the same reports after a restart to tell repeatable events from those written once, the
 * other writes so much that old files must give way.
 */
using System.Text.Json.Nodes;
using Diorama;
using VyrSDK;

namespace Ternalis.Desktop.Tests;

public sealed class EventTests
{
    [Fact]
    public void Events_are_written_to_a_file_and_some_only_once()
    {
        using var game = new DesktopGame();
        Report();
        App.Advance(6);
        game.Restart();
        Report();
        App.Quit();
        App.Step();

        var events = File.ReadAllLines(game["Services/events.txt"]).Select(line => JsonNode.Parse(line)!).ToArray();
        var errors = events.Where(happened => (string?)happened["name"] == "engine_error" && (int?)happened["properties"]!["engine_errorid"] == 7).ToArray();
        Assert.Equal(2, errors.Length);
        Assert.Equal("say \"no\"\n", (string?)errors[0]["properties"]!["engine_errormsg"]);
        Assert.Single(events, happened => (string?)happened["name"] == "tried");
        Assert.Single(events, happened => (string?)happened["name"] == "start_first");
    }

    [Fact]
    public void Full_files_make_room_for_new_ones()
    {
        using var game = new DesktopGame();
        var text = new string('x', 600_000);
        // Ten batches of four reports make at least 24 million characters. However many files that
        // fills, only three names may be left at the end.
        for (var i = 0; i < 40; i++)
        {
            ReportManager.Instance.Reportclient_error(i, text);
            if (i % 4 == 3)
                App.Advance(5);
        }
        Assert.Equal(["events-1.txt", "events-2.txt", "events-3.txt"], Directory.GetFiles(game["Services"], "events*").Select(Path.GetFileName).Order());
    }

    private static void Report()
    {
        ReportManager.Instance.Reportclient_error(7, "say \"no\"\n");
        ReportManager.Instance.OnEvenToOnlyOnce("tried", "once");
    }
}
