/*
 * Runs the game in a real raylib window and turns what happens to it into entries of Events. The
 * constructor opens the window before it asks raylib for scale, size and focus. Listen polls and
 * adds requests to end, while AwaitFrame gives the frame pacer a callback that polls again during
 * the wait. Both go through Poll, which compares raylib's state with the last known size, focus
 * and minimised state and queues the differences. ChooseFps derives the frame rate from that
 * state, so a change can cut a running wait short.
 */
using System.ComponentModel;
using System.Diagnostics;
using System.Globalization;
using System.Numerics;
using Diorama.Storage;
using Diorama.Tools;
using Raylib_cs;

namespace Diorama.Hosts;

internal sealed class DesktopHost : Host
{
    // Applies without focus. The game stays animated, so that it doesn't look frozen.
    private const int BackgroundFps = 15;

    // Applies while minimised. Nothing is drawn, but the game must react to requests to end.
    private const int MinimizedFps = 10;

    private readonly AppOptions _options;
    private readonly CultureInfo _culture;
    private readonly FramePacer _pacer = new();
    private readonly ExitSignals _signals = new();
    private readonly DesktopInput _input;
    private readonly WindowPlace _place;
    private readonly WindowIcon _icon;
    private readonly Doorbell? _doorbell;
    private readonly Func<bool> _listen;
    private WakeLock? _wakeLock;
    private int _targetFps;
    /// <summary>
    /// The rate that the current wait was started with. _listen compares it with a new choice.
    /// </summary>
    private int _fps;
    private Vector2 _size;
    private bool _isMinimized;
    private bool _isFocused;

    public DesktopHost(AppOptions options, CultureInfo? culture = null)
    {
        _options = options;
        _place = options.Place ?? new WindowPlace(options);
        // After an early start, this thread already has the game's English culture.
        _culture = culture ?? CultureInfo.CurrentUICulture;
        Raylib.SetTraceLogLevel(TraceLogLevel.Warning);
        // Without AlwaysRunWindow, raylib blocks while the window is minimised, and the game can't even quit.
        Raylib.SetConfigFlags(ConfigFlags.ResizableWindow | ConfigFlags.AlwaysRunWindow
            | (OperatingSystem.IsMacOS() ? ConfigFlags.HighDpiWindow : OperatingSystem.IsLinux() ? ConfigFlags.HiddenWindow : 0));
        LibraryLog.OpenWindow(options);
        if (OperatingSystem.IsLinux())
            ScreenLoss.Watch(_place.SaveKnown);
        if (OperatingSystem.IsWindows())
            WatchMessages();
        // By default, Escape would make raylib report that the window should close, and Poll would
        // pass that on as CloseAsked.
        Raylib.SetExitKey(KeyboardKey.Null);
        // macOS measures windows in points, which already include the screen's scale.
        var scale = OperatingSystem.IsMacOS() ? 1 : Math.Max(1, Raylib.GetWindowScaleDPI().X);
        _place.Apply(scale);

        // Without a session that has storage, there is no folder to look for the file in, and
        // Listen skips the doorbell.
        _doorbell = Session.CurrentOrNull is { Storage: { } storage } ? new Doorbell(storage.User) : null;
        _icon = new WindowIcon(UserFolder.ContentOf(options));
        // True lets the pacer go on waiting. In the background a wait lasts 1/15 s; if the window
        // gets the focus and 60 fps are wanted, ChooseFps gives 60 instead of 15, and the wait
        // ends early.
        _listen = () =>
        {
            Poll();
            return ChooseFps() == _fps;
        };
        LeftButton.Watch();
        PictureLoss.Watch();
        // Shares the list that Poll adds to, so window and input events stay in one sequence.
        _input = new DesktopInput(Events);
        // Taken from the open window, so that the first poll doesn't report its initial size and
        // focus as changes.
        _size = WindowSize;
        _isFocused = Raylib.IsWindowFocused();
    }

    public override Vector2 WindowSize => new(Raylib.GetRenderWidth(), Raylib.GetRenderHeight()); // pixels, not the system's units

    /// <summary>
    /// A scale of 1 stands for 96 dpi, so 1.5 gives 144.
    /// </summary>
    public override float Dpi => Raylib.GetWindowScaleDPI().X * 96;

    public override bool FullScreen
    {
        get => _place.IsFullScreen;
        set
        {
            if (value != FullScreen)
                _place.ToggleFullScreen();
        }
    }

    /// <summary>
    /// The lock itself is the state: it exists only while the value is true. Setting the same value
    /// again keeps the present lock.
    /// </summary>
    public override bool KeepsAwake
    {
        get => _wakeLock != null;
        set
        {
            if (value == KeepsAwake)
                return;
            _wakeLock?.Dispose();
            _wakeLock = value ? new WakeLock() : null;
        }
    }

    /// <summary>
    /// Asks for the current monitor at each read, so the answer follows the window to another
    /// screen.
    /// </summary>
    public override ScreenMode Screen => new(Raylib.GetMonitorWidth(Raylib.GetCurrentMonitor()), Raylib.GetMonitorHeight(Raylib.GetCurrentMonitor()), Raylib.GetMonitorRefreshRate(Raylib.GetCurrentMonitor()));

    public override IReadOnlyList<ScreenMode> ScreenModes
    {
        get
        {
            if (!OperatingSystem.IsLinux())
                return base.ScreenModes;
            using var screen = new X11Screen();
            // An empty or missing list falls back to the single mode that Screen reports.
            return screen.ReadModes() is { Count: > 0 } modes ? modes : base.ScreenModes;
        }
    }

