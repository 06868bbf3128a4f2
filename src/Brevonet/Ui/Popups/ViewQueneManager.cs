using Diorama;

namespace Brevonet;

/// <summary>
/// Shows pop-ups one at a time, in the order of asking. A mask behind them takes all taps. However a pop-up closes, the next one follows, and after the last
/// the mask goes.
/// </summary>
public sealed class ViewQueneManager : BaseInstance<ViewQueneManager>
{
    private readonly Queue<Func<BaseUI>> _pending = [];
    private BaseUI? _current;

    /// <summary>A pop-up is on the screen.</summary>
    public bool IsShowing => _current is not null;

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
        if (_current is { } window)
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
        if (window == _current)
            GoOn();
    }

    internal void DropWaiting() => _pending.Clear();

    /// <summary>All windows are being closed.</summary>
    internal void Forget()
    {
        DropWaiting();
        _current = null;
    }

    private void GoOn()
    {
        _current = null;
        while (!IsShowing && _pending.TryDequeue(out var show))
        {
            Windows.Show<ViewQueueManageMaskUI>();
            Guard.Run(() => _current = show());
        }
        if (!IsShowing)
            Windows.Close<ViewQueueManageMaskUI>();
    }
}
