using System.Numerics;
using Diorama;
using Diorama.Inputs;
using Diorama.Motion;
using Diorama.Scenes;
using Diorama.Ui;

namespace Brevonet;

/// <summary>A window's place on its layer, reserved from the request on. It blocks taps while the window opens and closes.</summary>
internal sealed class WindowPlace : UiNode
{
    private const string VeilTag = "veil";
    private const float VeilTime = 0.2f;

    private const string RowTag = "row"; // such elements appear one after the other
    private const float RowTime = 0.24f;
    private const float RowPause = 0.03f;
    private const float FirstRow = 0.12f;
    private const float RowRise = 40;

    // Seconds without a touch or key before a window that opened by itself accepts them.
    private const double RestTime = 0.4;

    // The time when the closing window will be gone. The next window's opening animation waits for it.
    private static readonly PerSession<double> Free = new(static () => 0);

    private readonly bool _covers;
    private UiNode? _window;
    private UiNode? _veil;
    private bool _isReady;
    private bool _isLifting;

    public WindowPlace(string name, EUINode layer, int order) : base(name, UiRoot.Of((UiLayer)layer))
    {
        Stretch();
        _covers = layer is not (EUINode.UIMain or EUINode.UIMessage);
        Hit = _covers;
        Sort = SortOf(layer, order);
    }

    public static bool IsAnyVeiled() => IsAny(static place => place is { _veil.Active: true, _isLifting: false } && place.IsVisible());

    public UiNode Build(Template template) => _window = (UiNode)template.Create(this, active: false);

    public void MakeWay(double longestWait = 0)
    {
        _isReady = true;
        Hit = false;
        _veil = _window!.Children.OfType<UiNode>().FirstOrDefault(child => child.Tag == VeilTag);
        _veil?.SetParent(this);
        _window.Index = 1;
        if (longestWait > 0)
            Routine.Run(stop => CoverUntilRest(longestWait, stop), this);
    }

    public void MoveTo(EUINode layer, int order)
    {
        SetParent(UiRoot.Of((UiLayer)layer));
        Index = Parent!.Children.Count - 1;
        Sort = SortOf(layer, order);
    }

    public Task Enter(EUIAnim animation)
    {
        var pause = (float)Math.Max(0, Free.Value - Clock.RealNow);
        LetRowsFollow(pause);
        // A window with a veil is always animated, but code that asked for no animation doesn't wait for it.
        if (FindOwn("open") is { } own)
            own.Play();
        else if (animation == EUIAnim.None && _veil is not null)
            _ = Animate(EUIAnim.ScaleIn, pause);
        return animation == EUIAnim.None ? Task.CompletedTask : Animate(animation, pause);
    }

    public Task Leave(EUIAnim animation)
    {
        if (FindOwn("close") is not { } own)
            return Task.WhenAll(LiftVeil(), Animate(animation == EUIAnim.None && _veil is not null ? EUIAnim.ScaleOut : animation));
        own.Play();
        return Task.WhenAll(LiftVeil(), Wait.Seconds(own.Length, time: TimeKind.Real), Animate(animation));
    }

    public void Shut()
    {
        Hit = _covers || _veil is not null;
        foreach (var child in Children.OfType<UiNode>())
            child.Touchable = false;
    }

    private async Task CoverUntilRest(double longestWait, CancellationToken stop)
    {
        var cover = new UiNode("AwaitsRest", this) { Hit = true };
        cover.Stretch();
        var (seen, lastInput) = (0.0, 0.0);
        await Wait.Until(HasRested, stop, TimeKind.Real);
        cover.Destroy();

        bool HasRested()
        {
            seen += Clock.SeenDelta;
            if (Input.Touches.Count > 0 || Input.AnyWentDown)
                lastInput = seen;
            return seen - lastInput >= RestTime || seen >= longestWait;
        }
    }

    private static bool IsAny(Func<WindowPlace, bool> test)
    {
        for (var layer = UiLayer.UIMain; layer <= UiLayer.UIMessage; layer++)
            foreach (var child in UiRoot.Of(layer).Children)
                if (child is WindowPlace place && test(place))
                    return true;
        return false;
    }

    // Leaves room for effects between two windows.
    private static UiSort? SortOf(EUINode layer, int order)
    {
        if (order == 0)
            return null;
        var isWide = GameFrameEntry.GetModule<UIModule>().UIWindowCanvasSortingOrderBy300;
        return new UiSort((UiLayer)layer, isWide ? (order - 1) * 200 + 100 : (order - 1) * 3 + 10);
    }

    private Transition? FindOwn(string name)
    {
        var own = _window!.Transitions.FirstOrDefault(transition => transition.Name == name);
        own?.Time = TimeKind.Real;
        return own;
    }

    private void LetRowsFollow(float pause)
    {
        var delay = pause + FirstRow;
        foreach (var row in _window!.All<UiNode>())
        {
            if (row.Tag != RowTag)
                continue;
            row.Fade(0, RowTime).From().After(delay).On(TimeKind.Real);
            row.MoveSpot(row.Spot - new Vector2(0, RowRise), RowTime).From().After(delay).With(Ease.OutCubic).On(TimeKind.Real);
            delay += RowPause;
        }
    }

    private Task Animate(EUIAnim animation, float pause = 0)
    {
        if (animation is EUIAnim.FadeIn or EUIAnim.FadeOut)
            return UIModule.UIAnim(this, animation);

        if (animation == EUIAnim.ScaleIn)
        {
            UIAudioManager.Instance.PlayWindow();
            _veil?.Fade(0, VeilTime).From().With(Ease.Linear).On(TimeKind.Real);
        }
        else if (animation == EUIAnim.ScaleOut)
            Free.Value = Clock.RealNow + UIModule.ScaleOutTime;
        return UIModule.UIAnim(_window, animation, pause);
    }

    // If another window follows, the screen stays dark: the veil waits until that one has loaded, and fades out late, while the next veil appears.
    private async Task LiftVeil()
    {
        if (_veil is null)
            return;
        await Wait.FrameEnd(time: TimeKind.Real); // by then the next window has been requested
        while (IsAny(static place => place is { _isReady: false, _covers: true }))
            await Wait.Frame(time: TimeKind.Real);
        _isLifting = true;
        await _veil.Fade(0, VeilTime).With(Ease.InQuad).On(TimeKind.Real).Ended;
    }
}
