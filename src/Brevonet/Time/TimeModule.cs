using System.Globalization;
using Diorama;

namespace Brevonet;

/// <summary>The game's timers: countdowns and intervals on the wall clock, timers on frame time, and loop timers for playing time.</summary>
public sealed class TimeModule : GameFrameModule
{
    private const int Rejected = -1;

    private static readonly PerSession<ModuleClock> SharedClock = new(() => new ModuleClock());

    private readonly WallTimers _wallTimers = new();
    private readonly EngineTimers _engineTimers = new();
    private readonly LoopTimers _loopTimers = new();
    private int _lastId;
    private bool _hasFocus = true;

    public delegate void CompleteHandler(int id); // at the end of a countdown or deadline
    public delegate void EveryHandle(int id, int remaining); // remaining: what is left of the countdown with this id, in the interval's unit

    public override int Priority => ModulePriority.TimeModule;

    public double RealtimeSinceStartup { get; private set; } // milliseconds

    private static ModuleClock Time => SharedClock.Value;

    public override void Init()
    {
        Time.SetStart(ModuleClock.Epoch);
        _lastId = 0;
        _wallTimers.Begin(Time.Now);
        ReportInitialized();
    }

    public override void Start()
    {
        // The focus may have changed before this module could hear of it.
        _hasFocus = App.IsFocused;
        MsgDispatcher.AddEventListener(GlobalEventType.NewGamePause, HandPartialSteps);
        MsgDispatcher.AddEventListener(GlobalEventType.GameFocus, ChangeFocus);
    }

    public override void Update(float elapsed, float realElapsed)
    {
        RealtimeSinceStartup = Clock.RealNow * 1000;
        _wallTimers.Update(Time.Now); // also without focus, unlike the others
        _loopTimers.Update(elapsed, realElapsed, _hasFocus);
        _engineTimers.Update(elapsed, realElapsed, _hasFocus);
    }

    public override void Shutdown()
    {
        MsgDispatcher.RemoveEventListener(GlobalEventType.NewGamePause, HandPartialSteps);
        MsgDispatcher.RemoveEventListener(GlobalEventType.GameFocus, ChangeFocus);
        _wallTimers.Clear();
        _loopTimers.Clear();
        _engineTimers.Clear();
        base.Shutdown();
    }

    /// <returns>The timer's id, or -1 without a handler. The same holds for the methods below.</returns>
    public int SetCountDown(int seconds, CompleteHandler? onComplete, EveryHandle? everySecond = null) =>
        SetEnd(Time.Now + seconds * 1000.0, isCountdown: true, onComplete, _wallTimers.EverySecond, everySecond);

    public int SetCountDownByMillisecond(int milliseconds, CompleteHandler? onComplete, EveryHandle? everyTick = null) =>
        SetEnd(Time.Now + milliseconds, isCountdown: true, onComplete, _wallTimers.EveryMillisecond, everyTick);

    public int SetDeadLine(int seconds, CompleteHandler? onComplete, EveryHandle? everySecond = null) =>
        SetDeadLineMs(seconds * 1000.0, onComplete, everySecond); // since 1970

    public int SetDeadLineMs(double milliseconds, CompleteHandler? onComplete, EveryHandle? everySecond = null) =>
        SetEnd(milliseconds, isCountdown: false, onComplete, _wallTimers.EverySecond, everySecond);

    public int SetDeadLineStr(string seconds, CompleteHandler? onComplete, EveryHandle? everySecond = null) =>
        SetDeadLineMs(double.Parse(seconds, CultureInfo.InvariantCulture) * 1000, onComplete, everySecond);

    public int SetEveryMilliSecond(EveryHandle? handler, int interval) => SetEvery(_wallTimers.EveryMillisecond, handler, interval);

    public int SetEverySecond(EveryHandle? handler, int interval) => SetEvery(_wallTimers.EverySecond, handler, interval);

    public int SetEveryMinute(EveryHandle? handler, int interval)
    {
        if (_wallTimers.EveryMinute.IsEmpty)
            _wallTimers.EveryMinute.Begin(Time.Now);
        return SetEvery(_wallTimers.EveryMinute, handler, interval);
    }

    public void RemoveTime(int id) => _wallTimers.Remove(id);

