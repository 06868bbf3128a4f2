/*
 * Checks the events that MineReportManager sends for ring levels. A handler for the Android call
 * onNewEvent collects each name and its properties as one line of text, and the test then searches
 * these lines.
 */
using VyrSDK;

namespace Ternalis.Tests.Player;

public sealed class RingReportTests
{
    [Fact]
    public void Ring_levels_tell_their_name_and_their_time()
    {
        using var game = Game.AtHome(level: 9);
        var events = new List<string>();
        // The handler has to be in place before the first RingMsg, or that event would be missed.
        AndroidClass.Answer("onNewEvent", (string name, string properties) => events.Add($"{name} {properties}"));

        MineReportManager.Instance.RingMsg(RingReportType.UnLock);
        MineReportManager.Instance.RingMsg(RingReportType.Start);
        Rings.CurrentLevel = 3;
        MineReportManager.Instance.RingMsg(RingReportType.LevelTime);

        Assert.Equal(["game_unlock", "game_start"], events.Take(2).Select(text => text.Split(' ')[0]));
        Assert.All(events, text => Assert.Contains("\"activity_mode\":\"ferrule\"", text));
        // The last event carries both levels: 9 is the level the game was started with, and 3 the
        // ring level set just before.
        Assert.Contains("\"activity_param1\":\"9\"", events[^1]);
        Assert.Contains("\"activity_param2\":\"3\"", events[^1]);
    }
}
