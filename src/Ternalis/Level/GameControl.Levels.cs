using Brevonet;
using Ternalis.UI.MainMenu;
using Ternalis.UI.MineGameMain;

namespace Ternalis;

/// <summary>The way through a level.</summary>
public sealed partial class GameControl
{
    /// <summary>The first levels are made for learning and don't come again.</summary>
    private const int FirstRepeatedLevel = 10;

    /// <summary>The present attempt; a dead one at home.</summary>
    public LevelRun Run { get; private set; } = new();

    /// <summary>What lies on the board in this attempt.</summary>
    public IndentLvConfig CurIndentLvConfig => Run.Level ??= ChooseLevel();

    /// <summary>Seconds that the level lasts.</summary>
    public int GameDuration { get; set; }

    /// <summary>Seconds left.</summary>
    public int GameProgressTime { get; set; }

    /// <summary>What was collected in this attempt.</summary>
    public int CoinCollectCount { get; set; }
    public int ModelCollectCount { get; set; }

    /// <summary>Groups of each kind that are still to be cleared.</summary>
    public Dictionary<string, int> CleanModelDic { get; } = [];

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
        if (checkHp && !CheckGameEnter(back))
            return;
        MsgDispatcher.SendMessage(GameEvent.Refresh_Game);
        MsgDispatcher.SendMessage(GameEvent.RestartGame);
    }

    /// <summary>Whether there is a life to start with. If not, the player is offered some.</summary>
    public bool CheckGameEnter(Action? back = null)
    {
        if (Player.HpValue > 0)
            return true;
        if (Player.HideVideoBtn)
        {
            Toast.Instance.Show("Lack of physical strength");
            back?.Invoke();
        }
        else
        {
            Windows.Show<GetHPUI>(0, back);
        }
        return false;
    }

    /// <summary>Not over a level that has begun meanwhile.</summary>
    public void ShowGameReadyUI()
    {
        if (SceneState == SceneState.Game)
            return;
        GameType = GameType.Match;
        Windows.Show<GameReadyUI>();
    }

    /// <summary>Chooses what this attempt is about, unless that is done.</summary>
    public void InitIndentLvConfig() => GameDuration = CurIndentLvConfig.duration;

    /// <summary>All targets are cleared.</summary>
    public void OnGameSuccess()
    {
        if (_state == GameState.GameWin)
            return;

        _winStars = CountWinStars();
        if (GameState == GameState.Paused)
        {
            Windows.Close<BuyPropUI>();
            Windows.Close<GameSettingUI>();
        }
        GameState = GameState.GameWin;
        CustomReportManager.Instance.ReportGameComplete();
        MsgDispatcher.SendMessage(GameEvent.OnGameSuccess);

        PayForWin();
        ShowUIByList();
    }

    /// <summary>The slot row is full.</summary>
    public void SlotReadyToFail()
    {
        Player.EvaluateContinueLevelCount = 0;
        Activities.CurrentContinuousCount = 0;
        // The window holds the clock under the same name, but takes some frames to come.
        Pause(nameof(BackHoldUI));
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
        MsgDispatcher.SendMessage(GameEvent.OnGameTimeout);
        CustomReportManager.Instance.ReprotGameFail("时间不足失败");
    }

    /// <summary>Time was bought.</summary>
    public void OnAddTime() => GameState = GameState.Gaming;

    /// <summary>The player gives up a lost level, which begins again at once.</summary>
    public void OnGameFail()
    {
        GameState = GameState.Fail;
        EndStreaks();
        RestartGame(checkHp: false);
    }

    /// <summary>The player has given a level up, one way or the other.</summary>
    public void EndStreaks()
    {
        Player.EvaluateContinueLevelCount = 0;
        Player.MagicBoxLevel = 0;
        Activities.CurrentContinuousCount = 0;
    }

    /// <summary>The player turned away before the new attempt had begun: it costs nothing.</summary>
    public void GiveLifeBack()
    {
        if (Run.IsPaid)
            Player.AddHp();
        Run.IsPaid = false;
    }

    /// <summary>Beyond the table, any of its later levels.</summary>
    private static IndentLvConfig ChooseLevel()
    {
        var levels = ConfigMgr.Instance.dicIndentLv;
        return levels.GetValueOrDefault(Player.CurLevel)
            ?? RandomHelper.Random<IndentLvConfig>([.. levels.Values.Where(level => level.id >= Math.Min(FirstRepeatedLevel, levels.Count))]);
    }

    private static void ShowUIByList()
    {
        Windows.Show<GameStarUI>(true).CloseAction += () => MsgDispatcher.SendMessage(GameEvent.GamePlay_CloseMask);
        UIAudioManager.Instance.Play(AudioCompositeType.Parallel, AudioParams.AUDIO_WIN);
        RaiseOffers("Balance");
    }

    private void PayForWin()
    {
        if (GameHelper.IsActivityOpen((int)ActivityCategory.Spring))
            Player.AddProp(GameHelper.FestivalProp, FirecrackersCount);
        Player.CoinChange(true, Player.CurLeveCfg.coin);
        if (Player.CurLevel >= Player.MagicStartLevel)
            Player.MagicBoxLevel++;
        Player.CurLevel++;
        Player.EvaluateContinueLevelCount++;
        Activities.CurrentContinuousCount++;
        Activities.CheckContinuousState();
        Player.Stars += StarCount;
        Player.AddHp();
        Player.CurDayOverLevels++;
        Activities.UpdateActivityDataOfLevelUp(GetWinStarCount());
    }

    /// <summary>Hears of a restart before the board does.</summary>
    private void BeginAgain(object[] args)
    {
        SceneState = SceneState.Game;
        // Offers of the lost attempt mean nothing in the new one.
        ViewQueneManager.Instance.CloseAll();
        BeginRun();
        GameState = GameState.Gaming;
    }

    private void BeginRun()
    {
        Run.End();
        Run = new LevelRun();
        _winStars = 0;
        _state = GameState.None;
        ReleaseAll();
        ResetCombo();
        CoinCollectCount = ModelCollectCount = FirecrackersCount = 0;
        Run.IsPaid = Player.CurLevel != 1 && Player.ReduceHp();
        InitIndentLvConfig();
        GameProgressTime = GameDuration;
    }
}
