using System.Runtime.InteropServices;

namespace Diorama.Drawing.Lean;

/// <summary>Software GL takes and returns many megabytes for every figure it draws. Linux then hands each page out anew, which takes longer than the drawing.</summary>
internal static partial class SoftwareMemory
{
    private const int TrimThreshold = -1, TopPad = -2, MapThreshold = -3;

    /// <summary>Lets the process keep what was returned.</summary>
    public static void Keep()
    {
        if (!OperatingSystem.IsLinux())
            return;
        try
        {
            _ = Tune(TrimThreshold, 1 << 30);
            _ = Tune(MapThreshold, 32 << 20);
            _ = Tune(TopPad, 64 << 20);
        }
        catch (Exception error) when (error is DllNotFoundException or EntryPointNotFoundException)
        {
            // Other C libraries than glibc know no such settings.
        }
    }

    [LibraryImport("libc", EntryPoint = "mallopt")]
    private static partial int Tune(int setting, int value);
}
