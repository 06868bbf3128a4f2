/*
 * Checks that a pause asked for by two sources is announced once and lasts until the stronger
 * source lifts it. The events are noted in _heard, while GlobalData.IsGamePause and Clock.Scale
 * show the state itself.
 */
using Diorama;
using Diorama.Tools;

namespace Brevonet.Tests.Core;

public sealed class PauseTests
{
    private readonly List<string> _heard = [];

    [Fact]
    public void A_pause_ends_by_its_own_source_or_a_higher_one()
    {
        using var game = new TestGame();
        MsgDispatcher.AddEventListener(GlobalEventType.GameFocus, args => _heard.Add($"focus {args[0]}"));
        MsgDispatcher.AddEventListener(GlobalEventType.NewGamePause, args => _heard.Add($"pause {args[0]} {args[1]}"));

        // Losing focus pauses first, so PauseGame(true) raises no second event. Regaining focus is
        // then too weak to end the pause; PauseGame(false) does.
        Focus(false);
        GlobalData.PauseGame(true);
        Focus(true);
        Assert.True(GlobalData.IsGamePause);
        Assert.Equal(0, Clock.Scale);

        GlobalData.PauseGame(false);
        Assert.Equal(["focus False", "pause True AppFocus", "focus True", "pause False ActiveTriggerPause"], _heard);
        Assert.False(GlobalData.IsGamePause);
        Assert.Equal(1, Clock.Scale);
    }

    private static void Focus(bool on)
    {
        Pilot.Focus(on);
        App.Step();
        App.Step();
    }
}
