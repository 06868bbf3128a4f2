/*
 * Runs the window around the board during a level. InitializeComponent finds the nodes and builds
 * the helpers, OnInitialized wires level and prop messages to them, and Begin resets them for an
 * attempt. Begin runs from OpenLater and again on the Restarted message, so state from the last
 * attempt has to be cleared there. FitBoard follows the shape of the view: it sets header and
 * list, then publishes the board's area.
 */
using System.Numerics;
using Brevonet;
using Diorama;
using Diorama.Motion;
using Diorama.Ui;
using Ternalis.UI.MainMenu;

namespace Ternalis.UI.MineGameMain;

/// <summary>Everything around the board during a level. It receives messages and passes them to its parts in the folder "Play".</summary>
public sealed class GamePlayUI : BaseUI
{
    /// <summary>
    /// The limit for the list as a row: at 175 per kind five fit, and from six on they move closer
    /// together.
    /// </summary>
    private const float WidthOfWanted = 1000;
    private const float GiftDelay = 0.4f; // seconds until the loading screen has disappeared
    private const int FullTimeBar = 300; // seconds, the same in all levels

    /// <summary>
    /// SetVideoLimit sets the limit of these kinds back to 1 whenever Begin runs.
    /// </summary>
    private static readonly VideoLimitType[] VideosPerLevel = [VideoLimitType.Notice, VideoLimitType.Back, VideoLimitType.Magnet, VideoLimitType.Clock];

    /// <summary>
    /// Player.GameArea receives the screen points in the order of this array: top, bottom, left,
    /// right, then BottomBg.
    /// </summary>
    private UiNode[] _borders = [];
    private Button _pause = null!;
    private UiNode _mask = null!;
    private UiNode _boardMask = null!;
    private Label _level = null!;
    private UiNode _header = null!;
    /// <summary>
    /// A count and not a flag, because covers can overlap: after true, true, false it is 1 and the
    /// header stays hidden in a narrow view. Every CoverHeader(true) therefore needs a matching
    /// false.
    /// </summary>
    private int _coversOfHeader;
    private UiNode _guide = null!;
    private Picture _findIcon = null!;
    private Frost _frost = null!;
    private Countdown _countdown = null!;
    private PropButtons _props = null!;
    private FirstUseTips _tips = null!;
    private UndoPrompt _undoPrompt = null!;
    private Pulse _hintPulse = null!, _undoPulse = null!;
    private LightningMeter _meter = null!;
    private WantedObjects _wanted = null!;
    private CloudSigns _clouds = null!;
    private CollectCounter _coins = null!, _finds = null!, _firecrackers = null!;
    /// <summary>
    /// True until Begin has run once in this window; restarts then report their own start instead
    /// of explaining new props.
    /// </summary>
    private bool _isFirstAttempt = true;

    public GamePlayUI() => UINode = EUINode.UIMain;

    /// <summary>
    /// Nodes are found by name, so names here and in the layout must agree. The order matters as
    /// well: _props is passed to _tips and _undoPrompt, and _findIcon to _finds.
    /// </summary>
    public override void InitializeComponent()
    {
        _borders = [Get("BorderTop"), Get("BorderBottom"), Get("BorderLeft"), Get("BorderRight"), Get("BottomBg")];
        (_header, _pause, _level, _guide) = (Get("Header"), Get<Button>("BtnPause"), Get<Label>("TxtLevel"), Get("Guide"));
        _findIcon = Get<Picture>("ImgModelCollect");
        (_mask, _boardMask) = (Get("Mask"), Get("Citie_Mask"));

        _frost = sceneObject.Add(new Frost(Get("Frost")));
        _countdown = sceneObject.Add(new Countdown(this, FullTimeBar));
        sceneObject.Add(new TimeGift(this));
        sceneObject.Add(new FallingSign(this));
        _clouds = sceneObject.Add(new CloudSigns(this));
        _meter = sceneObject.Add(new LightningMeter(this));
        _props = new PropButtons(this);
        _tips = new FirstUseTips(_props, Get("PnlTarget"));
        _undoPrompt = new UndoPrompt(this, _props.Undo);
        _hintPulse = Get("NoticeIcon").Add(new Pulse(Get("topTipCycle")));
        _undoPulse = Get("BackIcon").Add(new Pulse(Get("topBackCycle")));
        _wanted = new WantedObjects(Get("PnlTarget"), Get("TargetItem"), WidthOfWanted);
        _coins = new CollectCounter(Get("PnlCoinCollect"), Get<Picture>("ImgCoinCollect"), Get<Label>("TxtCoinCollectNum"));
        _finds = new CollectCounter(Get("PnlCollect"), _findIcon, Get<Label>("TxtCollectNum"));
        _firecrackers = new CollectCounter(Get("PnlFirecrackers"), Get<Picture>("ImgFirecracker"), Get<Label>("TxtFirecrackers"));
    }

