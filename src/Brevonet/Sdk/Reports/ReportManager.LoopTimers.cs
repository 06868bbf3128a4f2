/*
 * Times modes and levels with loop timers of the framework's TimeModule, beside the manager's own
 * Timer objects. Mode timers are kept by name, and a second one is refused until the first is
 * stopped. Each 30-second loop leads to ReportModeSlice, which reports under the current mode's
 * name, not the name given when the timer was added. The level timer is only an id in
 * levelLoopTimer, with NoTimer for none.
 */
using Brevonet;
using Diorama;

namespace VyrSDK;

/// <summary>An alternative way to measure modes and levels, with the framework's loop timers, for games that manage these themselves.</summary>
public sealed partial class ReportManager
{
    private const int LoopStep = 30; // seconds
    private const int NoTimer = -1;

    private readonly Dictionary<string, int> _modeLoopTimers = [];

    internal int levelLoopTimer { get; set; } = NoTimer;

    private static TimeModule Timers => GameFrameEntry.GetModule<TimeModule>();

    internal void AddGmaeModeTimer(string mineGameModel)
    {
        if (_modeLoopTimers.ContainsKey(mineGameModel))
            CLog.Error($"已存在当前模式[{mineGameModel}]的计时器");
        else if (_modeLoopTimers.Count > 0)
            CLog.Error("模式计时器必须唯一，请先停掉之前的模式计时器");
        else
            _modeLoopTimers.Add(mineGameModel, Timers.AddLoopTimer(LoopStep, useGamePause: true, ReportGameModelTimes, startRunning: true, useTimeScale: false));
    }

    internal void ReportGameModelTimes(int times) => ReportGameModelPlayTime(times);

    internal void RemoveGameModeLoopTimer(int time) => ReportGameModelPlayTime(time);

    internal void ReportGameModelPlayTime(int times)
    {
        Log.Info("Old---ReportGameModelPlayTime");
        ReportModeSlice(times);
    }

    /// <summary>
    /// Hands over a callback that leads to ReportModeSlice, unlike RemoveGameModeTimers. An unknown
    /// name does nothing.
    /// </summary>
    internal void StopGameModeTimer(string mineGameModel)
    {
        if (_modeLoopTimers.Remove(mineGameModel, out var timer))
            Timers.RemoveLoopTimer(timer, RemoveGameModeLoopTimer);
    }

    internal int GetGameLevelTime() => Timers.GetLoopTimerValue(levelLoopTimer);

    internal void StopGameLoopTimer(bool IsReportLastTimes)
    {
        if (levelLoopTimer == NoTimer)
            return;
        Timers.RemoveLoopTimer(levelLoopTimer);
        // Makes a second stop return early instead of removing an id that is already gone.
        levelLoopTimer = NoTimer;
    }

    internal void PauseGameLoopTimer() => Timers.PauseLoopTimer(levelLoopTimer, _ => Timers.ResetLoopTimer(levelLoopTimer, total: false));

    internal void PlayGameLoopTimer() => Timers.PlayLoopTimer(levelLoopTimer);

    private void RemoveGameModeTimers()
    {
        foreach (var timer in _modeLoopTimers.Values)
            Timers.RemoveLoopTimer(timer);
        // Without this, AddGmaeModeTimer would refuse every mode after an exit.
        _modeLoopTimers.Clear();
    }
}
