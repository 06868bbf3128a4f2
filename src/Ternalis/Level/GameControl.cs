using Brevonet;
using Diorama;
using Diorama.Ui;
using Ternalis.UI.MineGameMain;

namespace Ternalis;

/// <summary>
/// Leads the player through levels: it starts and restarts them, ends them in a win or a loss, holds them while a window asks for it, and goes home.
/// The rules of a level, flying rewards, lives and offers have files of their own.
/// </summary>
public sealed partial class GameControl : ControlBase<GameControl>
{
    private const string FocusPause = "focus";

    private float _delay;
    private Action? _delayedAction;
    private bool _isFestival;

    public GameType GameType { get; set; }

    public SceneState SceneState { get; private set; }

    public MatchProcedure matchProcedure { get; } = new();

    /// <summary>The app has the focus.</summary>
    public bool isFocus { get; private set; } = true;

    public UiNode mainUIRoot => UIModule.GetUINode(EUINode.UIMain);
    public UiNode windowUIRoot => UIModule.GetUINode(EUINode.UIWindow);
    public UiNode popUIRoot => UIModule.GetUINode(EUINode.UIPopup);
    public UiNode tipUIRoot => UIModule.GetUINode(EUINode.UITip);

    /// <summary>Loading screens stand there, over all that can be tapped.</summary>
    public UiNode LoadUIRoot => UIModule.GetUINode(EUINode.UIAlert);

    public UiNode uiRoot => Windows.UIRoot;

    private static ActivityModel Activities => Models.Get<ActivityModel>();

    public override void OnInit()
    {
        Player.InitHpRecoveryTime();
        LevelMessages.Restarted.Listen(BeginAgain);
        ListenToLevel();
        LevelMessages.FocusLost.Listen(ChangeFocus);
        ShopMessages.CheckSubscription.Listen(CheckSubscription);
        View.Resized += _places.Forget;
        App.MayClose = MayClose;
        GameFrameEntry.GetModule<TimeModule>().AddEngineEverySecondTimer(false, EverySecond);
        EverySecond();
        matchProcedure.Init();
    }

    public override void Updata(float elapsed, float realElapsed)
    {
        // Time behind other windows is no play.
        if (App.IsFocused)
        {
            Player.TotalGameDuration += (long)(realElapsed * 1000);
            PassTime(elapsed);
        }
        CheckPopupMask();
        View.KeepsAwake = GameState == GameState.Gaming && SceneState == SceneState.Game && App.IsFocused;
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

    /// <summary>Calls after so many seconds of real time, in place of what still waits for its call.</summary>
    public void AddDelaFunc(float seconds, Action action)
    {
        _delay = seconds;
        _delayedAction = action;
        if (seconds > 0)
            return;
        _delayedAction = null;
        action();
    }

    /// <param name="menuMusic">Else that of the levels.</param>
    public void ChangeBgm(bool menuMusic) =>
        UIAudioManager.Instance.Play(AudioCompositeType.Single, menuMusic ? AudioParams.AUDIO_BGM_1 : AudioParams.AUDIO_BGM_2);

    /// <summary>The name of the state that <see cref="matchProcedure"/> is in.</summary>
    public string GetGameState() => matchProcedure.GetState();

    private void EverySecond() => DataManagerPool.Instance.ChangeByRoutine(FollowClock);

    private void FollowClock()
    {
        _noAds.Update();
        FollowFestival();
        var (today, last) = (GameDay.Today, Player.LastDay);
        DailyModel.Follow(today);
        if (last != today)
            PlayerMessages.DayBegan.Send();
    }

    /// <summary>Coupons lower prices only while it lasts.</summary>
    private void FollowFestival()
    {
        var isOpen = GameHelper.IsActivityOpen((int)ActivityCategory.Spring);
        if (isOpen == _isFestival)
            return;
        _isFestival = isOpen;
        FestivalMessages.Ended.Send();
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
