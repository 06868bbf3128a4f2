/*
 * Checks how InputManager turns a single pointer and the keys into events. Pilot plays the input,
 * TestGame.Advance lets frames pass so that it is noticed, and the listeners from Listen note each
 * event by name. The tests compare the whole sequence, so an event that is missing, doubled or out
 * of order fails them.
 */
using System.Numerics;
using Brevonet.Tests.Ui;
using Diorama;
using Diorama.Inputs;
using Diorama.Tools;

namespace Brevonet.Tests.Inputs;

public sealed class InputManagerTests
{
    /// <summary>
    /// The limit lies between the two: a release 49 away from the start is still a click, one 50
    /// away isn't.
    /// </summary>
    [Theory]
    [InlineData(49, "begin move click end")]
    [InlineData(50, "begin move end")]
    public void A_click_ends_near_its_start(float way, string heard)
    {
        using var game = UiGame.Start();
        // Registered before the others, so its exception must not keep the later click listener
        // from being called. It shows up as one error, and only if there was a click.
        InputManager.AddClickListener((_, _) => throw new InvalidOperationException("bad listener"));
        var calls = Listen();
        Pilot.Press(new Vector2(100));
        TestGame.Advance(0.01);
        Pilot.MoveTo(new Vector2(100 + way, 100));
        TestGame.Advance(0.01);
        Pilot.Release();
        TestGame.Advance(0.05);
        Assert.Equal(heard, string.Join(" ", calls));
        Assert.Equal(heard.Contains("click") ? 1 : 0, game.TakeErrors().Count);

        // After the shutdown a new press must add nothing to the calls.
        InputManager.Instance.Shutdown();
        Pilot.Press(new Vector2(100));
        TestGame.Advance(0.1);
        Assert.Equal(heard, string.Join(" ", calls));
    }

    [Fact]
    public void A_touch_that_ended_while_the_game_stood_still_does_not_hide_the_next_one()
    {
        using var game = UiGame.Start();
        var calls = Listen();
        Pilot.Press(new Vector2(100));
        TestGame.Advance(0.05);
        using (App.Suspend())
        {
            Pilot.Release();
            TestGame.Advance(0.05);
        }
        Pilot.Tap(new Vector2(200));
        TestGame.Advance(0.1);
        // The first "begin" has no "end", as its release fell into the pause. The tap afterwards
        // is still reported in full.
        Assert.Equal(["begin", "begin", "click", "end"], calls);
    }

    [Fact]
    public void Keys_go_down_once_and_up_once()
    {
        using var game = UiGame.Start();
        var calls = new List<string>();
        InputManager.AddKeyDownListener(key => calls.Add($"+{key}"));
        // Notes the number of keys held, so the "1" between down and up stands for a single report
        // of one key.
        InputManager.AddKeyHoldListener(keys => calls.Add($"{keys.Count}"));
        InputManager.AddKeyUpListener(key => calls.Add($"-{key}"));
        Pilot.Hit(Key.A);
        TestGame.Advance(0.1);
        Assert.Equal(["+A", "1", "-A"], calls);
    }

    private static List<string> Listen()
    {
        var calls = new List<string>();
        InputManager.AddTouchBeginListener((_, _) => calls.Add("begin"));
        InputManager.AddTouchMoveListener((_, _) => calls.Add("move"));
        // Click is registered before end and heard before it. The tests that compare the order
        // rely on this.
        InputManager.AddClickListener((_, _) => calls.Add("click"));
        InputManager.AddTouchEndListener((_, _) => calls.Add("end"));
        return calls;
    }
}
