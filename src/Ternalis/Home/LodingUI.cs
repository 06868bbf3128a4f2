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

    /// <summary>Most levels are there sooner, and the ring would only flash.</summary>
    private const float RingDelay = 0.4f;

    /// <summary>The bar runs from the first share to the last one in the usual time, however long loading really takes.</summary>
    private const float FirstStep = 0.1f;
    private const float LastStep = 0.9f;
    private const float UsualTime = 1.5f;

    /// <summary>By then the toys of a level have left their places in the air: the first thing seen of them is a tumbling heap.</summary>
    private const float TumbleTime = 0.35f;

    private static readonly Vector3 Turn = new(0, 0, 180);

    /// <summary>As <see cref="HomeMessages.Loaded"/>. Some senders add a note for the log.</summary>
    private static readonly Message<object[]> Loaded = new(GameEvent.CloseLodingUI_Fill);

    private Picture _fill = null!;
    private Label _text = null!;

    /// <summary>Listens from the start: the next screen may be ready before this one is.</summary>
    public LodingUI()
    {
        UINode = EUINode.UIAlert;
        Listen(Loaded, Finish);
        Listen(HomeMessages.CloseLoading, CloseSelf);
        Listen(HomeMessages.Loading, ShowProgress);
    }

    private static bool HasHeap => GameControl.I is { SceneState: SceneState.Game, GameType: GameType.Match };

    /// <summary>Between home and a level.</summary>
    public static LodingUI Open() => Show<LodingUI>([]);

    /// <summary>With a bar that fills.</summary>
    public static LodingUI OpenAtStart() => Show<LodingUI>([FirstLoading]);

    public static LodingUI OpenForPurchase() => Show<LodingUI>([Purchase]);

    public override void InitializeComponent() => (_fill, _text) = (Get<Picture>("Fill"), Get<Label>("LoadingText"));

    /// <summary>On the way to a level it comes below the window that has been left for it, which shrinks over it.</summary>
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
            Tweens.Number(FirstStep, LastStep, UsualTime, ShowProgress, sceneObject);
            return;
        }
        if (args is [Purchase, ..])
            Get("RotateMask").Opacity = HardlySeen;
        else
        {
            // Home has shown this picture before, so it is in memory.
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
        _text.Text = $"{(int)(share * 100)}%";
        if (share == 1)
            TimeUtil.SequenceCallBack(SecondsAfterLast, CloseSelf).OwnedBy(sceneObject);
    }

    /// <summary>Shows the full bar for two frames.</summary>
    private void Finish(object[] args)
    {
        NLogger.Log(args.Length > 0 ? $"关闭了Lodding 参数信息为{args[0]}" : "关闭了Lodding 参数信息为空");
        if (!IsBound)
        {
            CloseSelf();
            return;
        }
        _fill.Fill = 1;
        _text.Text = "100%";
        Routine.Run(async stop =>
        {
            if (this.args is [] && HasHeap)
                await Wait.Seconds(TumbleTime, TimeKind.Real, stop);
            await Wait.Frame(stop);
            await Wait.Frame(stop);
            LeavePicture();
            CloseSelf();
        }, sceneObject);
    }

    /// <summary>Lets the picture fade after the window itself has closed, so that the next screen takes taps meanwhile.</summary>
    private void LeavePicture()
    {
        var picture = sceneObject;
        picture.SetParent(picture.Parent!.Parent);
        picture.Touchable = false;
        picture.Fade(0, FadeTime).On(TimeKind.Real).Then(picture.Destroy);
    }
}
