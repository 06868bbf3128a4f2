using System.Runtime.InteropServices;

namespace Diorama.Hosts;

/// <summary>Gives X11 a short list of accents. It would read its own list twice, which takes as long as loading all pictures of the game.</summary>
internal sealed partial class DeadKeys : IDisposable
{
    private const string Setting = "XCOMPOSEFILE";

    private readonly bool _isGiven;

    // X11 reads the list while the window opens.
    public DeadKeys(string file)
    {
        if (!OperatingSystem.IsLinux() || !File.Exists(file) || HasOwn())
            return;
        Set(Setting, file, 1);
        _isGiven = true;
    }

    public void Dispose()
    {
        if (_isGiven)
            Unset(Setting);
    }

    // Whether the player has a list of his own.
    private static bool HasOwn() =>
        Environment.GetEnvironmentVariable(Setting) != null || File.Exists(Path.Combine(Environment.GetFolderPath(Environment.SpecialFolder.UserProfile), ".XCompose"));

    [LibraryImport("libc", EntryPoint = "setenv", StringMarshalling = StringMarshalling.Utf8)]
    private static partial int Set(string name, string value, int replaces);

    [LibraryImport("libc", EntryPoint = "unsetenv", StringMarshalling = StringMarshalling.Utf8)]
    private static partial int Unset(string name);
}
