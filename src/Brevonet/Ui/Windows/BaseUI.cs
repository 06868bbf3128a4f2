using Diorama;
using Diorama.Motion;
using Diorama.Scenes;
using Diorama.Ui;

namespace Brevonet;

/// <summary>
/// A window. It loads the layout "ui/" + <see cref="UIPath"/>, stands on the layer <see cref="UINode"/> and is used once: every opening makes a new one.
/// <see cref="UIModule"/> opens and closes it.
/// </summary>
public abstract class BaseUI : UIObject
{
    private WindowPlace? _place;

    /// <summary>Set in the constructor, like the animations.</summary>
    public EUINode UINode { get; protected set; } = EUINode.UIWindow;

    public EUIAnim OpenAnim { get; protected set; }

    public EUIAnim CloseAnim { get; protected set; }

    /// <summary>Covers the screen until the window is there.</summary>
    public bool EnableLoading { get; protected set; }

    /// <summary>It opens by itself, perhaps below a finger that is tapping something else, and takes no tap until that has rested. Set in the constructor.</summary>
    protected bool AwaitsRest { get; init; }

    /// <summary>
    /// For the opener: runs when the window closes itself with <see cref="CloseSelf"/>, before its closing animation, or however it closes if it
    /// <see cref="OwesCloseAction"/>. The window's own cleaning up belongs into <see cref="UIObject.Dispose"/>.
    /// </summary>
    public Action? CloseAction { get; set; }

    /// <summary>The opener gets his <see cref="CloseAction"/> also when something else closes the window. Set in the constructor.</summary>
    public bool OwesCloseAction { get; protected set; }

    /// <summary>The place among the windows of the layer UIWindow, from 1; 0 on the other layers.</summary>
    public int windowOrder { get; private set; }

    /// <summary>It has been asked to close: nothing follows but its end.</summary>
    public bool IsClosing { get; private set; }

    /// <summary>The last part of the namespace and the class: "MineGameMain/GameReadyUI".</summary>
    public virtual string UIPath => UIModule.PathOf(GetType());

    /// <summary>The window's layout, once it has been loaded.</summary>
    public ResourcesInfo? resourceInfo { get; private set; }

    private protected override UiNode? Outside => _place;

    /// <summary>The first step of every opening: the elements come some frames later.</summary>
    public virtual void OpenBefore() { }

    /// <summary>The opening animation is over.</summary>
    public virtual void OpenLater() { }

    /// <summary>The first step of every closing.</summary>
    public virtual void CloseBefore() => MsgDispatcher.SendMessage(GlobalEventType.GF_CloseBefore, this);

    public virtual void CloseSelf() => Leave();

    /// <summary>For the window's own <c>Open(…)</c>, which gives the arguments names and types: nobody else knows their order.</summary>
    protected static T Show<T>(object?[] args) where T : BaseUI, new() => GameFrameEntry.GetModule<UIModule>().Show<T>(args);

    /// <summary>As <see cref="Show"/>, but after the pop-ups that were asked for before.</summary>
    protected static void ShowInTurn<T>(object?[] args) where T : BaseUI, new() => ViewQueneManager.Instance.Show<T>(args);

    /// <summary>Completes when the window can be used, or will never be.</summary>
    public virtual Task Await() => IsBound || IsClosing ? Task.CompletedTask : Wait.Until(() => IsBound || IsClosing, time: TimeKind.Always);

    /// <inheritdoc cref="Await"/>
    public virtual Routine AwaitIEnumerator() => Routine.Run(_ => Await());

    /// <summary>Lifts the whole window, with its veil and its cover against taps, onto a layer: above all that is there now.</summary>
    public void MoveTo(EUINode layer)
    {
        if (IsClosing)
            return;
        windowOrder = UIModule.NextOrder(layer);
        _place?.MoveTo(layer, windowOrder);
    }

    /// <summary>Covers the screen when <see cref="EnableLoading"/> is set: the layout is being loaded.</summary>
    protected virtual void showLoading()
    {
        if (EnableLoading)
            LoadingCover.Ask(this);
    }

