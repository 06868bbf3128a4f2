using Brevonet;
using VyrSDK;
using VyrSDK.NewReport.JsonProperties;

namespace Ternalis;

/// <summary>Reports pausing, continuing and leaving a level, so that only actual play time counts.</summary>
public sealed class PlayReport : BaseInstance<PlayReport>
{
    private Action? _start;
    private bool _isRunning;
    private bool _isPaused;

    private static ReportManager Reports => ReportManager.Instance;

    // The player may still choose helpers or turn back until nothing pauses the level any more.
    public void StartWhenFree(Action start) => _start = start;

    public void OnStarted() => (_start, _isRunning, _isPaused) = (null, true, false);

    public void OnEnding() // call it before a win or a loss is reported
    {
        Pause(false);
        _isRunning = false;
    }

    public void Leave() // the attempt ends without a win or a loss
    {
        (_start, _isRunning) = (null, false);
        Reports.NewReportGameQuit();
    }

    public void Follow(bool isHeld)
    {
        // The framework already reports when the window loses the focus.
        if (BrevonetHost.GetInstance().State == PauseState.Pause)
            return;
        if (!isHeld)
            _start?.Invoke();
        Pause(isHeld);
    }

    private void Pause(bool isPaused)
    {
        if (!_isRunning || isPaused == _isPaused)
            return;
        _isPaused = isPaused;
        if (GameControl.I.GameType == GameType.Ring)
            MineReportManager.Instance.RingMsg(isPaused ? RingReportType.Pause : RingReportType.Continue);
        else if (isPaused)
            Reports.NewReportGamePause(New<game_pause>());
        else
            Reports.NewReportGameContinue(New<game_continue>());
    }

    private static T New<T>() where T : LevelEvent, new()
    {
        var record = Reports.GetNewReportJsonData<T>();
        record.mode_level = Player.CurLevel;
        return record;
    }
}
