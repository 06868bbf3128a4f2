using System.Runtime.InteropServices;
using Diorama.Storage;

namespace Diorama;

/// <summary>Settings that libraries read from the environment on Linux. Those that the player has set stay.</summary>
internal static partial class LibrarySettings
{
    // Must be called before other threads start, since a new setting can move the list while they read it.
    public static void Give(AppOptions options)
    {
        if (!OperatingSystem.IsLinux())
            return;
        // .NET copies the list now, so programs that the game opens don't receive what follows.
        _ = Environment.GetEnvironmentVariables();

        // PulseAudio and PipeWire: milliseconds of sound kept ready. With the 19 that raylib requests, each short delay leaves a hole in the music.
        _ = Set("PULSE_LATENCY_MSEC", "50", 0);

        // A short list of accents. X11 would read its own twice, which takes as long as loading all pictures of the game.
        var accents = Path.Combine(UserFolder.ContentOf(options), "fonts", "dead_keys");
        var own = Path.Combine(Environment.GetFolderPath(Environment.SpecialFolder.UserProfile), ".XCompose");
        if (File.Exists(accents) && !File.Exists(own))
            _ = Set("XCOMPOSEFILE", accents, 0);
    }

    [LibraryImport("libc", EntryPoint = "setenv", StringMarshalling = StringMarshalling.Utf8)]
    private static partial int Set(string name, string value, int replaces);
}
