/*
 * Measures how long the game and its current mode are played, and reports starts, mode changes and
 * time slices. StartMineGame starts the game timer and StartGameModel restarts the mode timer;
 * OnFrame advances both, and they call ReportGameSlice and ReportModeSlice with whole seconds.
 * Those read Game and Mode only at that moment, so a timer must be stopped before the names
 * change. Pausing and leaving the game also report the seconds measured so far.
 */
using Brevonet;
using Diorama;
using VyrSDK.NewReport.JsonProperties;

namespace VyrSDK;

public sealed partial class ReportManager
{
    private const string NoMode = "None";

    private readonly Timer _gameTimer;
    private readonly Timer _modeTimer;

    public ReportManager()
    {
        _gameTimer = new Timer(ReportGameSlice);
        _modeTimer = new Timer(ReportModeSlice);
        _level = new LevelReport(this);
    }

    public void StartMineGame()
    {
        // Has to come first, because ReportStart reads the stored data.
        CashDataUtility.Load();
        OnEvenToOnlyOnce(ReportDefine.playpeople, Game);
        if (isUseNewReport)
            ReportStart();
        _gameTimer.Start();
    }

    public void StartGameModel(MineGameModel mineGameModel) => StartGameModel(mineGameModel.ToString());

    public void StartGameModel(string mineGameModel)
    {
        if (string.IsNullOrEmpty(mineGameModel))
        {
            CLog.Error("切换模式失败，模式名称为空字符串");
            return;
        }

        if (Mode != NoMode)
            CLog.ReportLog($"离开模式[{Mode}]");
        // Stopping reports the old mode's last seconds through ReportModeSlice, which reads Mode.
        // After the assignments below, they would count for the new mode.
        _modeTimer.Stop();
        var isKnown = Enum.TryParse<MineGameModel>(mineGameModel, out var mode);
        if (!isKnown)
            CLog.ReportLog($"不属于正常模式：[{mineGameModel}]");
        // A name outside the enum becomes Customize here, but the reports keep its full text
        // through mineGameModelName.
        AppSetting.mineGameModel = isKnown ? mode : MineGameModel.Customize;
        AppSetting.mineGameModelName = mineGameModel;
        OnEvenToOnlyOnce(ReportDefine.playpeopleGameModel + Game, mineGameModel);
        var start = GetNewReportJsonData<mode_start>();
        start.mode_name = mineGameModel;
        OnNewEvent(start);
        AdsManager.Instance.GameName = $"{Game},{mineGameModel}";
        CLog.ReportLog($"开始模式[{mineGameModel}]");
        // In NoMode the timer stays stopped, so this time counts for the game only.
        if (mineGameModel != NoMode)
            _modeTimer.Start();
    }

    public void ReportGameStartTimes()
    {
        // The flag is 0 until the first start has been reported; it is then saved as 1, and later
        // starts use the other label prefix.
        var isFirst = GlobalData.IsFirstStart == 0;
        ReportEvent("OpenTime", $"{(isFirst ? ReportDefine.FirsStartGametimes : ReportDefine.StartGametimes)}{(int)Clock.RealNow}");
        if (!isFirst)
            return;
        GlobalData.IsFirstStart = 1;
        UserDataPrefs.OnSave();
    }

    public void ReportGamePlayTime(int times) { } // the time is measured here

    public void MineGameExitLogic(object[] Args)
    {
        _gameTimer.Stop();
        _modeTimer.Stop();
        _level.Stop();
        RemoveGameModeTimers();
    }

    public void GamePause(object[] Args)
    {
        // The event's first argument must be a bool; anything else is ignored.
        if (Args is not [bool isPaused, ..])
            return;
        foreach (var timer in (ReadOnlySpan<Timer>)[_gameTimer, _modeTimer])
        {
            if (isPaused)
                timer.Pause();
            else
                timer.Continue();
        }
        _level.GamePause(isPaused);
    }

    private void ReportStart()
    {
        var known = CashDataUtility.SDKGlobalCashData;
        var start = GetNewReportJsonData<start>();
        // Read before the next line overwrites it with the current game.
        start.game_name_last = known.lastGameName;
        known.lastGameName = Game;
        if (!known.GameIsplayed.Contains(Game))
            known.GameIsplayed.Add(Game);
        var first = GetNewReportJsonData<start_first>();
        // Counts different games including the current one, which was added above: after A, B and
        // A again it is 2.
        first.game_total = known.GameIsplayed.Count;
        OnNewEventOnlyOnce(first);
        OnNewEvent(start);
        CashDataUtility.SaveGlobalCashData();
    }

    private void ReportGameSlice(int seconds)
    {
        // Flat events take milliseconds and records take seconds: a slice of 30 is sent as 30000
        // here and as 30 below.
        ReportGameTimes(ReportDefine.playtime, seconds * 1000, Game);
        var gaming = GetNewReportJsonData<gaming>();
        gaming._duration = seconds;
        OnNewEvent(gaming);
    }

    private void ReportModeSlice(int seconds)
    {
        var gaming = GetNewReportJsonData<mode_gaming>();
        (gaming.mode_name, gaming._duration) = (Mode, seconds);
        OnNewEvent(gaming);
        ReportGameTimes(ReportDefine.playtimeGameModel + Game, seconds * 1000, Mode);
    }
}
