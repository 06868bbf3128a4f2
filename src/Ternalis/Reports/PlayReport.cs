using Brevonet;
using VyrSDK;
using VyrSDK.NewReport.JsonProperties;

namespace Ternalis;

/// <summary>Tells reports when a level is held, goes on and is left, so that only play counts. Starts and ends have reports of their own, which come here, too.</summary>
public sealed class PlayReport : BaseInstance<PlayReport>
{
    private Action? _start;
    private bool _isRunning;
    private bool _isPaused;

    private static ReportManager Reports => ReportManager.Instance;

    /// <summary>Reports another attempt as soon as nothing holds the level any more: the player may still choose his helpers, or turn back.</summary>
    public void StartWhenFree(Action start) => _start = start;

    public void OnStarted() => (_start, _isRunning, _isPaused) = (null, true, false);

    /// <summary>Call it before a win or a loss is reported.</summary>
    public void OnEnding()
    {
        Pause(false);
        _isRunning = false;
    }

    /// <summary>The attempt ends without a win or a loss.</summary>
    public void Leave()
    {
        (_start, _isRunning) = (null, false);
        Reports.NewReportGameQuit();
    }

    /// <summary>Once a frame.</summary>
    public void Follow(bool isHeld)
    {
        // The framework itself reports that the program has lost the focus.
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
