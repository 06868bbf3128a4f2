/*
 * Tests the timers of TimeModule: countdowns, intervals, engine timers on scaled or real time, and
 * loop timers. Start creates a game and brings the modules up, and callbacks write to _calls,
 * whose order is then compared. Time passes in two ways: TestGame.Advance steps the app along with
 * the modules, while Frames updates only the modules with chosen scaled and real steps.
 */
using Diorama;
using Diorama.Tools;
using Testing;

namespace Brevonet.Tests.Time;

public sealed class TimerTests
{
    private readonly List<string> _calls = [];

    [Fact]
    public void A_countdown_tells_the_seconds_left_and_completes_once()
    {
        using var game = Start(out var timers);
        TestGame.Advance(0.5);
        // The callback tells what is left after each second, so a countdown from 3 begins with 2,
        // and 0 comes just before completion.
        var id = timers.SetCountDown(3, _ => _calls.Add("done"), (_, left) => _calls.Add($"{left} left"));

        TestGame.Advance(5);

        Assert.Equal(["2 left", "1 left", "0 left", "done"], _calls);
        // Without a completion callback no countdown is started and the result is -1. The removal
        // after it uses the ID of a finished countdown, which must do no harm.
        Assert.Equal(-1, timers.SetCountDown(3, null));
        timers.RemoveTime(id);
    }

    [Fact]
    public void A_clock_set_back_doesnt_stop_intervals()
    {
        using var game = Start(out var timers);
        timers.SetEverySecond((_, _) => _calls.Add("tick"), 1);
        TestGame.Advance(1.1);
        // Intervals must not depend on the wall clock: 1.1 and 2.2 seconds make 3.3, so three
        // ticks are due in spite of the jump.
        Clock.SetWall(Clock.Wall.AddHours(-3));

        TestGame.Advance(2.2);

        Assert.Equal(3, _calls.Count);
    }

    [Theory]
    [InlineData("1970-01-01T00:00:30Z", 30)]
    [InlineData("2026-07-01T12:00:00+02:00", 1782900000)]
    [InlineData("2026-01-01T12:00:00-05:00", 1767286800)]
    public void Module_time_is_the_same_in_every_zone(string wall, long seconds)
    {
        using var game = Start(out var timers);
        Clock.SetWall(DateTimeOffset.Parse(wall));

        Assert.Equal(seconds * 1000.0, timers.GetNowTime());
        timers.SetCountDown(2, _ => _calls.Add("countdown"));
        // Takes seconds, while GetNowTime gives milliseconds. In the first case this moves the
        // time forward by 970 seconds, in the others back by decades; the running countdown must
        // still end once, after its own 2 seconds.
        timers.SetServerTime(1000);
        Assert.Equal(1_000_000, timers.GetNowTime(), tolerance: 0.01);
        TestGame.Advance(2.1);
        Assert.Equal(["countdown"], _calls);
    }

    [Theory]
    [InlineData(5)]
    [InlineData(10)]
    public void A_timer_counts_its_last_second_too(int seconds)
    {
        using var game = Start(out var timers);
        timers.AddEngineTimer(seconds, true, () => _calls.Add("done"), everySecond: () => _calls.Add("second"));

        TestGame.Advance(seconds + 0.5);

        // The last second is reported before completion, so 5 seconds give five calls and then
        // "done".
        Assert.Equal([.. Enumerable.Repeat("second", seconds), "done"], _calls);
    }

    [Fact]
    public void A_repeating_timer_keeps_what_goes_beyond()
    {
        using var game = Start(out var timers);
        var time = 0.0;
        timers.AddEngineEverySecondTimer(true, () => _calls.Add($"{time}"));

        // The remainder carries over: 1.5 ticks and keeps 0.5, 2.25 reaches 1.25 and keeps 0.25,
        // and 3 reaches exactly 1. Dropping the remainder would lose the tick at 2.25.
        for (time = 0.75; time <= 3; time += 0.75)
            GameFrameEntry.Update(0.75f, 0.75f);

        Assert.Equal(["1.5", "2.25", "3"], _calls);
    }

    [Fact]
    public void Real_time_skips_a_stall_and_both_times_stop_without_focus()
    {
        using var game = Start(out var timers);
        // The second argument selects the time: false counts real time, true counts scaled time.
        timers.AddEngineTimer(2, false, () => _calls.Add("real"));
        timers.AddEngineTimer(2, true, () => _calls.Add("scaled"));

        MsgDispatcher.SendMessage(GlobalEventType.GameFocus, false);
        Frames(5, 1, 1);
        MsgDispatcher.SendMessage(GlobalEventType.GameFocus, true);
        Assert.Empty(_calls);

        // Scaled time stands still in these frames, so only the real-time timer can finish. The
        // last two frames do the opposite.
        Frames(1, 0, 10);
        Frames(2, 0, 1);
        Assert.Equal(["real"], _calls);

        Frames(2, 1, 0);
        Assert.Equal(["real", "scaled"], _calls);
    }

