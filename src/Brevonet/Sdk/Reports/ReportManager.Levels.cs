using Brevonet;
using VyrSDK.NewReport.JsonProperties;

namespace VyrSDK;

public sealed partial class ReportManager
{
    private const string LevelMode = nameof(MineGameModel.LevelModel);

    private readonly LevelReport _level;
    private int _lastLevel;

    public static int mode_Level => Instance._lastLevel; // the last one started

    public int lvTimes => _level.PlayedSeconds; // seconds without pauses

    public void NewReportGameStart(game_start? game_Start, int? LevelId = null)
    {
        var level = LevelOf(game_Start, LevelId);
        StartLevel(level);
        if (!isUseNewReport || game_Start is null)
            return;
        game_Start.mode_level = _lastLevel = level;
        _level.Start(game_Start);
    }

    public void NewReportGameFail(game_fail? game_Fail, int? LevelId = null)
    {
        var level = LevelOf(game_Fail, LevelId);
        OverLevel(level, IsSuccess: false);
        if (!isUseNewReport || game_Fail is null)
            return;
        game_Fail.mode_level = level;
        _level.Fail(game_Fail);
    }

    public void NewReportGameComplete(game_complete? game_Complete, int? LevelId = null)
    {
        var level = LevelOf(game_Complete, LevelId);
        OverLevel(level, IsSuccess: true);
        if (!isUseNewReport || game_Complete is null)
            return;
        game_Complete.mode_level = level;
        _level.Complete(game_Complete);
    }

    public void NewReportGameProgress(game_progress? game_Progress) => ReportLevel(game_Progress, _level.Happen);
    public void NewReportGameFoul(game_foul? game_Foul) => ReportLevel(game_Foul, _level.Happen);
    public void NewReportGameRevive(game_revive? game_Revive) => ReportLevel(game_Revive, _level.Revive);
    public void NewReportGameDraw(game_draw? game_draw) => ReportLevel(game_draw, _level.Complete);
    public void NewReportGamePause(game_pause? game_Pause) => ReportLevel(game_Pause, _level.PauseByGame);
    public void NewReportGameContinue(game_continue? game_Continue) => ReportLevel(game_Continue, _level.ContinueByGame);
    public void NewReportGameSkip(game_skip? game_skip) => ReportLevel(game_skip, _level.Skip);

    public void NewReportGameQuit() => _level.Quit(); // the level can be continued later

    public void NewReport_game_foreground(game_foreground game_foreground) { } // changes of focus are reported automatically
    public void NewReport_game_background(game_background game_background) { } // the same

    internal void NewReportGameLevelTime(level_gaming level_gaming)
    {
        level_gaming.mode_name = Mode;
        OnNewEvent(level_gaming);
    }

    public void StartLevel(int LevelId)
    {
        ReportInMode(ReportDefine.starttimes);
        ReportLevelCount(ReportDefine.starttimes, LevelId);
    }

    public void OverLevel(int LevelId, bool IsSuccess)
    {
        ReportInMode(ReportDefine.overtimes);
        if (IsSuccess)
            ReportLevelCount(ReportDefine.overtimes, LevelId);
    }

    public void GameFocus(object[] Args)
    {
        if (Args is [bool hasFocus, ..])
            _level.GameFocus(hasFocus);
    }

    // If only flat events are sent, the caller's number takes precedence.
    private int LevelOf(LevelEvent? record, int? id) => (isUseNewReport ? record?.mode_level ?? id : id ?? record?.mode_level) ?? 0;

    private void ReportLevel<T>(T? record, Action<T> report) where T : LevelEvent
    {
        if (isUseNewReport && record is not null)
            report(record);
    }

    // Sends one event for the game and one for its mode.
    private void ReportInMode(string key)
    {
        ReportEvent(key, Game);
        if (Mode != NoMode)
            ReportEvent($"{key}_{Game}", Mode);
    }

    private void ReportLevelCount(string key, int level)
    {
        if (!Mode.EndsWith(LevelMode, StringComparison.Ordinal))
            return;
        ReportEvent($"level{key}_{Game}", $"{level}");
        OnEvenToOnlyOnce($"levelFirst{key}_{Game}", $"{level}");
    }
}
