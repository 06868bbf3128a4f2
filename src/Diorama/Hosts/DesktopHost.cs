using System.ComponentModel;
using System.Diagnostics;
using System.Globalization;
using System.Numerics;
using Diorama.Storage;
using Diorama.Tools;
using Raylib_cs;

namespace Diorama.Hosts;

/// <summary>The native window.</summary>
internal sealed class DesktopHost : Host
{
    private const int SmallestWidth = 270;
    private const int SmallestHeight = 480;

    private readonly AppOptions _options;
    private readonly CultureInfo _culture;
    private readonly FramePacer _pacer = new();
    private readonly ExitSignals _signals = new();
    private readonly DesktopInput _input;
    private WakeLock? _wakeLock;
    private Vector2 _size;
    private bool _isMinimized;
    private bool _isFocused;

    /// <param name="culture">The player's, unless the thread still has it.</param>
    public DesktopHost(AppOptions options, CultureInfo? culture = null)
    {
        _options = options;
        _culture = culture ?? CultureInfo.CurrentUICulture;
        // raylib crashes where there is no screen at all.
        if (OperatingSystem.IsLinux() && string.IsNullOrEmpty(Environment.GetEnvironmentVariable("DISPLAY")))
            throw new InvalidOperationException("No window can be opened: there is no screen.");
        Raylib.SetTraceLogLevel(TraceLogLevel.Warning);
        Raylib.SetConfigFlags(ConfigFlags.ResizableWindow | (OperatingSystem.IsMacOS() ? ConfigFlags.HighDpiWindow : 0));
        using (new DeadKeys(Path.Combine(FontsOf(options), "dead_keys")))
            Raylib.InitWindow(options.Width, options.Height, options.Title);
        if (!Raylib.IsWindowReady())
            throw new InvalidOperationException("No window can be opened. The game needs OpenGL 3.3.");
        if (OperatingSystem.IsLinux())
            ScreenLoss.Watch();
        Raylib.SetExitKey(KeyboardKey.Null);
        Raylib.SetWindowMinSize(SmallestWidth, SmallestHeight);
        FitScreen();
        options.Place?.Apply();

        _input = new DesktopInput(Events);
        _size = WindowSize;
        _isFocused = Raylib.IsWindowFocused();
    }

    /// <summary>In pixels, which on some systems are smaller than the units of the window system.</summary>
    public override Vector2 WindowSize => new(Raylib.GetRenderWidth(), Raylib.GetRenderHeight());

    public override float Dpi => Raylib.GetWindowScaleDPI().X * 96;

    public override bool FullScreen
    {
        get => Raylib.IsWindowState(ConfigFlags.BorderlessWindowMode);
        set
        {
            if (value == FullScreen)
                return;
            _options.Place?.Note();
            Raylib.ToggleBorderlessWindowed();
        }
    }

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

    public override ScreenMode Screen => new(Raylib.GetMonitorWidth(Raylib.GetCurrentMonitor()), Raylib.GetMonitorHeight(Raylib.GetCurrentMonitor()), Raylib.GetMonitorRefreshRate(Raylib.GetCurrentMonitor()));

    public override IReadOnlyList<ScreenMode> ScreenModes
    {
        get
        {
            if (!OperatingSystem.IsLinux())
                return base.ScreenModes;
            using var screen = new X11Screen();
            return screen.ReadModes() is { Count: > 0 } modes ? modes : base.ScreenModes;
        }
    }

    public override bool FollowsScreen => Raylib.IsWindowState(ConfigFlags.VSyncHint);

    public override bool HasSound => Raylib.IsAudioDeviceReady();

    public override string Clipboard { get => Raylib.GetClipboardText_() ?? ""; set => Raylib.SetClipboardText(value); }

    public override string Language => LanguageOf(_culture);

    public override string Region => RegionOf(_culture);

    public override void Listen()
    {
        Poll();
        if (_signals.Came || ScreenLoss.WindowIsGone)
            Events.Add(new HostEvent(HostEventKind.CloseAsked));
    }

    public override void Resize(int width, int height)
    {
        Raylib.SetWindowSize(width, height);
        Poll();
    }

    public override bool OpenUrl(Uri address) => Browse(address);

    /// <summary>Opens the player's browser.</summary>
    public static bool Browse(Uri address)
    {
        try
        {
            using var browser = Process.Start(new ProcessStartInfo(address.AbsoluteUri) { UseShellExecute = true });
            return true;
        }
        catch (Exception error) when (error is Win32Exception or InvalidOperationException or PlatformNotSupportedException)
        {
            Log.Warn($"'{address}' could not be opened: {error.Message}");
            return false;
        }
    }

    public override void Present() => Raylib.SwapScreenBuffer();

    public override double AwaitFrame(int targetFps) => _pacer.Await(targetFps, Poll);

    public override void Fail(string message) => new FailureScreen(message, FontsOf(_options)).Show(() => _signals.Came);

    public override void Dispose()
    {
        _options.Place?.Save();
        KeepsAwake = false;
        Raylib.CloseWindow();
        _signals.Dispose();
    }

    private static string FontsOf(AppOptions options) => Path.Combine(UserFolder.ContentOf(options), "fonts");

    /// <summary>A window that would not fit on the screen is made smaller in the same proportions.</summary>
    private static void FitScreen()
    {
        const float usable = 0.92f;
        var monitor = Raylib.GetCurrentMonitor();
        var share = Math.Min(usable * Raylib.GetMonitorWidth(monitor) / Raylib.GetScreenWidth(), usable * Raylib.GetMonitorHeight(monitor) / Raylib.GetScreenHeight());
        if (share is <= 0 or >= 1)
            return;
        Raylib.SetWindowSize((int)(Raylib.GetScreenWidth() * share), (int)(Raylib.GetScreenHeight() * share));
        Raylib.SetWindowPosition(
            (int)Raylib.GetMonitorPosition(monitor).X + (Raylib.GetMonitorWidth(monitor) - Raylib.GetScreenWidth()) / 2,
            (int)Raylib.GetMonitorPosition(monitor).Y + (Raylib.GetMonitorHeight(monitor) - Raylib.GetScreenHeight()) / 2);
    }

    /// <summary>Called several times a frame, so that even the shortest click is seen.</summary>
    private void Poll()
    {
        Raylib.PollInputEvents();
        Tell(ref _isMinimized, Raylib.IsWindowMinimized(), HostEventKind.Minimized, HostEventKind.Restored);
        Tell(ref _isFocused, Raylib.IsWindowFocused(), HostEventKind.FocusGained, HostEventKind.FocusLost);
        if (_size != WindowSize)
        {
            _size = WindowSize;
            Events.Add(new HostEvent(HostEventKind.Resized, _size));
        }
        if (Raylib.WindowShouldClose())
            Events.Add(new HostEvent(HostEventKind.CloseAsked));
        _input.Read(Session.Current.Window.FrameFor(_size));
    }

    private void Tell(ref bool known, bool now, HostEventKind on, HostEventKind off)
    {
        if (known == now)
            return;
        known = now;
        Events.Add(new HostEvent(now ? on : off));
    }
}
