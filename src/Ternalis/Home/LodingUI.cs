using System.Numerics;
using Brevonet;
using Brevonet.Console;
using Diorama;
using Diorama.Content;
using Diorama.Motion;
using Diorama.Ui;

namespace Ternalis.UI.MineGameMain;

/// <summary>Covers the screen until the next one is ready.</summary>
public sealed class LodingUI : BaseUI
{
    private const int FirstLoading = 0;
    private const int Purchase = 1;
    private const float SecondsAfterLast = 2;
    private const float HardlySeen = 0.01f;
    private const float FadeTime = 0.25f;

    // Seconds before the loading ring appears. Most levels load faster, and it would only flash.
    private const float RingDelay = 0.4f;

    // Range of the bar's animation. Its length is fixed, independent of the actual loading time.
    private const float FirstStep = 0.1f;
    private const float LastStep = 0.9f;
    private const float UsualTime = 1.5f;

    // A level's toys fall for this time before they are uncovered. They would be seen hanging in the air otherwise.
    private const float TumbleTime = 0.35f;
    private const float TumbleSpeed = 4; // time runs faster meanwhile, so that the player hardly waits

    private static readonly Vector3 Turn = new(0, 0, 180);

    // Like HomeMessages.Loaded, but with an optional text for the log.
    private static readonly Message<object[]> Loaded = new(GameEvent.CloseLodingUI_Fill);

    private Picture _fill = null!;
    private Label _text = null!;
    private Tween? _usualProgress;
    private bool _isFull;

    public LodingUI()
    {
        UINode = EUINode.UIAlert;
        // The next screen may be ready before this window is, so it listens from the start.
        Listen(Loaded, Finish);
        Listen(HomeMessages.CloseLoading, CloseSelf);
        Listen(HomeMessages.Loading, share =>
        {
            _usualProgress?.End();
            ShowProgress(share);
        });
    }

    private static bool HasHeap => GameControl.I is { SceneState: SceneState.Game, GameType: GameType.Match };

    public static LodingUI Open() => Show<LodingUI>([]); // between home and a level

    public static LodingUI OpenAtStart() => Show<LodingUI>([FirstLoading]); // with a progress bar

    public static LodingUI OpenForPurchase() => Show<LodingUI>([Purchase]);

    public override void InitializeComponent() => (_fill, _text) = (Get<Picture>("Fill"), Get<Label>("LoadingText"));

    // On the way to a level, it is placed below the window that started the level, which is still closing.
    public override void OpenBefore()
    {
        if (args is [])
            MoveTo(EUINode.UIWindow);
    }

    public override void OnInitialized()
    {
        if (args is [FirstLoading, ..])
        {
            Get("LoadBG").Active = true;
            Assets.Load<Sprite>("textures/loading", toys => Show(toys, Get<Picture>("Toys")));
            _usualProgress = Tweens.Number(FirstStep, LastStep, UsualTime, ShowProgress, sceneObject);
            return;
        }
        if (args is [Purchase, ..])
            Get("RotateMask").Opacity = HardlySeen;
        else
        {
            // The home screen uses the same picture, so it is already in memory.
            Show(Assets.Now<Sprite>("textures/home"), Get<Picture>("RotateMask"));
            foreach (var sign in new[] { Get("Shade"), Get("Ring") })
                sign.Fade(0, FadeTime).From().After(RingDelay).On(TimeKind.Real);
        }
        Get("RotateBG").Active = true;
        Get("RotateImg").TurnBy(Turn, 1).With(Ease.Linear).Repeat(-1).On(TimeKind.Real);
    }

    private static void Show(Sprite? sprite, Picture picture)
    {
        if (picture.IsAlive)
            (picture.Sprite, picture.Color) = (sprite, Rgba.Hex("#FFFFFF"));
    }

    private void ShowProgress(float share)
    {
        if (!IsBound)
            return;
        _fill.Fill = share;
        _text.Text = $"loading {(int)(share * 100)}%";
        if (share == 1)
            TimeUtil.SequenceCallBack(SecondsAfterLast, CloseSelf).OwnedBy(sceneObject);
    }

    // Shows the full bar for two frames before closing.
    private void Finish(object[] args)
    {
        NLogger.Log(args.Length > 0 ? $"关闭了Lodding 参数信息为{args[0]}" : "关闭了Lodding 参数信息为空");
        if (!IsBound)
        {
            CloseSelf();
            return;
        }
        // A level that restarts behind the loading screen is ready twice.
        if (_isFull)
            return;
        _isFull = true;
        _usualProgress?.End();
        _fill.Fill = 1;
        _text.Text = "100%";
        Routine.Run(async stop =>
        {
            if (this.args is [] && HasHeap)
                await Tumble(stop);
            await Wait.Frame(stop);
            await Wait.Frame(stop);
            LeavePicture();
            CloseSelf();
        }, sceneObject);
    }

    private static async Task Tumble(CancellationToken stop)
    {
        var (usual, fast) = (Clock.Scale, Clock.Scale * TumbleSpeed);
        Clock.Scale = fast;
        try
        {
            await Wait.Seconds(TumbleTime / TumbleSpeed, TimeKind.Real, stop);
        }
        finally
        {
            // Keeps a pause that began meanwhile.
            if (Clock.Scale == fast)
                Clock.Scale = usual;
        }
    }

    // Fades out the picture after closing the window, so that the next screen already receives taps.
    private void LeavePicture()
    {
        var picture = sceneObject;
        picture.SetParent(picture.Parent!.Parent);
        picture.Touchable = false;
        picture.Fade(0, FadeTime).On(TimeKind.Real).Then(picture.Destroy);
    }
}
