using System.Runtime.InteropServices;

namespace Diorama.Hosts;

/// <summary>Gives the X window system a short list of how accents and letters join. It would read its own twice, with thousands of signs, which takes as long as all of the game's pictures.</summary>
internal sealed partial class DeadKeys : IDisposable
{
    private const string Setting = "XCOMPOSEFILE";

    private readonly bool _isGiven;

    /// <summary>The list is read while the window opens.</summary>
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

    /// <summary>Whether the player has written a list.</summary>
    private static bool HasOwn() =>
        Environment.GetEnvironmentVariable(Setting) != null || File.Exists(Path.Combine(Environment.GetFolderPath(Environment.SpecialFolder.UserProfile), ".XCompose"));

    [LibraryImport("libc", EntryPoint = "setenv", StringMarshalling = StringMarshalling.Utf8)]
    private static partial int Set(string name, string value, int replaces);

    [LibraryImport("libc", EntryPoint = "unsetenv", StringMarshalling = StringMarshalling.Utf8)]
    private static partial int Unset(string name);
}
