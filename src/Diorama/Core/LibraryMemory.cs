using System.Runtime.InteropServices;

namespace Diorama;

/// <summary>Sets how soon the C library returns freed memory to Linux. Other systems need no setting.</summary>
internal static partial class LibraryMemory
{
    private const int TrimThreshold = -1, TopPad = -2, MapThreshold = -3, MostHeaps = -8;

    // Large blocks are returned at once: decoded pictures take tens of megabytes. Small ones are kept: software GL allocates them in every frame.
    public static void GiveBack() => Tune((MapThreshold, 1 << 20), (TrimThreshold, 1 << 21), (MostHeaps, 3));

    // Software GL allocates many megabytes for every figure, and getting them from the system takes longer than drawing.
    public static void Keep() => Tune((TrimThreshold, 1 << 30), (MapThreshold, 32 << 20), (TopPad, 64 << 20));

    private static void Tune(params ReadOnlySpan<(int Setting, int Value)> wishes)
    {
        if (!OperatingSystem.IsLinux())
            return;
        try
        {
            foreach (var (setting, value) in wishes)
                _ = Tune(setting, value);
        }
        catch (Exception error) when (error is DllNotFoundException or EntryPointNotFoundException)
        {
            // Only glibc has these settings.
        }
    }

    [LibraryImport("libc", EntryPoint = "mallopt")]
    private static partial int Tune(int setting, int value);
}
