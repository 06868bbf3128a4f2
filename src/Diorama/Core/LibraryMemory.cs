using System.Runtime.InteropServices;

namespace Diorama;

/// <summary>Tells Linux how soon it gets back the memory that libraries no longer need. Other systems know by themselves.</summary>
internal static partial class LibraryMemory
{
    private const int TrimThreshold = -1, TopPad = -2, MapThreshold = -3, MostHeaps = -8;

    /// <summary>Large pieces at once, since pictures are decoded in tens of megabytes. The small ones that software GL takes and returns in every frame are kept.</summary>
    public static void GiveBack() => Tune((MapThreshold, 1 << 20), (TrimThreshold, 1 << 21), (MostHeaps, 3));

    /// <summary>Hardly ever: software GL takes and returns many megabytes for every figure it draws, and getting them anew takes longer than the drawing.</summary>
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
            // Other C libraries than glibc know no such settings.
        }
    }

    [LibraryImport("libc", EntryPoint = "mallopt")]
    private static partial int Tune(int setting, int value);
}
