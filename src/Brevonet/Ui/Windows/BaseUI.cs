using Diorama;
using Diorama.Motion;
using Diorama.Scenes;
using Diorama.Ui;

namespace Brevonet;

/// <summary>A window with the layout "ui/" + <see cref="UIPath"/>. <see cref="UIModule"/> creates a new instance each time it opens.</summary>
public abstract class BaseUI : UIObject
{
    private WindowPlace? _place;

    public EUINode UINode { get; protected set; } = EUINode.UIWindow; // the window's layer; set in the constructor, like the animations

    public EUIAnim OpenAnim { get; protected set; }

    public EUIAnim CloseAnim { get; protected set; }

    public bool EnableLoading { get; protected set; } // covers the screen while the layout is loading

    /// <summary>For windows that open by themselves, while the player may be tapping: taps and keys count only after a rest, or after <see cref="LongestWait"/>.</summary>
    protected bool AwaitsRest { get; init; }

    /// <summary>In seconds. Whoever is still tapping by then has seen the window and means one of its buttons. Infinite where a stray tap would cost coins or money.</summary>
    protected virtual double LongestWait => 2;

    /// <summary>Runs when the window closes with <see cref="CloseSelf"/>. Other ways of closing need <see cref="OwesCloseAction"/>.</summary>
    public Action? CloseAction { get; set; }

    public bool OwesCloseAction { get; protected set; }
    public int windowOrder { get; private set; } // on the layer UIWindow, from 1; 0 on others
    public bool IsClosing { get; private set; } // as soon as closing has started

    public virtual string UIPath => UIModule.PathOf(GetType()); // "MineGameMain/GameReadyUI"

    public ResourcesInfo? resourceInfo { get; private set; }

    private protected override UiNode? Outside => _place;

    public virtual void OpenBefore() { } // some frames before the window's elements exist

    public virtual void OpenLater() { } // after the opening animation

    public virtual void CloseBefore() => MsgDispatcher.SendMessage(GlobalEventType.GF_CloseBefore, this);

    public virtual void CloseSelf() => Leave();

    /// <summary>For a window's own <c>Open(…)</c> method, which gives the arguments names and types.</summary>
    protected static T Show<T>(object?[] args) where T : BaseUI, new() => GameFrameEntry.GetModule<UIModule>().Show<T>(args);

    /// <summary>Like <see cref="Show"/>, but waits for the pop-ups already queued.</summary>
    protected static void ShowInTurn<T>(object?[] args) where T : BaseUI, new() => ViewQueneManager.Instance.Show<T>(args);

    public virtual Task Await() => IsBound || IsClosing ? Task.CompletedTask : Wait.Until(() => IsBound || IsClosing, time: TimeKind.Always);

    public virtual Routine AwaitIEnumerator() => Routine.Run(_ => Await());

    public void MoveTo(EUINode layer)
    {
        if (IsClosing)
            return;
        windowOrder = UIModule.NextOrder(layer);
        _place?.MoveTo(layer, windowOrder);
    }

    protected virtual void showLoading()
    {
        if (EnableLoading)
            LoadingCover.Ask(this);
    }

    protected virtual void closeLoading() => LoadingCover.Release(this);

    // Runs the callback at most once.
    protected void RunCloseAction()
    {
        var action = CloseAction;
        CloseAction = null;
        if (action is not null)
            Guard.Run(action, GetType().Name);
    }

    protected virtual Task OpenAnimCustomize() => Task.CompletedTask;

    protected virtual Task CloseAnimCustomize() => Task.CompletedTask;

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
            place.MakeWay(AwaitsRest ? LongestWait : 0);
            // Closes a window that fails to start, as its close button may not work. Windows of the lowest layer stay, because there is nothing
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

    // Returns null if the window closes before its layout is loaded.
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