    /// <summary>
    /// FramePacer sets and clears this flag when it chooses between vertical sync and the clock.
    /// </summary>
    public override bool FollowsScreen => Raylib.IsWindowState(ConfigFlags.VSyncHint);

    public override bool HasSound => Raylib.IsAudioDeviceReady();

    public override string Clipboard { get => Raylib.GetClipboardText_() ?? ""; set => Raylib.SetClipboardText(value); }

    public override string Language => LanguageOf(_culture);

    public override string Region => RegionOf(_culture);

    /// <summary>
    /// The input method's filter is renewed before Poll, because polling is what hands out the
    /// keys. It therefore uses the focus known from the previous poll.
    /// </summary>
    public override void Listen()
    {
        if (OperatingSystem.IsLinux())
            InputMethod.Watch(_isFocused && Session.Current.Ui.Field != null);
        Poll();
        // Came is not reset, so the request is repeated at each call until the game ends.
        if (_signals.Came || ScreenLoss.WindowIsGone)
            Events.Add(new HostEvent(HostEventKind.EndAsked));
        _place.Watch();
        if (_doorbell?.Rings() == true)
            ComeForward();
        _icon.Update();
    }

    public override void Resize(int width, int height)
    {
        Raylib.SetWindowSize(width, height);
        // Queues a Resized event without waiting for the next Listen, if raylib already reports
        // the new size.
        Poll();
    }

    public override bool OpenUrl(Uri address) => Browse(address);

    public static bool Browse(Uri address)
    {
        try
        {
            // The shell picks the program for the address. Disposing only releases the handle and
            // leaves the browser running.
            using var browser = Process.Start(new ProcessStartInfo(address.AbsoluteUri) { UseShellExecute = true });
            return true;
        }
        catch (Exception error) when (error is Win32Exception or InvalidOperationException or PlatformNotSupportedException)
        {
            Log.Warn($"'{address}' could not be opened: {error.Message}");
            return false;
        }
    }

    /// <summary>
    /// Only swaps the buffers. EndDrawing would also poll and wait, which Poll and the pacer do
    /// here.
    /// </summary>
    public override void Present() => Raylib.SwapScreenBuffer();

    public override double AwaitFrame(int targetFps)
    {
        _targetFps = targetFps;
        return _pacer.Await(_fps = ChooseFps(), _listen);
    }

    public override void ComeForward()
    {
        if (Raylib.IsWindowMinimized())
        {
            var isMaximized = Raylib.IsWindowMaximized();
            Raylib.RestoreWindow();
            // raylib loses this state when it restores the window.
            if (isMaximized)
                Raylib.MaximizeWindow();
        }
        Raylib.SetWindowFocused();
    }

    public override void Fail(string message) => new FailureScreen(message, FontsOf(_options)).Show(() => _signals.Came || ScreenLoss.WindowIsGone);

    public override void Dispose()
    {
        // The place is saved while the window still exists. The signals come last, since on
        // Windows their disposal lets a waiting handler return, which ends the process.
        _place.Save();
        KeepsAwake = false;
        Raylib.CloseWindow();
        _signals.Dispose();
    }

    private static string FontsOf(AppOptions options) => Path.Combine(UserFolder.ContentOf(options), "fonts");

    private unsafe void WatchMessages() => WindowMessages.Watch(Raylib.GetWindowHandle(), () =>
    {
        _place.Save();
        Session.CurrentOrNull?.TellQuitting();
    });

    /// <summary>
    /// With 60 fps wanted: 60 in focus, 15 without it, 10 while minimised. A wanted rate of 12
    /// stays 12 in the background.
    /// </summary>
    private int ChooseFps() => _isMinimized ? MinimizedFps : _isFocused ? _targetFps : Math.Min(_targetFps, BackgroundFps);

    // Called several times per frame, so that short clicks are not missed.
    private void Poll()
    {
        Raylib.PollInputEvents();
        // Must come before the focus check, which counts a minimised window as unfocused.
        Tell(ref _isMinimized, Raylib.IsWindowMinimized(), HostEventKind.Minimized, HostEventKind.Restored);
        // Not every window manager takes the focus from a full-screen window that it minimises.
        if (Tell(ref _isFocused, Raylib.IsWindowFocused() && !_isMinimized, HostEventKind.FocusGained, HostEventKind.FocusLost)
            && Raylib.IsWindowState(ConfigFlags.BorderlessWindowMode))
            KeepOnTop(_isFocused);
        if (_size != WindowSize)
        {
            _size = WindowSize;
            Events.Add(new HostEvent(HostEventKind.Resized, _size));
        }
        if (Raylib.WindowShouldClose())
            Events.Add(new HostEvent(HostEventKind.CloseAsked));
        // Comes after the size update, so that pointer positions are converted with the current
        // window size.
        _input.Read(Session.Current.Window.FrameFor(_size));
    }

    /// <summary>
    /// Queues an event only when the state differs from the known one, and returns whether it did,
    /// so that the caller can react to the change.
    /// </summary>
    private bool Tell(ref bool known, bool now, HostEventKind on, HostEventKind off)
    {
        if (known == now)
            return false;
        known = now;
        Events.Add(new HostEvent(now ? on : off));
        return true;
    }

    // Keeps a full-screen window above panels while it has the focus, but not above a window that the player switches to. X11's window managers do so
    // themselves.
    private static void KeepOnTop(bool on)
    {
        if (on)
            Raylib.SetWindowState(ConfigFlags.TopmostWindow);
        else
            Raylib.ClearWindowState(ConfigFlags.TopmostWindow);
    }
}
