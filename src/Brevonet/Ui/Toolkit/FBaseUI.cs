/*
 * Begin reserves the window's place while the layout is still missing, and Build fills it and runs
 * Initialize, which calls BindFrame, InitData and OnShow in that order. ShowAgain raises and shows
 * a window that already exists, and CloseUI ends it for good. Until the layout is there, ShowUI
 * and HideUI only change the place's visibility and the stored arguments.
 */
using Brevonet.Console;
using Diorama;
using Diorama.Motion;
using Diorama.Scenes;
using Diorama.Ui;

namespace Brevonet;

/// <summary>A window from a package. Its constructor sets the layout: "toolkit/" + <see cref="pkgName"/> + "/" + <see cref="resName"/>.</summary>
public abstract class FBaseUI : UIPart
{
    private WindowPlace? _place;
    private UiNode? _sceneObject;

    public string pkgName { get; protected init; } = "";
    public string resName { get; protected init; } = ""; // also the window's name; only one with that name is open at a time

    public virtual EUINode UINode => EUINode.UIMain;

    public UiNode sceneObject => _sceneObject ?? throw new InvalidOperationException($"{GetType().Name} is not loaded yet. Its elements can be used from BindFrame on.");

    public bool IsLoaded => _sceneObject is not null;

    protected UiNode? frame { get; private set; }
    protected UiNode? fullScreen { get; private set; }
    protected UiNode? topRect { get; private set; }
    protected Button? windowCloseBtn { get; private set; }

    /// <summary>
    /// Set once by CloseUI and never reset; showing, hiding and closing then do nothing.
    /// </summary>
    internal bool IsOver { get; private set; }

    internal int WindowOrder { get; private set; }

    public void ShowUI(params object?[] args)
    {
        // Stored even before loading, so that Build hands the latest arguments to OnShow.
        this.args = args;
        if (IsOver)
            return;
        _place?.SetVisible(true);
        if (IsLoaded)
            Run(() => OnShow(args));
    }

    public void HideUI()
    {
        if (IsOver)
            return;
        _place?.SetVisible(false);
        if (IsLoaded)
            Run(OnHide);
    }

    public void CloseUI()
    {
        if (IsOver)
            return;
        // Set before the other steps, so that a CloseUI called from UnregisterEvents returns at
        // once.
        IsOver = true;
        FUIManager.Instance.Forget(this);
        Run(UnregisterEvents);
        EndListening();
        // Not awaited: CloseUI returns while the place is still being removed.
        Leave().Watch(GetType().Name);
    }

    public void Initialize(params object?[] args)
    {
        this.args = args;
        // Elements come first, so that InitData can already use them.
        Run(BindFrame);
        Run(InitData);
        ShowUI(args);
    }

    public object?[] GetArgas() => args;

    /// <summary>An element or its component, also from a nested layout. A missing one is logged, and the result is null.</summary>
    public T Get<T>(string name) where T : class
    {
        if (sceneObject.Find(name) is not { } element)
        {
            CLog.Error($"'toolkit/{pkgName}/{resName}' has no element '{name}'.");
            return null!;
        }
        // Unlike a missing element, one without the requested type throws.
        var found = element.Get<T>() ?? throw new InvalidCastException($"The element '{name}' of {GetType().Name} is a {element.GetType().Name}, not a {typeof(T).Name}.");
        (found as GVideoButton)?.SetData();
        return found;
    }

    public void SetTitle(string text)
    {
        if (frame?.Find("title")?.First<Label>() is { } title)
            title.Text = text;
    }

    /// <summary>Moves the top bar below the screen's notch.</summary>
    public void ApplyBangsOffset()
    {
        if (topRect is null)
            return;
        NLogger.Log($"{AppSetting.BangsPixel}  刘海屏设置 AppSetting.BangsPixel");
        // Sets Y instead of adding to it, so repeated calls don't move the bar further: 85 pixels
        // always give -85.
        topRect.Spot = topRect.Spot with { Y = -AppSetting.BangsPixel };
    }

    /// <summary>Override it to fetch elements, then call the base.</summary>
    protected virtual void BindFrame()
    {
        // These elements are all optional; a layout without one leaves its property null, and the
        // steps that need it are skipped.
        frame = sceneObject.Child("frame") as UiNode;
        windowCloseBtn = frame?.Child("windowCloseBtn")?.First<Button>();
        fullScreen = sceneObject.Child("fullScreen") as UiNode;
        topRect = fullScreen?.Child("topRect") as UiNode;
        windowCloseBtn?.AddClick(CloseUI);
        topRect?.Child("returnBtn")?.First<Button>()?.AddClick(FUIManager.Instance.ReturnLastTop);
    }

    protected virtual void InitData() { } // called once, before the window is first shown

    protected virtual void OnShow(object?[] args) { }

    protected virtual void OnHide() { }

    protected virtual void UnregisterEvents() { } // called at the end, perhaps before the window was loaded

    internal void Begin(object?[] args, int order)
    {
        (this.args, WindowOrder) = (args, order);
        // Exists before the layout does, so that the window can be hidden, shown or closed while
        // it loads.
        _place = new WindowPlace(resName, UINode, order);
    }

    internal void Build(Template template)
    {
        var window = _place!.Build(template);
        _place.MakeWay();
        // Must precede Initialize, because sceneObject throws until this is set.
        _sceneObject = window;
        window.Active = true;
        // Read before Initialize, whose ShowUI makes the place visible. A window hidden while
        // loading thus gets OnShow and then OnHide, and stays hidden.
        var isHidden = !_place.IsVisible();
        Initialize(args);
        if (isHidden)
            HideUI();
        // One of the steps above may have closed the window.
        if (!IsOver)
            _ = _place.Enter(EUIAnim.None);
    }

    internal void ShowAgain(object?[] args)
    {
        // A new order number is taken on each call, so the window doesn't keep its old position in
        // the layer.
        WindowOrder = UIModule.NextOrder(UINode);
        _place!.MoveTo(UINode, WindowOrder);
        ShowUI(args);
    }

    private async Task Leave()
    {
        if (!_place!.IsAlive)
            return;
        // Shut comes before the leaving animation, which is played only if there is a layout to
        // animate.
        _place.Shut();
        if (IsLoaded)
            await _place.Leave(EUIAnim.None);
        // Keeps the elements until the frame ends, so that code still running after CloseUI, such
        // as the click handler that called it, can finish with them.
        await Wait.FrameEnd();
        _place.Destroy();
    }

    private void Run(Action step) => Guard.Run(step, GetType().Name);
}
