using Brevonet;
using Ternalis.UI.MainMenu;
using Ternalis.UI.MineGameMain;

namespace Ternalis;

/// <summary>The way through a level.</summary>
public sealed partial class GameControl
{
    /// <summary>After the last level the boards from this one on come again. The ones before are too easy for players who have come so far.</summary>
    private const int FirstRepeatedLevel = 41;

    /// <summary>The present attempt. At home it is the last one, which has ended.</summary>
    public LevelRun Run { get; private set; } = new(new LevelRules(new SettingConfig()));

    /// <summary>What lies on the board in this attempt.</summary>
    public IndentLvConfig CurIndentLvConfig => Run.Level ?? ChooseLevel();

    /// <summary>What was collected in this attempt.</summary>
    public int CoinCollectCount { get; set; }
    public int ModelCollectCount { get; set; }

    /// <summary>The player has chosen a thunder for the start.</summary>
    public bool IsUseGameStarThunder { get; set; }

    /// <summary>Reading it clears it.</summary>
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

    /// <summary>The same level once more, on the board.</summary>
    /// <param name="back">Runs when the player has no life and leaves the window that offers some.</param>
    /// <param name="type">Not read.</param>
    public void RestartGame(Action? back = null, GameType type = GameType.Match, bool checkHp = true)
    {
        if (checkHp && !IsRingGame && !CheckGameEnter(back))
            return;
        LevelMessages.Restarting.Send();
        LevelMessages.Restarted.Send();
    }

    /// <summary>Whether there is a life to start with. If not, the player is offered some.</summary>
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

    /// <summary>Opens the window before a level, unless a level has begun meanwhile.</summary>
    public void ShowGameReadyUI()
    {
        if (SceneState == SceneState.Game)
            return;
        GameType = GameType.Match;
        Windows.Show<GameReadyUI>();
    }

    /// <summary>Sets the time that the level lasts to that of its table.</summary>
    public void InitIndentLvConfig() => GameDuration = CurIndentLvConfig.duration;

    /// <summary>All targets are cleared.</summary>
    public void OnGameSuccess()
    {
        if (GameState == GameState.GameWin)
            return;

        // The player may have opened one of these just before the last objects were cleared.
        Windows.Close<BuyPropUI>();
        Windows.Close<GameSettingUI>();
        Windows.Close<StayQuitUI>();
        GameState = GameState.GameWin;
        CustomReportManager.Instance.ReportGameComplete();
        LevelMessages.Won.Send();

        PayForWin();
        ShowUIByList();
    }

    /// <summary>The time is up, but nothing is left on the board.</summary>
    public void WinAfterAll()
    {
        GameState = GameState.Gaming;
        ViewQueneManager.Instance.Close<TimeoutUI>();
        OnGameSuccess();
    }

    /// <summary>The slot row is full.</summary>
    public void SlotReadyToFail()
    {
        Player.EvaluateContinueLevelCount = 0;
        Activities.CurrentContinuousCount = 0;
        // The window pauses under the same name when it opens, but that takes some frames.
        Pause(nameof(BackHoldUI));
        UIAudioManager.Instance.Play(AudioCompositeType.Parallel, AudioParams.AUDIO_TIMEUP);
        ViewQueneManager.Instance.Show<BackHoldUI>();
        CustomReportManager.Instance.ReprotGameFail("空间不足失败");
    }

    /// <summary>The clock has run out.</summary>
    public void OnGameTimeout()
    {
        GameState = GameState.GameTimeout;
        Player.EvaluateContinueLevelCount = 0;
        Player.MagicBoxLevel = 0;
        UIAudioManager.Instance.Play(AudioCompositeType.Parallel, AudioParams.AUDIO_TIMEUP);
        // Without videos the level begins again at once: its end has to be told before.
        CustomReportManager.Instance.ReprotGameFail("时间不足失败");
        LevelMessages.TimedOut.Send();
    }

    /// <summary>Time was bought.</summary>
    public void OnAddTime() => GameState = GameState.Gaming;

    /// <summary>The player gives up a lost level, which begins again at once.</summary>
    public void OnGameFail()
    {
        GameState = GameState.Fail;
        Player.MagicBoxLevel = 0;
        RestartGame(checkHp: false);
    }

    /// <summary>The player leaves a level that is not over. The event's streak of wins goes on: only a full row ends it.</summary>
    public void Quit()
    {
        if (!IsRingGame)
        {
            Player.EvaluateContinueLevelCount = 0;
            Player.MagicBoxLevel = 0;
        }
        GoBackHomeUI(true);
    }

    /// <summary>The player turned away before the new attempt had begun: it costs nothing.</summary>
    public void GiveLifeBack()
    {
        if (Run.IsPaid)
            Player.AddHp();
        Run.IsPaid = false;
    }

    /// <summary>After the table's last level its later ones come again in their order, so that another attempt meets the same board.</summary>
    public static IndentLvConfig ChooseLevel()
    {
        var levels = ConfigMgr.Instance.dicIndentLv;
        var first = Math.Min(FirstRepeatedLevel, levels.Count);
        return levels.GetValueOrDefault(Player.CurLevel) ?? levels[first + (Player.CurLevel - levels.Count - 1) % (levels.Count - first + 1)];
    }

    private static void ShowUIByList()
    {
        // Needed by the win window, which shows how many levels are left until the next new objects.
        Player.GetNextModelLevel();
        Windows.Show<GameStarUI>().CloseAction += LevelMessages.Unmask.Send;
        UIAudioManager.Instance.Play(AudioCompositeType.Parallel, AudioParams.AUDIO_WIN);
        Models.Get<PopGiftModel>().CallEvent(PopMomentType.Balance);
    }

    /// <summary>What a won level brings, apart from its windows.</summary>
    public void PayForWin()
    {
        if (GameHelper.IsActivityOpen((int)ActivityCategory.Spring))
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

    /// <summary>Hears of a restart before the board does.</summary>
    private void BeginAgain()
    {
        SceneState = SceneState.Game;
        // A ring level is reported as begun at once, which also ends the former attempt.
        if (!IsRingGame)
            PlayReport.Instance.Leave();
        // Offers of the lost attempt mean nothing in the new one.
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