    protected virtual void closeLoading() => LoadingCover.Release(this);

    /// <summary>Runs <see cref="CloseAction"/>, but only once in the window's life.</summary>
    protected void RunCloseAction()
    {
        var action = CloseAction;
        CloseAction = null;
        if (action is not null)
            Guard.Run(action, GetType().Name);
    }

    protected virtual Task OpenAnimCustomize() => Task.CompletedTask;

    protected virtual Task CloseAnimCustomize() => Task.CompletedTask;

    /// <summary>Takes its place on the layer at once; the layout follows some frames later.</summary>
    internal void Begin(object?[] arguments, int order)
    {
        args = arguments;
        windowOrder = order;
        _place = new WindowPlace(GetType().Name, UINode, order);
        Guard.Run(OpenBefore, GetType().Name);
        OpenInside(_place).Watch(GetType().Name);
    }

    internal async Task CloseAsync()
    {
        BeginClosing();
        if (IsBound)
            await Play(() => CloseAnim == EUIAnim.Customize ? CloseAnimCustomize() : _place!.Leave(CloseAnim));
        await Wait.FrameEnd();
        Guard.Run(() => SetVisible(false), GetType().Name);
        End();
        await Wait.FrameEnd();
        if (resourceInfo is not null)
            GameFrameEntry.GetModule<UIModule>().Unload(UIPath);
        MsgDispatcher.SendMessage(GlobalEventType.CloseUI, this);
    }

    /// <summary>Without animation and message.</summary>
    internal void CloseImmediately()
    {
        BeginClosing();
        End();
    }

    internal void RefreshBound()
    {
        if (IsBound && !IsClosing)
            Guard.Run(Refresh, GetType().Name);
    }

    private async Task OpenInside(WindowPlace place)
    {
        showLoading();
        try
        {
            if (await Load(place) is not { } window)
                return;
            place.MakeWay(AwaitsRest);
            // Closes a window that lacks an element, as that may be its close button. Windows of the lowest layer stay, because there is nothing
            // behind them.
            if (!Bind(window) && UINode != EUINode.UIMain)
                Leave();
        }
        finally
        {
            closeLoading();
        }
        RefreshBound();
        if (!IsClosing)
            await Play(() => OpenAnim == EUIAnim.Customize ? OpenAnimCustomize() : _place!.Enter(OpenAnim));
        if (!IsClosing)
            Guard.Run(OpenLater, GetType().Name);
        if (!IsClosing)
            MsgDispatcher.SendMessage(GlobalEventType.OpenUI, this);
    }

    private void Leave()
    {
        RunCloseAction();
        GameFrameEntry.GetModule<UIModule>().Close(this);
    }

    /// <summary>Null when the window closes before it is there.</summary>
    private async Task<UiNode?> Load(WindowPlace place)
    {
        var info = await UIModule.LoadTemplate(UIPath);
        if (info.mainObject is not Template template)
        {
            CLog.Error($"The window {GetType().Name} has no layout 'ui/{UIPath.ToLowerInvariant()}'.");
            GameFrameEntry.GetModule<UIModule>().Close(this);
            // Without a window on the lowest layer the game can't go on.
            if (UINode == EUINode.UIMain)
                App.Fail("A part of the game is damaged. Please install it anew.");
            return null;
        }
        resourceInfo = info;
        if (IsClosing)
            return null;

        // Building and filling a window in one frame could take too long.
        var window = place.Build(template);
        await Wait.Frame();
        await Wait.Frame();
        return IsClosing ? null : window;
    }

    private async Task Play(Func<Task> animation)
    {
        try
        {
            await animation();
        }
        catch (Exception error)
        {
            Log.Error(error, GetType().Name);
        }
    }

    private void BeginClosing()
    {
        IsClosing = true;
        _place?.Shut();
        Guard.Run(CloseBefore, GetType().Name);
    }

    private void End()
    {
        _place?.Destroy();
        if (OwesCloseAction)
            RunCloseAction();
        Guard.Run(Dispose, GetType().Name);
    }
}
