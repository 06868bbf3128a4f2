/*
 * Plays attempts with pauses, restarts and departures, and compares the analytics events with a
 * line of words. Start answers the Android call onNewEvent with Note, which collects events in
 * _events and adds played seconds to _played. Expect compares the list and empties it, so it
 * covers what came since the Expect before, while _played grows until the test ends.
 */
using System.Text.Json.Nodes;
using CommonGameModule.Debugger;
using Diorama;
using Diorama.Inputs;
using Diorama.Tools;
using Ternalis.Tests.Windows;
using Ternalis.UI.MainMenu;
using Ternalis.UI.MineGameMain;
using VyrSDK;

namespace Ternalis.Tests.Levels;

/// <summary>Analytics get one start and one end for each attempt, and the seconds of actual play.</summary>
public sealed class LevelReportTests
{
    private readonly List<string> _events = [];
    private int _played;

    [Fact]
    public void A_ring_level_counts_without_its_pause()
    {
        using var game = Start();
        TestCommands.OpenRingLevel(1);
        Game.Control.StartGame(GloabalDesc.RingSceneName);
        Play(4);
        Hit(Key.Escape, 30);
        Hit(Key.Escape, 4);
        Game.Control.WinRings();

        Expect("start pause continue complete");
        // About 4 seconds were played before the pause and 4 after it. The 30 seconds of the pause
        // would push the sum over 16.
        Assert.InRange(_played, 6, 16);
    }

    [Fact]
    public void Interruptions_of_a_level_are_reported_as_pauses()
    {
        using var game = Start();
        Game.Control.StartGame();
        Play(4);
        // The player uses another program, then taps to continue.
        Pilot.Focus(false);
        App.Advance(30);
        Pilot.Focus(true);
        App.Advance(30);
        Screen.Tap<GameMaskUI>("BtnContinue");
        // The return brings a continue and then another pause, because the mask waits for a tap.
        // The last continue comes from that tap.
        Expect("start background pause foreground continue pause continue");

        // The player opens the question about leaving, and stays.
        Hit(Key.Escape, 5);
        Screen.Tap<GameSettingUI>("BtnHome");
        Screen.Tap<StayQuitUI>("BtnContinue");
        Game.Control.OnGameSuccess();
        // Two windows were open one after the other, but they make a single pause.
        Expect("pause continue complete");
        Assert.InRange(_played, 4, 16);
    }

    [Fact]
    public void An_attempt_begins_when_the_player_has_chosen_his_helpers_and_ends_when_he_leaves()
    {
        using var game = Start();
        Game.Control.StartGame();
        Play(4);
        Hit(Key.Escape, 1);
        Screen.Tap<GameSettingUI>("BtnReset");
        Screen.Tap<StayQuitUI>("BtnHome");
        App.Advance(40);
        // The 40 seconds spent at the choice of helpers must not begin an attempt.
        Expect("start pause");
        // Closes the explanations of two helpers.
        for (var i = 0; i < 3; i++)
            Hit(Key.Enter, 1);
        // Two presses close the explanations and the third one starts the level.
        Assert.Null(Game.Window<FreeMagnetUI>());
        Expect("start");

        Hit(Key.Escape, 1);
        Screen.Tap<GameSettingUI>("BtnHome");
        Screen.Tap<StayQuitUI>("BtnHome");
        // Drops the events of leaving, so that the last Expect sees only what happens at home.
        _events.Clear();
        App.Advance(60);
        Pilot.Focus(false);
        App.Advance(1);
        Pilot.Focus(true);
        App.Advance(1);
        Expect("");
    }

    private static void Play(double seconds)
    {
        // Loading must not use up the seconds meant for play.
        Game.Until(() => Game.Control.GameState == GameState.Gaming);
        App.Advance(seconds);
    }

    private static void Hit(Key key, double seconds)
    {
        Pilot.Hit(key);
        App.Advance(seconds);
    }

    private Game Start()
    {
        var game = Game.AtHome(level: 9);
        AndroidClass.Answer("onNewEvent", (string name, string properties) => Note(name, JsonNode.Parse(properties)!));
        return game;
    }

    private void Note(string name, JsonNode properties)
    {
        // Events in a wrong order are reported as errors.
        if (name == "login_nethttperror" && (string?)properties["login_uid"] is { } problem && problem.StartsWith("上报不合规", StringComparison.Ordinal))
            _events.Add(problem);
        if (name == "level_gaming")
            _played += (int)properties["_duration"]!;
        else if (name.StartsWith("game_", StringComparison.Ordinal) && name != "game_unlock")
            _events.Add((int?)properties["mode_level"] == 9 ? name[5..] : $"{name[5..]} of level {properties["mode_level"]}");
    }

    private void Expect(string events)
    {
        Assert.Equal(events, string.Join(' ', _events));
        _events.Clear();
    }
}
