/*
 * Checks which events ReportManager sends as a level starts, pauses, fails and ends, and how it
 * counts the playing time. Each test turns short words into calls through Do, and the delegate
 * registered in Start writes what would go to the device into a list, which is then compared. The
 * manager keeps the state of the level between the calls, so the order of the words decides what
 * is sent.
 */
using VyrSDK;
using VyrSDK.NewReport.JsonProperties;

namespace Brevonet.Tests.Sdk;

public sealed class LevelReportTests
{
    /// <summary>
    /// xUnit creates a new instance for each case, so the list starts empty every time.
    /// </summary>
    private readonly List<string> _events = [];

    private static ReportManager Reports => ReportManager.Instance;

    /// <summary>
    /// A quit is sent as a pause, so the level can continue after it. A skip ends the level, and
    /// losing the focus afterwards sends nothing.
    /// </summary>
    [Theory]
    [InlineData("start progress complete", "game_start game_progress game_complete")]
    [InlineData("start fail revive complete", "game_start game_fail game_revive game_complete")]
    [InlineData("start quit continue skip", "game_start game_pause game_continue game_skip")]
    [InlineData("start away back", "game_start game_background game_pause game_foreground game_continue")]
    // The game's own pause lasts until the game itself continues.
    [InlineData("start pause away back continue", "game_start game_pause game_background game_foreground game_continue")]
    [InlineData("skip away back", "game_skip")]
    // Events in a wrong order are reported as errors.
    [InlineData("progress", "login_nethttperror")]
    [InlineData("start revive", "game_start login_nethttperror")]
    [InlineData("start continue", "game_start login_nethttperror")]
    [InlineData("start complete fail", "game_start game_complete login_nethttperror")]
    public void Level_events_are_only_sent_in_a_valid_order(string steps, string expected)
    {
        using var game = Start();
        foreach (var step in steps.Split(' '))
            Do(step);
        Assert.Equal(expected, string.Join(' ', _events));
    }

    [Fact]
    public void The_time_of_a_level_counts_without_its_pauses()
    {
        using var game = Start();
        // Replaces the delegate from Start, which keeps only the names, because the durations are
        // in the properties.
        AndroidClass.Answer("onNewEvent", (string name, string properties) => _events.Add(name + properties));
        Do("start");
        TestGame.Advance(40);
        Do("pause");
        TestGame.Advance(100);
        Do("continue");
        TestGame.Advance(5.5);
        // Only the events of the failure matter. Its total is 40 + 5.5 seconds, cut to 45, without
        // the 100 of the pause, while level_gaming counts just the 5.5 since the level continued,
        // cut to 5.
        _events.Clear();
        Do("fail");
        Assert.Equal(
            [
                """level_gaming{"mode_level":7,"mode_name":"None","_duration":5,"game_name":"game"}""",
                """game_fail{"mode_level":7,"mode_name":"None","_duration":45,"game_name":"game"}""",
            ], _events);
    }

    private static void Do(string step)
    {
        switch (step)
        {
            case "start": Reports.NewReportGameStart(Record<game_start>(), 7); break;
            case "progress": Reports.NewReportGameProgress(Record<game_progress>()); break;
            case "fail": Reports.NewReportGameFail(Record<game_fail>(), 7); break;
            case "revive": Reports.NewReportGameRevive(Record<game_revive>()); break;
            case "complete": Reports.NewReportGameComplete(Record<game_complete>(), 7); break;
            case "pause": Reports.NewReportGamePause(Record<game_pause>()); break;
            case "continue": Reports.NewReportGameContinue(Record<game_continue>()); break;
            case "skip": Reports.NewReportGameSkip(Record<game_skip>()); break;
            case "quit": Reports.NewReportGameQuit(); break;
            // A change of focus arrives as two messages. The second names the focus as its source,
            // which keeps this pause apart from one the game asked for, so that coming back ends
            // only the former.
            case "away" or "back":
                MsgDispatcher.SendMessage(GlobalEventType.GameFocus, step == "back");
                MsgDispatcher.SendMessage(GlobalEventType.NewGamePause, step == "away", PauseSource.AppFocus);
                break;
            default: throw new ArgumentException(step);
        }
    }

    private static T Record<T>() where T : NewReportJsonProperties, new() => Reports.GetNewReportJsonData<T>();

    private TestGame Start()
    {
        var game = new TestGame();
        AndroidClass.Answer("onNewEvent", (string name, string properties) => _events.Add(name));
        // Must exist before it can receive focus changes.
        _ = Reports;
        return game;
    }
}
