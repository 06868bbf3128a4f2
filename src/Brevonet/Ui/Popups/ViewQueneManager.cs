using Diorama;

namespace Brevonet;

/// <summary>
/// Shows pop-ups one at a time, in the order of asking. A mask behind them takes all taps. However a pop-up closes, the next one follows, and after the last
/// the mask goes.
/// </summary>
public sealed class ViewQueneManager : BaseInstance<ViewQueneManager>
{
    private readonly Queue<Func<BaseUI>> _pending = [];

    /// <summary>The pop-up whose turn it is. Its layout may still be on its way.</summary>
    public BaseUI? Current { get; private set; }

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

    /// <summary>Opens the pop-up that has waited longest, without waiting for the present one. The queue goes on by itself when one closes.</summary>
    public void ShowNext()
    {
        if (_pending.Count > 0)
            GoOn();
    }

    /// <summary>Called for every window that closes.</summary>
    internal void GoOnAfter(BaseUI window)
    {
        if (window == Current)
            GoOn();
    }

    internal void DropWaiting() => _pending.Clear();

    /// <summary>All windows are being closed.</summary>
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
            // One that closes while it begins has had its turn.
            Guard.Run(() => Current = show() is { IsClosing: false } window ? window : null);
            // One that was open already lies below the mask.
            Current?.MoveTo(Current.UINode);
        }
        if (!IsShowing)
            Windows.Close<ViewQueueManageMaskUI>();
    }
}