    public override void OnInitialized()
    {
        // Method groups such as _meter.ShowTip bind to the object that the field holds now, so
        // InitializeComponent must have filled the helper fields before.
        ListenToLevel();
        ListenToProps();
        View.MayBeWide = true;
        sceneObject.Add(new ViewShape());
        View.Resized += FitBoard;
        _pause.AddClick(onClickPause);
        SetMask(false);
        // The first fit is made by hand; the Resized handler takes care of later changes.
        FitBoard();
    }

    public override void Refresh() => _level.Text = $"{Texts.Get("Level")} {Player.CurLevel}";

    public override void OpenLater()
    {
        // Has to come before the delayed clock message, so that the message meets an attempt that
        // is already set up.
        Begin();
        if (Player.USE_CLOCK)
            Delay.Call(GameControl.I.Run, GiftDelay, () => PropMessages.UseClock.Send(new PropWish(IsFree: false)));
        HomeMessages.Loaded.Send();
    }

    public override void CloseBefore()
    {
        // The helpers are null until InitializeComponent has run, so a window that isn't bound
        // skips them.
        if (IsBound)
        {
            _frost.Remove();
            _wanted.Clear();
            View.MayBeWide = false;
        }
        base.CloseBefore();
    }

    public override void Dispose()
    {
        // Ends the subscription from OnInitialized; otherwise a later resize would still call
        // FitBoard on the disposed window.
        View.Resized -= FitBoard;
        base.Dispose();
    }

    public void onClickPause()
    {
        // In any other state a tap neither opens the settings nor sends a report.
        if (GameControl.I.GameState != GameState.Gaming)
            return;
        ViewQueneManager.Instance.Show<GameSettingUI>();
        CustomReportManager.Instance.ReportGameSetting();
    }

    public void OnGameTimeout(object[] args)
    {
        // Without video buttons there is nothing to offer, so the level fails at once.
        if (Player.HideVideoBtn)
            GameControl.I.OnGameFail();
        else
            ViewQueneManager.Instance.Show<TimeoutUI>();
    }

    /// <summary>
    /// Only a first argument that is the bool true starts the clock; null, an empty array or
    /// another first value sends false.
    /// </summary>
    public void SetGameTimeRunning(object[] args) => LevelMessages.RunClock.Send(args is [true, ..]); // without pausing the level

    public void Refresh_Custom(object[] args)
    {
        _pause.Active = Player.CurLevel != 1;
        Player.FullMaxHP();
        HomeMessages.Loaded.Send();
    }

    // Level, time and pause button make room for something else. In a wide view, they are beside it and stay.
    public void CoverHeader(bool cover)
    {
        // Counted even before the window is bound; FitBoard applies the sum during OnInitialized.
        _coversOfHeader += cover ? 1 : -1;
        if (IsBound)
            FitHeader();
    }

    public void ShowFirecrackers() => _firecrackers.Receive(GameControl.I.FirecrackersCount, PlaceOfFind());

    public void SetTipRevive(bool visible) => _undoPrompt.Show(visible);

    public void SetVideoLimit() // resets the limits per level; those per day continue
    {
        foreach (var kind in VideosPerLevel)
            Player.SetVideoLimit(kind, 1, perDay: false, reset: true);
    }

    public Vector3 GetClockPos() => Get("ImgClock").Middle;

    public void playStarEffect_Thunder(Vector3 position) => GameControl.I.PlayStarEffect( // from a position in this window
        "Fly/ThunderStar", 1, sceneObject, sceneObject.ToWorld(position), _meter.Icon.Middle, onEach: () => _meter.Icon.ShakePlace(0.4f, 5), pathType: 1);

