using Brevonet;
using VyrSDK.NewReport.JsonProperties;
using static VyrSDK.LvReportState;

namespace VyrSDK;

/// <summary>Reports the events of a level, with the playing time. Events in an impossible order are reported as errors instead.</summary>
internal sealed class LevelReport
{
    private readonly ReportManager _reports;
    private readonly Timer _timer;
    private LvReportState _state;
    private int _level;
    private bool _isPausedByGame;

    public LevelReport(ReportManager reports)
    {
        _reports = reports;
        _timer = new Timer(ReportSlice);
    }

    public int PlayedSeconds => _timer.TotalTime;

    public void Update()
    {
        if (_state == LvRunning)
            _timer.Update();
    }

    public void Start(game_start start)
    {
        CLog.ReportLog("上报关卡开始");
        if (_state == LvRunning)
            _timer.Pause();
        _timer.Start();
        (_state, _isPausedByGame, _level) = (LvRunning, false, start.mode_level ?? 0);
        start.mode_name = AppSetting.mineGameModelName;
        _reports.OnNewEvent(start);
    }

    /// <summary>For progress and mistakes, which don't end the level.</summary>
    public void Happen(LevelEvent what)
    {
        CLog.ReportLog(what is game_foul ? "上报关卡Foul" : "上报关卡进度");
        if (CheckRunning())
            Send(what);
    }

    public void Fail(game_fail fail)
    {
        CLog.ReportLog("上报关卡失败");
        End(fail, LvCanRevive);
    }

    public void Complete(LevelEvent end)
    {
        CLog.ReportLog(end is game_draw ? "上报关卡平局" : "上报关卡完成");
        End(end, LvNoStart);
    }

    public void Revive(game_revive revive)
    {
        CLog.ReportLog("上报关卡复活");
        if (_state != LvCanRevive)
        {
            ReportMistake("上报不合规：复活必须在失败上报后面");
            return;
        }
        _isPausedByGame = false;
        Run();
        Send(revive);
    }

    public void Skip(game_skip skip)
    {
        if (_state != LvRunning)
        {
            skip._duration = 0;
            _reports.OnNewEvent(skip);
            return;
        }
        _isPausedByGame = false;
        End(skip, LvNoStart);
    }

    public void Quit()
    {
        if (_state is not (LvRunning or LvPause))
            return;
        CLog.ReportLog("上报关卡离开");
        if (_state == LvRunning)
            Pause(Again<game_pause>());
        _state = LvQuit;
    }

    public void PauseByGame(game_pause pause) => _isPausedByGame = Pause(pause);

    public void ContinueByGame(game_continue next)
    {
        _isPausedByGame = false;
        Continue(next);
    }

    public void GamePause(bool isPaused)
    {
        if (_isPausedByGame)
            CLog.ReportLog("游戏主动暂停了关卡，暂时屏蔽通用暂停功能");
        else if (_state < LvRunning)
            return;
        else if (isPaused)
            Pause(Again<game_pause>());
        else
            Continue(Again<game_continue>());
    }

    public void GameFocus(bool hasFocus)
    {
        if (_state < LvRunning)
            return;
        if (hasFocus && CLog.IsWritten(LogTAG.Report))
            CLog.ReportLog($"m_LvReportState={_state}");
        CLog.ReportLog(hasFocus ? "上报关卡前台" : "上报关卡后台");
        Send(hasFocus ? Again<game_foreground>() : Again<game_background>());
    }

    public void Stop()
    {
        _timer.Stop();
        _state = LvNoStart;
    }

    private void Run()
    {
        _state = LvRunning;
        _timer.Continue();
    }

    private void End(LevelEvent end, LvReportState next)
    {
        if (!CheckRunning())
            return;
        _timer.Pause();
        _state = next;
        Send(end);
    }

    private bool Pause(game_pause pause)
    {
        CLog.ReportLog("上报关卡暂停");
        if (!CheckRunning())
            return false;
        _state = LvPause;
        _timer.Pause();
        Send(pause);
        return true;
    }

    private void Continue(game_continue next)
    {
        CLog.ReportLog("上报关卡继续");
        if (_state is not (LvQuit or LvPause))
        {
            ReportMistake($"上报不合规：继续上报 状态不对[{_state}]");
            return;
        }
        Run();
        Send(next);
    }

    private bool CheckRunning()
    {
        if (_state == LvRunning)
            return true;
        ReportMistake($"上报不合规：关卡未开始{_state}");
        return false;
    }

    private void ReportMistake(string text)
    {
        var mistake = _reports.GetNewReportJsonData<login_nethttperror>();
        mistake.login_uid = text;
        _reports.NewReport_login_nethttperror(mistake);
    }

    // Returns the event last sent for this level, to be sent again.
    private T Again<T>() where T : LevelEvent, new()
    {
        var record = _reports.GetNewReportJsonData<T>(ClearProperties: false);
        record.mode_level = _level;
        return record;
    }

    private void ReportSlice(int seconds)
    {
        var slice = Again<level_gaming>();
        slice._duration = seconds;
        _reports.NewReportGameLevelTime(slice);
    }

    private void Send(LevelEvent record)
    {
        (record.mode_name, record._duration) = (AppSetting.mineGameModelName, _timer.TotalTime);
        _reports.OnNewEvent(record);
    }
}
