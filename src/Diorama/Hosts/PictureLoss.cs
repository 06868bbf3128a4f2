/*
 * Hooks into Xlib's conversion of incoming expose events, so that each refreshes the current
 * session's renderer before the previous converter handles it as usual.
 */
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;

namespace Diorama.Hosts;

/// <summary>Has the window drawn again when X11 asks for it: without a compositor, it loses whatever another window covers.</summary>
internal static unsafe partial class PictureLoss
{
    private static delegate* unmanaged[Cdecl]<nint, nint, nint, int> _receive;

    /// <summary>
    /// The display comes from the calling thread's current OpenGL context, so the window must be
    /// open first. Without one, nothing is hooked.
    /// </summary>
    public static void Watch()
    {
        const int expose = 12;
        if (OperatingSystem.IsLinux() && LeftButton.GetDisplay() is var display and not 0)
            _receive = XESetWireToEvent(display, expose, &Receive);
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    private static int Receive(nint display, nint happened, nint sent)
    {
        Session.CurrentOrNull?.Renderer?.Refresh();
        // Xlib still needs the event converted and the answer whether to queue it.
        return _receive(display, happened, sent);
    }

    [LibraryImport("libX11.so.6")]
    private static partial delegate* unmanaged[Cdecl]<nint, nint, nint, int> XESetWireToEvent(nint display, int type, delegate* unmanaged[Cdecl]<nint, nint, nint, int> receive);
}