    private void ListenToLevel()
    {
        Listen(LevelMessages.Restarted, Begin);
        // Refresh_Custom and OnGameTimeout don't read their arguments, so an empty array is
        // enough.
        Listen(LevelMessages.Restarting, () => Refresh_Custom([]));
        Listen(LevelMessages.TimedOut, () => OnGameTimeout([]));
        Listen(LevelMessages.Mask, () => SetMask(true));
        Listen(LevelMessages.Unmask, () => SetMask(false));
        Listen(LevelMessages.CoverBoard, () => _boardMask.Active = true);
        Listen(LevelMessages.UncoverBoard, () => _boardMask.Active = false);
        Listen(LevelMessages.Teach, Lead);
        Listen(PropMessages.ExplainLightning, _meter.ShowTip);
        Listen(LevelMessages.ShowCleared, _wanted.Count);
        Listen(LevelMessages.CoinFound, () => _coins.Receive(GameControl.I.CoinCollectCount, PlaceOfFind()));
        Listen(LevelMessages.FindTaken, () => _finds.Receive(GameControl.I.ModelCollectCount, PlaceOfFind()));
    }

    private void ListenToProps()
    {
        // A change of one prop redraws all four buttons.
        Listen(PropMessages.Changed, _ => _props.Refresh());
        Listen(PropMessages.UsedFree, _props.OnFreeUse);
        Listen(PropMessages.FanRests, _props.ShowFanRest);
        Listen(PropMessages.OfferUndo, _undoPrompt.Begin);
        Listen(LevelMessages.Revived, () => _undoPrompt.Show(false));
        Listen(LevelMessages.UndoRefused, _undoPrompt.Refuse);
        Listen(LevelMessages.UndoBought, _props.UseUndo);
        Listen(PropMessages.ExplainNew, _tips.ExplainNew);
        Listen(PropMessages.ExplainUndo, _tips.ExplainUndo);
        // Lock and player setting are read when the message arrives, not afterwards. A message
        // with false stops the pulse whatever they are.
        Listen(PropMessages.PromptHint, isOn => _hintPulse.Play(isOn && !_props.Hint.IsLocked && Player.NoticeTipBool));
        Listen(PropMessages.PromptUndo, isOn => _undoPulse.Play(isOn && !_props.Undo.IsLocked));
    }

    private void Begin()
    {
        Player.HasPlayedGame = true;
        // The first level hides the pause button and shows the guide.
        _pause.Active = Player.CurLevel != 1;
        _guide.Active = Player.CurLevel == 1;
        Refresh();
        _frost.End();
        _meter.Begin();
        _props.Begin();
        // Also makes the undo button touchable again, in case the last attempt ended while the
        // prompt was up.
        _undoPrompt.Show(false);
        SetVideoLimit();
        GameControl.I.Run.Rules.Clock.IsRunning = true;
        _countdown.Begin();
        _clouds.Begin();
        // Everything has to be cleared in the first level, so there is no list.
        if (Player.CurLevel == 1)
            _wanted.Clear();
        else
            _wanted.Build();
        _coins.Hide();
        _finds.Hide();
        _firecrackers.Hide();
        if (Activities.IsOpenModelCollect())
            _findIcon.ShowFind();

        // The controller has already reported the start.
        if (_isFirstAttempt)
            PropMessages.ExplainNew.Send();
        else
            PlayReport.Instance.StartWhenFree(CustomReportManager.Instance.ReportGameStart);
        _isFirstAttempt = false;
    }

    private void SetMask(bool visible)
    {
        // The pause button only changes its look here; onClickPause decides by the game state
        // whether a tap counts.
        _mask.Active = visible;
        _pause.Look = visible ? Look.Grey : Look.Plain;
    }

    /// <summary>
    /// Goes through this window's local coordinates: FindPlace becomes a position in the window,
    /// and ToWorld turns that into the world position which the three counters receive.
    /// </summary>
    private Vector3 PlaceOfFind() => sceneObject.ToWorld(GamePlayMono.CalWorldPositionToLocalRect(sceneObject, GameControl.I.Run.FindPlace));

    /// <summary>
    /// A lesson that comes again initialises the existing LevelOneLead instead of adding a second
    /// one.
    /// </summary>
    private void Lead(FirstLesson lesson)
    {
        (sceneObject.Get<LevelOneLead>() ?? sceneObject.Add(new LevelOneLead())).Init(lesson.Board, lesson.Camera, _boardMask);
        Player.UseStart = false;
    }

    private void FitBoard()
    {
        FitHeader();
        _wanted.IsColumn = View.IsWide;
        _tips.Follow().Watch();
        // Stored before the two messages go out, so that their receivers find the new area and not
        // the one from before the resize.
        Player.GameArea = [.. _borders.Select(border => UiRoot.ToScreen(border.Position))];
        BoardMessages.Fit.Send();
        BoardMessages.FitPanel.Send(0);
    }

    private void FitHeader() => _header.Active = View.IsWide || _coversOfHeader == 0;
}