    [Fact]
    public void Timers_run_if_the_focus_came_back_while_the_modules_were_starting()
    {
        using var game = new TestGame();
        Pilot.Focus(false);
        App.Step();
        // The module is created while the focus is away, and the focus returns before the modules
        // start. A module that held on to the first state would never run its timers.
        var timers = GameFrameEntry.GetModule<TimeModule>();
        Pilot.Focus(true);
        App.Step();
        TestGame.StartModules();
        timers.AddEngineTimer(1, true, () => _calls.Add("done"));

        TestGame.Advance(1.2);

        Assert.Equal(["done"], _calls);
    }

    [Fact]
    public void A_companion_ends_with_its_timer_and_removal_reaches_new_timers()
    {
        using var game = Start(out var timers);
        // The last callback is the companion, called each second. Frames covers 5 seconds, yet it
        // must fall silent when the 2-second timer ends.
        timers.AddEngineTimer(2, true, () => _calls.Add("done"), null, () => _calls.Add("second"));
        // Removed before any update has run, so removal must also find timers that were only just
        // added.
        timers.RemoveEngineTimer(timers.AddEngineTimer(1, true, () => _calls.Add("removed")));

        Frames(10, 0.5f, 0.5f);

        Assert.Equal(["second", "second", "done"], _calls);
    }

    [Fact]
    public void A_loop_timer_hands_over_its_partial_step_at_a_pause()
    {
        using var game = Start(out var timers);
        var id = timers.AddLoopTimer(30, true, seconds => _calls.Add($"{seconds}"), true, true);
        Frames(12, 1, 1);

        // After 12 seconds the pause message makes the timer report 12 and begin a new step of 30,
        // which the next 30 frames complete. The value counts on across both: 12 + 30 = 42.
        MsgDispatcher.SendMessage(GlobalEventType.NewGamePause, true, PauseSource.ActiveTriggerPause);
        Frames(30, 1, 1);

        Assert.Equal(["12", "30"], _calls);
        Assert.Equal(42, timers.GetLoopTimerValue(id));
        timers.PauseLoopTimer(id);
        Frames(5, 1, 1);
        Assert.Equal(42, timers.GetLoopTimerValue(id));
    }

    [Fact]
    public void A_throwing_timer_stops_no_other_and_running_timers_allocate_nothing()
    {
        using var game = Start(out var timers);
        timers.AddEngineEverySecondTimer(true, () => throw new InvalidOperationException("bad timer"));
        var ticks = 0;
        timers.AddEngineEverySecondTimer(true, () => ticks++);
        // Three frames make 2.7 seconds, so two ticks are due although the timer before it throws.
        Frames(3, 0.9f, 0.9f);
        Assert.Equal(2, ticks);
        // Two seconds have passed but one error is logged, so the throwing timer must not fail a
        // second time.
        Assert.Single(game.TakeErrors());

        timers.SetEveryMilliSecond((_, _) => ticks++, 1);
        timers.SetEverySecond((_, _) => ticks++, 1);
        timers.SetCountDown(1000, _ => { }, (_, _) => ticks++);
        timers.AddEngineTimer(1000, false, null, _ => ticks++, () => ticks++);
        timers.AddLoopTimer(1, _ => ticks++, true, true);
        // An empty frame lets the new timers settle in, so that one-time work isn't counted as
        // allocation of the running timers.
        Frames(1, 0, 0);

        Assert.Equal(0, Memory.AllocatedBy(() => Frames(100, 0.001f, 0.001f)));
    }

    [Fact]
    public void A_timer_may_end_its_module()
    {
        using var game = Start(out var timers);
        // Both timers are due in the same update. Once the first has shut the module down, the
        // second must not be called.
        timers.AddEngineTimer(1, true, GameFrameEntry.ShutdownModule<TimeModule>);
        timers.AddEngineTimer(1, true, () => _calls.Add("too late"));

        Frames(4, 0.5f, 0.5f);

        Assert.Empty(_calls);
    }

    /// <summary>
    /// Gets the module before the modules start, then runs one update of zero length so that tests
    /// begin with no time passed. The caller disposes the game.
    /// </summary>
    private static TestGame Start(out TimeModule timers)
    {
        var game = new TestGame();
        timers = GameFrameEntry.GetModule<TimeModule>();
        TestGame.StartModules();
        GameFrameEntry.Update(0, 0);
        return game;
    }

    private static void Frames(int count, float elapsed, float realElapsed)
    {
        for (var i = 0; i < count; i++)
            GameFrameEntry.Update(elapsed, realElapsed);
    }
}
