using System.Numerics;
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;

namespace Diorama.Hosts;

/// <summary>Knows where the left button was pressed and released. raylib only knows the state after a poll, and a slow frame may contain whole clicks.</summary>
internal static unsafe partial class LeftButton
{
    private static delegate* unmanaged[Cdecl]<nint, ButtonEvent*, nint, int> _receive;

    // In window pixels, until the reader clears them. Always empty on macOS.
    public static List<(bool IsPressed, Vector2 Place)> Changes { get; } = [];

    public static void Note(bool isPressed, int x, int y) => Changes.Add((isPressed, new Vector2(x, y)));

    // On Windows the window's messages are noted instead.
    public static void Watch()
    {
        var display = OperatingSystem.IsLinux() ? GetDisplay() : 0;
        if (display == 0)
            return;
        _receive = XESetWireToEvent(display, ButtonEvent.Press, &Receive);
        _ = XESetWireToEvent(display, ButtonEvent.Release, &Receive);
    }

    // Called for every press and release that arrives from the X server.
    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    private static int Receive(nint display, ButtonEvent* happened, nint sent)
    {
        const int left = 1;
        var isWanted = _receive(display, happened, sent);
        if (happened->Button == left)
            Note(happened->Type == ButtonEvent.Press, happened->X, happened->Y);
        return isWanted;
    }

    [LibraryImport("libGL.so.1", EntryPoint = "glXGetCurrentDisplay")]
    public static partial nint GetDisplay();

    [LibraryImport("libX11.so.6")]
    private static partial delegate* unmanaged[Cdecl]<nint, ButtonEvent*, nint, int> XESetWireToEvent(nint display, int type, delegate* unmanaged[Cdecl]<nint, ButtonEvent*, nint, int> receive);

    // The beginning of Xlib's XButtonEvent.
    [StructLayout(LayoutKind.Sequential)]
    private struct ButtonEvent
    {
        public const int Press = 4, Release = 5;

        public int Type;
        public nint Serial;
        public int IsSent;
        public nint Display, Window, Root, Child, Time;
        public int X, Y, RootX, RootY, State, Button;
    }
}
