using Brevonet;
using Diorama;
using Diorama.Ui;
using Ternalis.UI.MineGameMain;

namespace Ternalis;

/// <summary>Starts, pauses and ends levels, and returns home. The rules of a level, flying rewards, lives and offers are in separate files.</summary>
public sealed partial class GameControl : ControlBase<GameControl>
{
    private const string FocusPause = "focus";

    private float _delay;
    private Action? _delayedAction;
    private bool _isFestival;

    public GameType GameType { get; set; }
    public SceneState SceneState { get; private set; }
    public MatchProcedure matchProcedure { get; } = new();
    public bool isFocus { get; private set; } = true;
    public UiNode popUIRoot => UIModule.GetUINode(EUINode.UIPopup);
    public UiNode tipUIRoot => UIModule.GetUINode(EUINode.UITip);

    public override void OnInit()
    {
        // Must come first: no level can start without it, even if something below fails.
        matchProcedure.Init();
        Player.InitHpRecoveryTime();
        LevelMessages.Restarted.Listen(BeginAgain);
        ListenToLevel();
        LevelMessages.FocusLost.Listen(ChangeFocus);
        ShopMessages.CheckSubscription.Listen(static () => Player.RequestCheckNonComsumerBuyStatus());
        View.Resized += _places.Forget;
        App.MayClose = MayClose;
        Timers.AddEngineEverySecondTimer(false, EverySecond);
        EverySecond();
    }

    public override void Updata(float elapsed, float realElapsed)
    {
        // Time in the background doesn't count as play.
        if (App.IsFocused)
        {
            Player.TotalGameDuration += (long)(realElapsed * 1000);
            PassTime(elapsed);
        }
        CheckPopupMask();
        // The first level has no time limit: without its player, it would keep the screen on forever.
        View.KeepsAwake = GameState == GameState.Gaming && SceneState == SceneState.Game && App.IsFocused && Rules.Clock.IsTimed;
        PlayReport.Instance.Follow(GameState == GameState.Paused);
        if (_delay <= 0)
            return;

        _delay -= realElapsed;
        if (_delay > 0)
            return;
        var action = _delayedAction;
        _delayedAction = null;
        action?.Invoke();
    }

    public override void OnDispose()
    {
        View.Resized -= _places.Forget;
        App.MayClose = null;
        View.KeepsAwake = false;
    }

    /// <summary>Runs the action after some seconds of real time. Replaces an action that is still waiting.</summary>
    public void AddDelaFunc(float seconds, Action action)
    {
        _delay = seconds;
        _delayedAction = action;
        if (seconds > 0)
            return;
        _delayedAction = null;
        action();
    }

    public void ChangeBgm(bool menuMusic) =>
        Sounds.Play(AudioCompositeType.Single, menuMusic ? AudioParams.AUDIO_BGM_1 : AudioParams.AUDIO_BGM_2);

    public string GetGameState() => matchProcedure.GetState();

    // Called when windows open or close and when stars change. They don't do anything yet.
    public void OpenMask() { }
    public void CloseMask() { }
    public void ChangeStarAndSetRankData() { }

    private void EverySecond() => DataManagerPool.Instance.ChangeByRoutine(FollowClock);

    private void FollowClock()
    {
        NoAdsOffer.Update();
        FollowFestival();
        var (today, last) = (GameDay.Today, Player.LastDay);
        DailyModel.Follow(today);
        // Hunts follow the game clock, which can reach a new day later than the device's, for example after the computer was asleep.
        Activities.BeginRounds();
        if (last != today)
            PlayerMessages.DayBegan.Send();
    }

    // Updates prices when the festival starts or ends, because coupons are only valid during it.
    private void FollowFestival()
    {
        var isOpen = GameHelper.IsFestival;
        if (isOpen == _isFestival)
            return;
        _isFestival = isOpen;
        FestivalMessages.Changed.Send();
    }

    private void ChangeFocus(bool isLost)
    {
        isFocus = !isLost;
        if (isFocus)
        {
            Player.InitHpRecoveryTime();
            Resume(FocusPause);
            if (GameState == GameState.Gaming)
                Windows.Show<GameMaskUI>();
        }
        else if (SceneState == SceneState.Game)
        {
            Pause(FocusPause);
        }
    }
}
