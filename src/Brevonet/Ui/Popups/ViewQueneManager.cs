using Diorama;

namespace Brevonet;

/// <summary>Shows pop-ups one at a time, in the order of the requests, in front of a mask that blocks all taps.</summary>
public sealed class ViewQueneManager : BaseInstance<ViewQueneManager>
{
    private readonly Queue<Func<BaseUI>> _pending = [];

    public BaseUI? Current { get; private set; } // its layout may still be loading

    public bool IsShowing => Current is not null;

    private static UIModule Windows => GameFrameEntry.GetModule<UIModule>();

    public void Show<T>(params object?[] args) where T : BaseUI, new()
    {
        _pending.Enqueue(() => Windows.Show<T>(args));
        if (!IsShowing)
            GoOn();
    }

    public void Close<T>() where T : BaseUI => Windows.Close<T>();

    public void CloseAll()
    {
        DropWaiting();
        if (Current is { } window)
            Windows.Close(window);
    }

    /// <summary>Opens the next pop-up without waiting until the current one closes.</summary>
    public void ShowNext()
    {
        if (_pending.Count > 0)
            GoOn();
    }

    internal void GoOnAfter(BaseUI window)
    {
        if (window == Current)
            GoOn();
    }

    internal void DropWaiting() => _pending.Clear();

    internal void Forget()
    {
        DropWaiting();
        Current = null;
    }

    private void GoOn()
    {
        Current = null;
        while (!IsShowing && _pending.TryDequeue(out var show))
        {
            Windows.Show<ViewQueueManageMaskUI>();
            // A pop-up that closes itself while opening is skipped.
            Guard.Run(() => Current = show() is { IsClosing: false } window ? window : null);
            // A window that was already open lies below the mask.
            Current?.MoveTo(Current.UINode);
        }
        if (!IsShowing)
            Windows.Close<ViewQueueManageMaskUI>();
    }
}
