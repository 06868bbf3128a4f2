using System.Runtime.InteropServices;

namespace Diorama.Hosts;

/// <summary>Keeps the screen from sleeping while the program runs. Where that can't be had, nothing happens.</summary>
internal static partial class Awake
{
    private const uint Continuous = 0x80000000;
    private const uint DisplayRequired = 2;
    private const uint Utf8 = 0x08000100;
    private const uint On = 255;

    private const string Xlib = "libX11.so.6";
    private const string MacText = "/System/Library/Frameworks/CoreFoundation.framework/CoreFoundation";
    private const string MacPower = "/System/Library/Frameworks/IOKit.framework/IOKit";

    /// <summary>Call it on the main thread: Windows keeps the wish for as long as its thread lives.</summary>
    public static void Keep()
    {
        try
        {
            if (OperatingSystem.IsWindows())
                _ = SetThreadExecutionState(Continuous | DisplayRequired);
            else if (OperatingSystem.IsMacOS())
                _ = IOPMAssertionCreateWithName(MacString("PreventUserIdleDisplaySleep"), On, MacString("A game is being played"), out _);
            else if (XOpenDisplay(0) is not 0 and var display)
            {
                // Lasts for as long as this connection, which is never closed.
                XScreenSaverSuspend(display, 1);
                _ = XFlush(display);
            }
        }
        catch (Exception error) when (error is DllNotFoundException or EntryPointNotFoundException)
        {
            Log.Info($"The screen may go to sleep: {error.Message}");
        }
    }

    private static nint MacString(string text) => CFStringCreateWithCString(0, text, Utf8);

    [LibraryImport("kernel32")]
    private static partial uint SetThreadExecutionState(uint flags);

    [LibraryImport(Xlib)]
    private static partial nint XOpenDisplay(nint name);

    [LibraryImport(Xlib)]
    private static partial int XFlush(nint display);

    [LibraryImport("libXss.so.1")]
    private static partial void XScreenSaverSuspend(nint display, int isSuspended);

    [LibraryImport(MacText, StringMarshalling = StringMarshalling.Utf8)]
    private static partial nint CFStringCreateWithCString(nint allocator, string text, uint encoding);

    [LibraryImport(MacPower)]
    private static partial int IOPMAssertionCreateWithName(nint type, uint level, nint reason, out uint id);
}
