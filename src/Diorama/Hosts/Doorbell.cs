using System.Diagnostics;
using System.Runtime.InteropServices;

namespace Diorama.Hosts;

/// <summary>Lets a second start of the program bring the first one to the front: it creates a file, which the first one deletes.</summary>
internal sealed partial class Doorbell(string folder)
{
    private const uint AnyProcess = uint.MaxValue;

    private static readonly TimeSpan Pause = TimeSpan.FromSeconds(0.2);

    // The first program may still be opening its window.
    private static readonly TimeSpan Patience = TimeSpan.FromSeconds(4);

    private readonly string _file = FileIn(folder);
    private long _heardAt;

    public bool Rings()
    {
        if (Stopwatch.GetElapsedTime(_heardAt) < Pause)
            return false;
        _heardAt = Stopwatch.GetTimestamp();
        return File.Exists(_file) && Remove(_file);
    }

    public static bool Ring(string folder)
    {
        var file = FileIn(folder);
        // On Windows, a program may come to the front only if the one that the player has just started allows it.
        if (OperatingSystem.IsWindows())
            AllowSetForegroundWindow(AnyProcess);
        try
        {
            File.WriteAllBytes(file, []);
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            return false;
        }
        for (var start = Stopwatch.GetTimestamp(); Stopwatch.GetElapsedTime(start) < Patience;)
        {
            Thread.Sleep(Pause / 4);
            if (!File.Exists(file))
                return true;
        }
        Remove(file);
        return false;
    }

    // Each desktop has its own file: at a second one, nobody would see the first program come forward.
    private static string FileIn(string folder)
    {
        // The screen's number is left out, since :0 and :0.0 are the same.
        var display = OperatingSystem.IsLinux() ? Environment.GetEnvironmentVariable("DISPLAY")?.Split('.')[0] : null;
        return Path.Combine(folder, "come-forward" + display);
    }

    private static bool Remove(string file)
    {
        try
        {
            File.Delete(file);
            return true;
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            return false;
        }
    }

    [LibraryImport("user32")]
    [return: MarshalAs(UnmanagedType.Bool)]
    private static partial bool AllowSetForegroundWindow(uint process);
}
