using System.Runtime.InteropServices;

namespace Diorama.Hosts;

/// <summary>Receives the window's messages on Windows. raylib ignores log-off, and the process may end as soon as its message is answered.</summary>
internal static unsafe partial class WindowMessages
{
    private const int Procedure = -4;
    private const uint Paint = 0x0F, EndSession = 0x16, LeftDown = 0x201, LeftUp = 0x202;

    private static nint _before;
    private static Action? _end; // must save everything before it returns

    public static void Watch(void* window, Action end)
    {
        _end = end;
        _before = SetWindowLong((nint)window, Procedure, (nint)(delegate* unmanaged<nint, uint, nint, nint, nint>)&Answer);
    }

    [UnmanagedCallersOnly]
    private static nint Answer(nint window, uint message, nint first, nint second)
    {
        if (message is LeftDown or LeftUp)
            LeftButton.Note(message == LeftDown, (short)second, (short)(second >> 16));
        if (message == Paint)
            Session.CurrentOrNull?.Renderer?.Refresh();
        // The first value is 0 if another program has cancelled the log-off.
        if (message != EndSession || first == 0)
            return CallWindowProc(_before, window, message, first, second);
        _end?.Invoke();
        _end = null;
        return 0;
    }

    [LibraryImport("user32", EntryPoint = "SetWindowLongPtrW")]
    private static partial nint SetWindowLong(nint window, int index, nint value);

    [LibraryImport("user32", EntryPoint = "CallWindowProcW")]
    private static partial nint CallWindowProc(nint procedure, nint window, uint message, nint first, nint second);
}
