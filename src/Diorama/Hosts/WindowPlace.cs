using System.Diagnostics;
using System.Globalization;
using Raylib_cs;

namespace Diorama.Hosts;

/// <summary>Remembers the window's position and size for the next start.</summary>
internal sealed class WindowPlace
{
    private const string FileName = "window.txt";

    private const int SmallestWidth = 270;
    private const int SmallestHeight = 480;

    // The share of a screen that is left beside panels. The window opens in the middle, clear of Windows' taskbar and the Mac's Dock, which would cover it.
    private const float Usable = 0.85f;

    // A window belongs to a screen if at least this much of it is visible there.
    private const int Visible = 100;

    // A maximised window changes its size first and its state a moment later.
    private static readonly TimeSpan Rest = TimeSpan.FromSeconds(1);

    private readonly string? _file; // null: the position isn't saved
    private readonly bool _isKnown;
    private readonly Filling _filling; // when the game last ended
    private long _seenAt;
    private Place _seen;
    private bool _isNoted;
    private Place _place;
    private Place _wanted;
    private Place _shown; // smaller than the wanted one if the screen is too small for it
    private bool _wasMaximized;

    public WindowPlace(AppOptions options, string? file = null)
    {
        _file = file;
        _place = new Place(0, 0, options.Width, options.Height);
        if (file == null || Read(file) is not [var x, var y, var width, var height, var filling])
            return;
        (_isKnown, _place, _filling) = (true, new Place(x, y, width, height), (Filling)filling);
    }

    [Flags]
    private enum Filling { None, FullScreen, Maximized }

    public bool IsFullScreen { get; private set; }

    public static AppOptions Recall(AppOptions options, string folder)
    {
        var place = new WindowPlace(options, Path.Combine(folder, FileName));
        return options with { Width = place._place.Width, Height = place._place.Height, Place = place };
    }

    public void Apply(float scale)
    {
        var (smallestWidth, smallestHeight) = ((int)(SmallestWidth * scale), (int)(SmallestHeight * scale));
        Raylib.SetWindowMinSize(smallestWidth, smallestHeight);
        var wanted = _isKnown ? _place : new Place(0, 0, (int)(_place.Width * scale), (int)(_place.Height * scale));
        // On Linux the window is still hidden and on no screen. 0 is the main one.
        var present = OperatingSystem.IsLinux() ? 0 : Raylib.GetCurrentMonitor();
        var place = Fit(wanted, _isKnown, [.. Enumerable.Range(0, Raylib.GetMonitorCount()).Select(ScreenOf)], present);
        // The system would enlarge a smaller window, which would then look as if the player had done it.
        place = place with { Width = Math.Max(place.Width, smallestWidth), Height = Math.Max(place.Height, smallestHeight) };
        if ((place.Width, place.Height) != (Raylib.GetScreenWidth(), Raylib.GetScreenHeight()))
            Raylib.SetWindowSize(place.Width, place.Height);
        Raylib.SetWindowPosition(place.X, place.Y);
        // Hidden until now: KWin maximises a window that appears with more than the screen's height, even if it shrinks at once.
        if (OperatingSystem.IsLinux())
            Raylib.ClearWindowState(ConfigFlags.HiddenWindow);
        _place = _shown = place;
        _wanted = _isKnown ? wanted : place;
        _wasMaximized = _filling.HasFlag(Filling.Maximized);
        var isFull = _filling.HasFlag(Filling.FullScreen);
        // macOS and X11's window managers return a window from full screen to the state that it had before.
        if (_wasMaximized && (!isFull || !OperatingSystem.IsWindows()))
            Raylib.MaximizeWindow();
        if (isFull)
            Switch();
    }

    public void ToggleFullScreen()
    {
        Note();
        Switch();
    }

    // Called often, since the normal size must be known before the window is maximised.
    public void Watch()
    {
        if (Stopwatch.GetElapsedTime(_seenAt) < Rest)
            return;
        _seenAt = Stopwatch.GetTimestamp();
        var now = Now();
        var isAtRest = now == _seen;
        // Only once, since it opens a connection to the X server.
        if (isAtRest && !_isNoted)
            Note();
        (_seen, _isNoted) = (now, isAtRest);
    }

    public void Save()
    {
        Note();
        SaveKnown();
    }

