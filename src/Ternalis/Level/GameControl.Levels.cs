using Brevonet;
using Ternalis.UI.MainMenu;
using Ternalis.UI.MineGameMain;

namespace Ternalis;

public sealed partial class GameControl
{
    // After the last level, boards repeat from this one on. Earlier ones are too easy for experienced players.
    private const int FirstRepeatedLevel = 41;

    /// <summary>The current attempt. At home, this is the last one.</summary>
    public LevelRun Run { get; private set; } = new(new LevelRules(new SettingConfig()));

    /// <summary>Contents of the board in this attempt.</summary>
    public IndentLvConfig CurIndentLvConfig => Run.Level ?? ChooseLevel();

    /// <summary>Number of objects collected in this attempt.</summary>
    public int CoinCollectCount { get; set; }
    public int ModelCollectCount { get; set; }

    /// <summary>True if the player has chosen a lightning for the start.</summary>
    public bool IsUseGameStarThunder { get; set; }

    /// <summary>Reading it resets it to false.</summary>
    public bool IsFailPrepare
    {
        get
        {
            var value = field;
            field = false;
            return value;
        }
        set;
    }

    /// <summary>Restarts the level on the board.</summary>
    /// <param name="back">Runs if the player has no lives and closes the window that offers some.</param>
    /// <param name="type">Ignored.</param>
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

    /// <summary>Opens the window before a level, unless a level has already started.</summary>
    public void ShowGameReadyUI()
    {
        if (SceneState == SceneState.Game)
            return;
        GameType = GameType.Match;
        Windows.Show<GameReadyUI>();
    }

    /// <summary>Resets the level's time to that of the table.</summary>
    public void InitIndentLvConfig() => GameDuration = CurIndentLvConfig.duration;

    public void OnGameSuccess()
    {
        if (GameState == GameState.GameWin)
            return;

        // The player may have opened one of these just before the last toys were cleared.
        Windows.Close<BuyPropUI>();
        Windows.Close<GameSettingUI>();
        Windows.Close<StayQuitUI>();
        GameState = GameState.GameWin;
        CustomReportManager.Instance.ReportGameComplete();
        LevelMessages.Won.Send();

        PayForWin();
        ShowUIByList();
    }

    /// <summary>Wins the level if the board is empty although the time is up.</summary>
    public void WinAfterAll()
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
        Player.MagicBoxLevel = 0;
        Sounds.Play(AudioParams.AUDIO_TIMEUP);
        // Report the loss now, because without videos the level restarts immediately.
        CustomReportManager.Instance.ReprotGameFail("时间不足失败");
        LevelMessages.TimedOut.Send();
    }

    /// <summary>Called after the player has bought time.</summary>
    public void OnAddTime() => GameState = GameState.Gaming;

    /// <summary>The player gives up a lost level. It restarts immediately.</summary>
    public void OnGameFail()
    {
        GameState = GameState.Fail;
        Player.MagicBoxLevel = 0;
        RestartGame(checkHp: false);
    }

    /// <summary>The player leaves an unfinished level. He loses the bonus cubes, but not the event's win streak, which only a full slot row ends.</summary>
    public void Quit()
    {
        if (!IsRingGame)
        {
            Player.EvaluateContinueLevelCount = 0;
            Player.MagicBoxLevel = 0;
        }
        GoBackHomeUI(true);
    }

    /// <summary>Returns the life if the player leaves before the new attempt has started.</summary>
    public void GiveLifeBack()
    {
        if (Run.IsPaid)
            Player.AddHp();
        Run.IsPaid = false;
    }

    /// <summary>After the table's last level, the later ones repeat in order, so another attempt gets the same board.</summary>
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

    /// <summary>Gives the rewards of a won level, without opening windows.</summary>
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
        Activities.UpdateActivityDataOfLevelUp(GetWinStarCount());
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
        Run.IsPaid = !IsRingGame && Player.CurLevel != 1 && Player.ReduceHp();
    }

    private static LevelRun NewRun(IndentLvConfig level) =>
        new(new LevelRules(Settings, level.duration, isTimed: Player.CurLeveCfg.duration > 0, Player.freeThunder), level);
}
