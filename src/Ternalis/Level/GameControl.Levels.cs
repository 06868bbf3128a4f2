using Brevonet;
using Ternalis.UI.MainMenu;
using Ternalis.UI.MineGameMain;

namespace Ternalis;

public sealed partial class GameControl
{
    // After the last level, boards repeat from this one on. Earlier ones are too easy for experienced players.
    private const int FirstRepeatedLevel = 41;

    public LevelRun Run { get; private set; } = new(new LevelRules(new SettingConfig())); // at home, this is the last one
    public IndentLvConfig CurIndentLvConfig => Run.Level ?? ChooseLevel(); // contents of the board; at home, of the next one
    public int CoinCollectCount { get; set; }
    public int ModelCollectCount { get; set; }
    public bool IsUseGameStarThunder { get; set; } // the player has chosen a lightning for the start

    // Back runs if the player has no lives and closes the window that offers some. The type is ignored.
    public void RestartGame(Action? back = null, GameType type = GameType.Match, bool checkHp = true)
    {
        if (checkHp && !IsRingGame && !CheckGameEnter(back))
            return;
        LevelMessages.Restarting.Send();
        LevelMessages.Restarted.Send();
    }

    /// <summary>Returns true if the player has a life. Otherwise it offers some.</summary>
    public bool CheckGameEnter(Action? back = null)
    {
        if (Player.HpValue > 0)
            return true;
        if (Player.HideVideoBtn)
        {
            Toast.Instance.Refuse("Lack of physical strength");
            back?.Invoke();
        }
        else
        {
            GetHPUI.Open(back);
        }
        return false;
    }

    public void ShowGameReadyUI()
    {
        if (SceneState == SceneState.Game)
            return;
        GameType = GameType.Match;
        Windows.Show<GameReadyUI>();
    }

    public void InitIndentLvConfig() => GameDuration = CurIndentLvConfig.duration; // resets the level's time to that of the table

    public void OnGameSuccess()
    {
        if (GameState == GameState.GameWin)
            return;

        // The player may have opened one of these just before the last toys were cleared.
        Windows.Close<BuyPropUI>();
        Windows.Close<GameSettingUI>();
        Windows.Close<StayQuitUI>();
        GameState = GameState.GameWin;
        // Bonus time that is still on its way counts now. Otherwise the win window could show more stars than were paid.
        Rules.Clock.TakeGift();
        CustomReportManager.Instance.ReportGameComplete();
        LevelMessages.Won.Send();

        PayForWin();
        ShowUIByList();
    }

    public void WinAfterAll() // the board is empty, although the time is up
    {
        GameState = GameState.Gaming;
        ViewQueneManager.Instance.Close<TimeoutUI>();
        OnGameSuccess();
    }

    public void SlotReadyToFail()
    {
        Player.EvaluateContinueLevelCount = 0;
        Activities.CurrentContinuousCount = 0;
        // The window pauses under the same name, but only some frames later.
        Pause(nameof(BackHoldUI));
        Sounds.Play(AudioParams.AUDIO_TIMEUP);
        ViewQueneManager.Instance.Show<BackHoldUI>();
        CustomReportManager.Instance.ReprotGameFail("空间不足失败");
    }

    public void OnGameTimeout()
    {
        GameState = GameState.GameTimeout;
        Player.EvaluateContinueLevelCount = 0;
        Run.HasEndedStreak = Player.MagicBoxLevel > 0;
        Player.MagicBoxLevel = 0;
        Sounds.Play(AudioParams.AUDIO_TIMEUP);
        // Report the loss now, because without videos the level restarts immediately.
        CustomReportManager.Instance.ReprotGameFail("时间不足失败");
        LevelMessages.TimedOut.Send();
    }

    public void OnAddTime() => GameState = GameState.Gaming;

    public void OnGameFail() // the player gives up a lost level, which restarts immediately
    {
        GameState = GameState.Fail;
        Player.MagicBoxLevel = 0;
        RestartGame(checkHp: false);
    }

    // The player loses the bonus cubes, but not the event's win streak, which only a full slot row ends.
    public void Quit()
    {
        if (!IsRingGame)
        {
            Player.EvaluateContinueLevelCount = 0;
            Player.MagicBoxLevel = 0;
        }
        GoBackHomeUI(true);
    }

    // Only called when the player starts the attempt. Until then he can leave, and the program can end in any way, without costing a life.
    public void PayForRun() => Run.IsPaid = !IsRingGame && Player.CurLevel != 1 && Player.ReduceHp();

    // After the table's last level, the later ones repeat in order, so another attempt gets the same board.
    public static IndentLvConfig ChooseLevel()
    {
        var levels = ConfigMgr.Instance.dicIndentLv;
        if (levels.GetValueOrDefault(Player.CurLevel) is { } level)
            return level;
        // Online tables may skip numbers.
        var first = Math.Min(FirstRepeatedLevel, levels.Count);
        IndentLvConfig[] repeated = [.. levels.Values.Where(row => row.id >= first).OrderBy(static row => row.id)];
        return repeated[Math.Max(0, Player.CurLevel - levels.Count - 1) % repeated.Length];
    }

    private static void ShowUIByList()
    {
        // The win window shows the number of levels until the next new toys.
        Player.GetNextModelLevel();
        Windows.Show<GameStarUI>().CloseAction += LevelMessages.Unmask.Send;
        Sounds.Play(AudioParams.AUDIO_WIN);
        Models.Get<PopGiftModel>().CallEvent(PopMomentType.Balance);
    }

    public void PayForWin()
    {
        if (GameHelper.IsFestival)
        {
            new Reward((PropType)GameHelper.FestivalProp, FirecrackersCount).Give();
            Models.Get<ExchangeModel>().NoteWhatIsAffordable();
        }
        new Reward(PropType.Coin, Player.CurLeveCfg.coin).Give();
        if (Player.CurLevel >= Player.MagicStartLevel)
            Player.MagicBoxLevel++;
        Player.HasFlipCards |= Player.CurLeveCfg.flipCard == 1;
        Rings.SetChangeRingLevel();
        Player.CurLevel++;
        Player.EvaluateContinueLevelCount++;
        Activities.CurrentContinuousCount++;
        Activities.CheckContinuousState();
        Player.Stars += StarCount;
        Player.GetStars(StarCount);
        GuildNetControl.I.WeekDataStarAdd(StarCount);
        Player.AddHp();
        Player.CurDayOverLevels++;
        Activities.UpdateActivityDataOfLevelUp();
    }

    // Called on a restart, before the board is reset.
    private void BeginAgain()
    {
        SceneState = SceneState.Game;
        // A ring level is reported as started immediately, which also ends the former attempt.
        if (!IsRingGame)
            PlayReport.Instance.Leave();
        // Offers of the lost attempt are no longer valid.
        ViewQueneManager.Instance.CloseAll();
        BeginRun();
        GameState = GameState.Gaming;
    }

    private void BeginRun()
    {
        Run.End();
        Run = IsRingGame ? NewRingRun() : NewRun(ChooseLevel());
        GameState = GameState.None;
        ReleaseAll();
        CoinCollectCount = ModelCollectCount = FirecrackersCount = 0;
    }

    private static LevelRun NewRun(IndentLvConfig level) =>
        new(new LevelRules(Settings, level.duration, isTimed: Player.CurLeveCfg.duration > 0, Player.freeThunder), level);
}