    // As it was last seen, without asking the window system, which may be gone.
    public void SaveKnown()
    {
        if (_file == null)
            return;
        var filling = (IsFullScreen ? Filling.FullScreen : 0) | (_wasMaximized ? Filling.Maximized : 0);
        // A window that was only shrunk for this screen gets its size back on a larger one.
        var size = (_place.Width, _place.Height) == (_shown.Width, _shown.Height) ? _wanted : _place;
        try
        {
            File.WriteAllText(_file, string.Create(CultureInfo.InvariantCulture, $"{_place.X} {_place.Y} {size.Width} {size.Height} {(int)filling}"));
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            Log.Warn($"The window's place can't be saved: {error.Message}");
        }
    }

    // Moves a window completely onto its screen, or to the middle of the current one. Shrinks it proportionally if it doesn't fit.
    // At the first start, only a size is known.
    internal static Place Fit(Place wanted, bool isKnown, IReadOnlyList<Place> screens, int present)
    {
        if (screens.Count == 0)
            return wanted;
        var owner = isKnown ? screens.FirstOrDefault(screen => Reaches(wanted, screen)) : default;
        var screen = owner.Width > 0 ? owner : screens[Math.Clamp(present, 0, screens.Count - 1)];
        var (width, height) = (wanted.Width, wanted.Height);
        var share = Math.Min(screen.Width / (float)width, screen.Height / (float)height);
        if (share < (isKnown ? 1 : 1 / Usable))
            (width, height) = ((int)(width * share * Usable), (int)(height * share * Usable));
        return owner.Width > 0
            ? new Place(Math.Clamp(wanted.X, screen.X, screen.X + screen.Width - width), Math.Clamp(wanted.Y, screen.Y, screen.Y + screen.Height - height), width, height)
            : new Place(screen.X + (screen.Width - width) / 2, screen.Y + (screen.Height - height) / 2, width, height);
    }

    private static bool Reaches(Place window, Place screen) =>
        window.X + window.Width >= screen.X + Visible && window.X < screen.X + screen.Width - Visible
        && window.Y + window.Height >= screen.Y + Visible && window.Y < screen.Y + screen.Height - Visible;

    // Changes to full screen or back. X11's window managers do it alone: some keep the size or the place on top that raylib asks for.
    private void Switch()
    {
        IsFullScreen = !IsFullScreen;
        if (OperatingSystem.IsLinux())
        {
            using var screen = new X11Screen();
            if (screen.FillScreen(IsFullScreen))
                return;
        }
        if (OperatingSystem.IsMacOS())
        {
            MacScreen.Toggle();
            return;
        }
        // A maximised window would keep its size, with the system's panels beside it.
        if (IsFullScreen && Raylib.IsWindowMaximized())
            Raylib.RestoreWindow();
        Raylib.ToggleBorderlessWindowed();
        if (IsFullScreen || !_wasMaximized)
            return;
        Raylib.SetWindowSize(_place.Width, _place.Height);
        Raylib.SetWindowPosition(_place.X, _place.Y);
        Raylib.MaximizeWindow();
    }

    private void Note()
    {
        // macOS and X11's window managers also have keys or buttons of their own for full screen. At log-out, they or the window may already be gone.
        using var screen = OperatingSystem.IsLinux() ? new X11Screen() : null;
        IsFullScreen = OperatingSystem.IsMacOS() ? MacScreen.IsFull : screen?.IsFullScreen() ?? IsFullScreen;
        if (IsFullScreen)
            return;
        _wasMaximized = Raylib.IsWindowMaximized();
        if (!_wasMaximized && !Raylib.IsWindowMinimized())
            _place = Now();
    }

    private static Place Now()
    {
        var corner = Raylib.GetWindowPosition();
        return new Place((int)corner.X, (int)corner.Y, Raylib.GetScreenWidth(), Raylib.GetScreenHeight());
    }

    private static Place ScreenOf(int monitor)
    {
        var corner = Raylib.GetMonitorPosition(monitor);
        return new Place((int)corner.X, (int)corner.Y, Raylib.GetMonitorWidth(monitor), Raylib.GetMonitorHeight(monitor));
    }

    // Null for a missing or invalid file.
    private static int[]? Read(string file)
    {
        try
        {
            int[] numbers = [.. File.ReadAllText(file).Split(' ').Select(number => int.Parse(number, CultureInfo.InvariantCulture))];
            return numbers is [_, _, > 0, > 0, _] ? numbers : null;
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException or FormatException or OverflowException)
        {
            return null;
        }
    }

    internal readonly record struct Place(int X, int Y, int Width, int Height); // in the window system's units
}
