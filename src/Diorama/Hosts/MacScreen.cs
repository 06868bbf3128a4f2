using System.Runtime.InteropServices;
using Raylib_cs;

namespace Diorama.Hosts;

/// <summary>The full screen of macOS, which the window's green button also uses. raylib's own leaves the menu bar and the Dock above the window.</summary>
internal static unsafe partial class MacScreen
{
    private const string Runtime = "/usr/lib/libobjc.A.dylib";

    private const nint FullScreen = 1 << 14; // in the window's style

    public static bool IsFull => (Send("styleMask") & FullScreen) != 0;

    public static void Toggle() => Send("toggleFullScreen:");

    private static nint Send(string message) => Send((nint)Raylib.GetWindowHandle(), Name(message), 0);

    [LibraryImport(Runtime, EntryPoint = "sel_registerName", StringMarshalling = StringMarshalling.Utf8)]
    private static partial nint Name(string name);

    [LibraryImport(Runtime, EntryPoint = "objc_msgSend")]
    private static partial nint Send(nint window, nint name, nint sender);
}
