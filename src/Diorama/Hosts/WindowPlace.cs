using System.Globalization;
using Raylib_cs;

namespace Diorama.Hosts;

/// <summary>Where the window lay and how large it was when the program was left. It opens there again.</summary>
internal sealed class WindowPlace
{
    private const string FileName = "window.txt";

    /// <summary>So much of the window has to lie on a screen, or nobody could take hold of it.</summary>
    private const int Visible = 100;

    private readonly string _file;
    private (int X, int Y)? _corner;
    private (int Width, int Height) _size;
    private bool _isFull;

    private WindowPlace(string file, AppOptions options)
    {
        _file = file;
        _size = (options.Width, options.Height);
        if (Read() is not [var x, var y, var width, var height, var isFull])
            return;
        (_corner, _size, _isFull) = ((x, y), (width, height), isFull != 0);
    }

    /// <summary>The options with the size of last time.</summary>
    public static AppOptions Recall(AppOptions options, string folder)
    {
        var place = new WindowPlace(Path.Combine(folder, FileName), options);
        return options with { Width = place._size.Width, Height = place._size.Height, Place = place };
    }

    /// <summary>Moves the window that has just been opened.</summary>
    public void Apply()
    {
        if (_corner is { } corner && IsOnScreen(corner))
            Raylib.SetWindowPosition(corner.X, corner.Y);
        if (_isFull)
            Raylib.ToggleBorderlessWindowed();
    }

    /// <summary>Call it before the window fills the screen or goes: a full screen says nothing about the window.</summary>
    public void Note()
    {
        _isFull = Raylib.IsWindowState(ConfigFlags.BorderlessWindowMode);
        if (_isFull || Raylib.IsWindowMinimized())
            return;
        var corner = Raylib.GetWindowPosition();
        (_corner, _size) = (((int)corner.X, (int)corner.Y), (Raylib.GetScreenWidth(), Raylib.GetScreenHeight()));
    }

    /// <summary>A place that can't be written is only forgotten.</summary>
    public void Save()
    {
        Note();
        if (_corner is not { } corner)
            return;
        try
        {
            File.WriteAllText(_file, string.Create(CultureInfo.InvariantCulture, $"{corner.X} {corner.Y} {_size.Width} {_size.Height} {(_isFull ? 1 : 0)}"));
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            Log.Warn($"The window's place can't be saved: {error.Message}");
        }
    }

    private static bool IsOnScreen((int X, int Y) corner)
    {
        for (var i = 0; i < Raylib.GetMonitorCount(); i++)
        {
            var screen = Raylib.GetMonitorPosition(i);
            if (corner.X >= screen.X - Visible && corner.X < screen.X + Raylib.GetMonitorWidth(i) - Visible
                && corner.Y >= screen.Y && corner.Y < screen.Y + Raylib.GetMonitorHeight(i) - Visible)
                return true;
        }
        return false;
    }

    /// <summary>Null for a file that isn't there or makes no sense.</summary>
    private int[]? Read()
    {
        try
        {
            int[] numbers = [.. File.ReadAllText(_file).Split(' ').Select(number => int.Parse(number, CultureInfo.InvariantCulture))];
            return numbers is [_, _, > 0, > 0, _] ? numbers : null;
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException or FormatException or OverflowException)
        {
            return null;
        }
    }
}
