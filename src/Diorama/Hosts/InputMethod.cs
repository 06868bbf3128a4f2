using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;

namespace Diorama.Hosts;

/// <summary>Hides keys from the game that an input method uses, such as the Enter that chooses a Chinese word. GLFW does so only on Windows and macOS.</summary>
internal static unsafe partial class InputMethod
{
    private const string Xlib = "libX11.so.6";

    // Xlib only uses an input method that this variable names. It doesn't document the two functions: without them, the game gets all keys.
    private static readonly bool IsUsed = Environment.GetEnvironmentVariable("XMODIFIERS") is not (null or "" or "@im=none" or "@im=local")
        && NativeLibrary.TryLoad(Xlib, out var xlib)
        && NativeLibrary.TryGetExport(xlib, nameof(_XRegisterFilterByType), out _) && NativeLibrary.TryGetExport(xlib, nameof(_XUnregisterFilter), out _);

    private static nint _window; // 0 while nobody types
    private static nint _time; // of the last key

    // Called in every frame: X11 only asks the newest filter, and the input method adds its own again with each focus of the window.
    public static void Watch(bool isTyping)
    {
        if (!isTyping && _window == 0)
            return;
        var display = IsUsed ? LeftButton.GetDisplay() : 0;
        if (display == 0)
            return;
        _XUnregisterFilter(display, _window, &Filter, 0);
        if (!isTyping)
            _window = 0;
        else if (_window != 0 || XGetInputFocus(display, out _window, out _) != 0)
            _XRegisterFilterByType(display, _window, KeyPress.Kind, KeyPress.Kind, &Filter, 0);
    }

    // The input method sends the keys again that it doesn't use. Control and Alt can't wait for that: they may be released meanwhile.
    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    private static int Filter(nint display, nint window, KeyPress* key, nint data)
    {
        const int control = 1 << 2, alt = 1 << 3, firstModifier = 0xffe1, lastModifier = 0xffee;
        // ibus sends some keys again without their time, and GLFW ignores old keys.
        _time = key->Time = key->Time == 0 ? _time : key->Time;
        _XUnregisterFilter(display, window, &Filter, 0);
        var isTaken = XFilterEvent(key, 0);
        _XRegisterFilterByType(display, window, KeyPress.Kind, KeyPress.Kind, &Filter, 0);
        if (isTaken != 0 && (key->State & (control | alt)) == 0 && XLookupKeysym(key, 0) is < firstModifier or > lastModifier)
            key->Type = 0; // GLFW ignores such an event
        return isTaken;
    }

    [LibraryImport(Xlib)]
    private static partial int XGetInputFocus(nint display, out nint window, out int revertTo);

    [LibraryImport(Xlib)]
    private static partial int XFilterEvent(KeyPress* key, nint window);

    [LibraryImport(Xlib)]
    private static partial nint XLookupKeysym(KeyPress* key, int index);

    [LibraryImport(Xlib)]
    private static partial void _XRegisterFilterByType(nint display, nint window, int from, int to, delegate* unmanaged[Cdecl]<nint, nint, KeyPress*, nint, int> filter, nint data);

    [LibraryImport(Xlib)]
    private static partial void _XUnregisterFilter(nint display, nint window, delegate* unmanaged[Cdecl]<nint, nint, KeyPress*, nint, int> filter, nint data);

    // The beginning of Xlib's XKeyEvent.
    [StructLayout(LayoutKind.Sequential)]
    private struct KeyPress
    {
        public const int Kind = 2;

        public int Type;
        public nint Serial;
        public int IsSent;
        public nint Display, Window, Root, Child, Time;
        public int X, Y, RootX, RootY, State;
    }
}
