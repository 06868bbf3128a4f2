using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;

namespace Diorama.Hosts;

/// <summary>Handles a destroyed window and a lost X11 display, as at log-out. Otherwise both would end the process without saving.</summary>
internal static unsafe partial class ScreenLoss
{
    private const string Xlib = "libX11.so.6";

    private static volatile bool _windowIsGone;
    private static bool _screenIsGone;
    private static Action? _savePlace;

    public static bool WindowIsGone => _windowIsGone;

    public static void Watch(Action savePlace)
    {
        _savePlace = savePlace;
        _windowIsGone = false;
        XSetErrorHandler(&NoteError);
        XSetIOErrorHandler(&Leave);
    }

    // Errors of a single request leave the connection intact.
    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    private static int NoteError(nint display, ErrorEvent* error)
    {
        const byte badWindow = 3, badDrawable = 9;
        _windowIsGone |= error->Code is badWindow or badDrawable && !X11Screen.IsSearching;
        return 0;
    }

    // The process ends when this returns, so everything must be saved here.
    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    private static int Leave(nint display)
    {
        if (_screenIsGone)
            return 0;
        _screenIsGone = true;
        if (App.IsMainThread)
        {
            Session.CurrentOrNull?.TellQuitting();
            _savePlace?.Invoke();
        }
        Environment.Exit(0);
        return 0;
    }

    [LibraryImport(Xlib)]
    private static partial nint XSetErrorHandler(delegate* unmanaged[Cdecl]<nint, ErrorEvent*, int> handler);

    [LibraryImport(Xlib)]
    private static partial nint XSetIOErrorHandler(delegate* unmanaged[Cdecl]<nint, int> handler);

    [StructLayout(LayoutKind.Sequential)]
    private struct ErrorEvent
    {
        public int Type;
        public nint Display;
        public nuint Resource;
        public nuint Serial;
        public byte Code;
    }
}
