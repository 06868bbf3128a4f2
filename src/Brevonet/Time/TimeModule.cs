using System.Globalization;
using Diorama;

namespace Brevonet;

/// <summary>
/// All timers of the game, under one sequence of ids from 1: countdowns and intervals on the wall clock, timers on frame time,
/// and loop timers that measure play. A callback may add and remove timers; one that throws doesn't stop the others.
/// </summary>
public sealed class TimeModule : GameFrameModule
{
    private const int Rejected = -1;

    private static readonly PerSession<ModuleClock> SharedClock = new(() => new ModuleClock());

    private readonly WallTimers _wallTimers = new();
    private readonly EngineTimers _engineTimers = new();
    private readonly LoopTimers _loopTimers = new();
    private int _lastId;
    private bool _hasFocus = App.IsFocused;

    /// <summary>A countdown or deadline is over.</summary>
    public delegate void CompleteHandler(int id);

    /// <summary>An interval is over.</summary>
    /// <param name="remaining">What is left of the countdown with the same id, in the interval's unit; 0 without one.</param>
    public delegate void EveryHandle(int id, int remaining);

    public override int Priority => ModulePriority.TimeModule;

    /// <summary>Milliseconds.</summary>
    public double RealtimeSinceStartup { get; private set; }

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
        MsgDispatcher.AddEventListener(GlobalEventType.NewGamePause, HandPartialSteps);
        MsgDispatcher.AddEventListener(GlobalEventType.GameFocus, ChangeFocus);
    }

    public override void Update(float elapsed, float realElapsed)
    {
        RealtimeSinceStartup = Clock.RealNow * 1000;
        _wallTimers.Update(Time.Now);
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

    /// <param name="everySecond">Gets the whole seconds that are left.</param>
    /// <returns>The timer's id, or -1 without a handler; so do all that follow.</returns>
    public int SetCountDown(int seconds, CompleteHandler? onComplete, EveryHandle? everySecond = null) =>
        SetEnd(Time.Now + seconds * 1000.0, isCountdown: true, onComplete, _wallTimers.EverySecond, everySecond);

    /// <param name="everyTick">Gets the milliseconds that are left, in every frame.</param>
    public int SetCountDownByMillisecond(int milliseconds, CompleteHandler? onComplete, EveryHandle? everyTick = null) =>
        SetEnd(Time.Now + milliseconds, isCountdown: true, onComplete, _wallTimers.EveryMillisecond, everyTick);

    /// <param name="seconds">The moment in seconds since 1970.</param>
    public int SetDeadLine(int seconds, CompleteHandler? onComplete, EveryHandle? everySecond = null) =>
        SetDeadLineMs(seconds * 1000.0, onComplete, everySecond);

    public int SetDeadLineMs(double milliseconds, CompleteHandler? onComplete, EveryHandle? everySecond = null) =>
        SetEnd(milliseconds, isCountdown: false, onComplete, _wallTimers.EverySecond, everySecond);

    /// <exception cref="FormatException">The text is no number.</exception>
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

    /// <summary>Removes a countdown, deadline or interval at once.</summary>
    public void RemoveTime(int id) => _wallTimers.Remove(id);

    /// <summary>A timer on frame time. It stands still without focus and, when scaled, while the game is paused.</summary>
    /// <param name="onProgress">Gets the seconds that have passed, in every frame.</param>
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

    /// <summary>Calls back with the length of every full step of play.</summary>
    /// <param name="useGamePause">A pause hands over the partial step.</param>
    /// <param name="startRunning">Not read: a new timer runs.</param>
    public int AddLoopTimer(int step, bool useGamePause, Action<int> onStep, bool startRunning, bool useTimeScale) =>
        AddLoopTimer(new LoopTimer(++_lastId, step, useGamePause, useTimeScale, seconds => onStep((int)seconds)));

    public int AddLoopTimer(int step, Action<int> onStep, bool startRunning, bool useTimeScale) =>
        AddLoopTimer(step, false, onStep, startRunning, useTimeScale);

    public int AddLoopTimer(float step, bool useGamePause, bool useTimeScale, bool startRunning, Action<float> onStep) =>
        AddLoopTimer(new LoopTimer(++_lastId, step, useGamePause, useTimeScale, onStep));

    /// <param name="onRemoved">Gets the whole seconds since the last step.</param>
    public void RemoveLoopTimer(int id, Action<int>? onRemoved = null) => _loopTimers.Remove(id, onRemoved);

    /// <inheritdoc cref="RemoveLoopTimer"/>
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

    /// <summary>All whole seconds that the timer has run.</summary>
    public int GetLoopTimerValue(int id) => (int)(_loopTimers.Find(id, "GetLoopTimerValue")?.TotalTime ?? 0);

    /// <summary>Module time: milliseconds since 1970, on the server's clock once that is known.</summary>
    public double GetNowTime() => Time.Now;

    /// <summary>Whole seconds on this device's clock.</summary>
    public long GetNowTimeLong() => (long)(Time.DeviceNow / 1000);

    /// <inheritdoc cref="GetNowTimeLong"/>
    public int GetNowTimeInt() => (int)GetNowTimeLong();

    /// <summary>The next local midnight, in seconds.</summary>
    public static int GetToDayZeroTime() => Time.MidnightIn(1);

    /// <summary>The midnight after the next.</summary>
    public static int GetNextDayTwoTime() => Time.MidnightIn(2);

    public static void SetStartTime(int year, int month, int day) => Time.SetStart(new DateTime(year, month, day));

    /// <summary>From now on module time is the server's. Countdowns last as long as before.</summary>
    public void SetServerTime(double serverSeconds)
    {
        var before = Time.Now;
        Time.SetServerNow(serverSeconds * 1000);
        _wallTimers.MoveCountdowns(Time.Now - before);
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