    /// <summary>A timer on frame time. It stops while the window has no focus and, if scaled, while the game is paused.</summary>
    /// <param name="onProgress">Receives the elapsed seconds in each frame.</param>
    public int AddEngineTimer(float duration, bool useTimeScale, Action? onComplete, Action<float>? onProgress = null, Action? everySecond = null)
    {
        _engineTimers.AddOnce(new ModuleTimer(++_lastId, duration, useTimeScale, false, onComplete, onProgress));
        if (everySecond is not null)
            _engineTimers.AddEverySecond(new ModuleTimer(_lastId, 1, useTimeScale, true, everySecond));
        return _lastId;
    }

    public int AddEngineEverySecondTimer(bool useTimeScale, Action? action)
    {
        _engineTimers.AddEverySecond(new ModuleTimer(++_lastId, 1, useTimeScale, true, action));
        return _lastId;
    }

    public int AddEngineEveryMinuteTimer(bool useTimeScale, Action? action)
    {
        _engineTimers.AddEveryMinute(new ModuleTimer(++_lastId, 60, useTimeScale, true, action));
        return _lastId;
    }

    public void RemoveEngineTimer(int id) => _engineTimers.Remove(id);

    /// <summary>Measures playing time. With <paramref name="useGamePause"/> a pause reports the partial step. New timers always run.</summary>
    public int AddLoopTimer(int step, bool useGamePause, Action<int> onStep, bool startRunning, bool useTimeScale) =>
        AddLoopTimer(new LoopTimer(++_lastId, step, useGamePause, useTimeScale, seconds => onStep((int)seconds)));

    public int AddLoopTimer(int step, Action<int> onStep, bool startRunning, bool useTimeScale) =>
        AddLoopTimer(step, false, onStep, startRunning, useTimeScale);

    public int AddLoopTimer(float step, bool useGamePause, bool useTimeScale, bool startRunning, Action<float> onStep) =>
        AddLoopTimer(new LoopTimer(++_lastId, step, useGamePause, useTimeScale, onStep));

    public void RemoveLoopTimer(int id, Action<int>? onRemoved = null) => _loopTimers.Remove(id, onRemoved); // with the seconds since the last step

    public void PauseLoopTimer(int id, Action<int>? onPaused = null)
    {
        if (_loopTimers.Find(id, "PauseLoopTimer") is not { } timer)
            return;
        timer.IsPaused = true;
        onPaused?.Invoke((int)timer.Elapsed);
    }

    public void PlayLoopTimer(int id)
    {
        if (_loopTimers.Find(id, "PlayLoopTimer错误") is { } timer)
            timer.IsPaused = false;
    }

    public void ResetLoopTimer(int id, bool total) => _loopTimers.Find(id, "ResetLoopTimer")?.Reset(total);

    public int GetLoopTimerValue(int id) => (int)(_loopTimers.Find(id, "GetLoopTimerValue")?.TotalTime ?? 0); // seconds

    public double GetNowTime() => Time.Now; // milliseconds since 1970, by the server's clock if it is known

    public long GetNowTimeLong() => (long)(Time.DeviceNow / 1000); // seconds since 1970, by the device's clock

    public int GetNowTimeInt() => (int)GetNowTimeLong();

    public static int GetToDayZeroTime() => Time.MidnightIn(1); // the next local midnight, in seconds since 1970

    public static int GetNextDayTwoTime() => Time.MidnightIn(2); // the midnight after the next

    public static void SetStartTime(int year, int month, int day) => Time.SetStart(new DateTime(year, month, day));

    public void SetServerTime(double serverSeconds)
    {
        var before = Time.Now;
        Time.SetServerNow(serverSeconds * 1000);
        _wallTimers.MoveCountdowns(Time.Now - before); // they keep their length
        _wallTimers.Begin(Time.Now);
    }

    private int SetEnd(double moment, bool isCountdown, CompleteHandler? onComplete, IntervalTimers timers, EveryHandle? every)
    {
        if (onComplete is null)
            return Rejected;
        _wallTimers.AddDeadline(++_lastId, moment, isCountdown, onComplete);
        timers.Add(_lastId, every, 1);
        return _lastId;
    }

    private int SetEvery(IntervalTimers timers, EveryHandle? handler, int interval)
    {
        if (handler is null)
            return Rejected;
        timers.Add(++_lastId, handler, interval);
        return _lastId;
    }

    private int AddLoopTimer(LoopTimer timer)
    {
        _loopTimers.Add(timer);
        return timer.Id;
    }

    private void HandPartialSteps(object[] args)
    {
        if (args is [true, ..])
            _loopTimers.HandPartialSteps();
    }

    private void ChangeFocus(object[] args) => _hasFocus = args is not [false, ..];
}
