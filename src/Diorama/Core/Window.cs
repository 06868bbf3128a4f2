/*
 * Keeps the size, focus and minimised state of the host's window and turns host events into
 * changes of them. Handle passes an event to a private setter, which drops repeats, stores the new
 * state and only then raises the event, so handlers read the new values. It needs a current
 * session.
 */
using System.Numerics;
using Diorama.Hosts;

namespace Diorama;

internal sealed class Window(Host host)
{
    public event Action? Resized;
    public event Action<bool>? FocusChanged;
    public event Action<bool>? MinimizedChanged;

    public Letterbox Frame { get; private set; } = new((int)host.WindowSize.X, (int)host.WindowSize.Y);
    public bool IsFocused { get; private set; } = true;
    public bool IsMinimized { get; private set; }

    public bool MayBeWide
    {
        get => Frame.MayBeWide;
        set => Frame = Frame with { MayBeWide = value };
    }

    /// <summary>
    /// Keeps the frame's other settings, such as MayBeWide, and cuts off fractions: 1280.7 becomes
    /// 1280.
    /// </summary>
    public Letterbox FrameFor(Vector2 size) => Frame with { WindowWidth = (int)size.X, WindowHeight = (int)size.Y };

    public void Handle(HostEvent happened)
    {
        Session.Current.Renderer?.Refresh();
        switch (happened.Kind)
        {
            case HostEventKind.Resized:
                Resize(FrameFor(happened.Place));
                break;
            case HostEventKind.FocusGained or HostEventKind.FocusLost:
                SetFocus(happened.Kind == HostEventKind.FocusGained);
                break;
            case HostEventKind.Minimized or HostEventKind.Restored:
                SetMinimized(happened.Kind == HostEventKind.Minimized);
                break;
        }
    }

    private void Resize(Letterbox frame)
    {
        // While minimised, or without width or height, the last usable frame stays.
        if (frame == Frame || frame.Width <= 0 || frame.Height <= 0 || IsMinimized)
            return;
        Frame = frame;
        // Comes before the event, so handlers of Resized run after the UI has been filled.
        Session.Current.Ui.Fill();
        Guard.Raise(Resized);
    }

    private void SetFocus(bool on)
    {
        if (on == IsFocused)
            return;
        IsFocused = on;
        if (!on)
            Session.Current.Input.LoseTouch();
        Guard.Raise(FocusChanged, on);
        // Saved after the handlers, so preferences they set on losing focus are written too.
        if (!on)
            Session.Current.Preferences.Save();
    }

    private void SetMinimized(bool on)
    {
        if (on == IsMinimized)
            return;
        IsMinimized = on;
        Guard.Raise(MinimizedChanged, on);
    }
}
