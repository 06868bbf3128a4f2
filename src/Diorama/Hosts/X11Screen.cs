/*
 * Opens its own connection to the X server to list screen modes, hold off the screen saver, and
 * read or change the full-screen state of this process's window. The full-screen methods first
 * search for the window, then read its state property or send the window manager a request. If the
 * connection can't be opened, the public methods return an empty, null or false result or do
 * nothing.
 */
using System.Runtime.InteropServices;
using Diorama.Tools;

namespace Diorama.Hosts;

/// <summary>X11 functions that raylib lacks, over a separate connection.</summary>
internal sealed unsafe partial class X11Screen : IDisposable
{
    private const string Xlib = "libX11.so.6", Modes = "libXrandr.so.2";
    private const string State = "_NET_WM_STATE", FullScreen = "_NET_WM_STATE_FULLSCREEN";

    /// <summary>
    /// 0 if no X server can be reached. The null name selects the display in the DISPLAY variable.
    /// </summary>
    private readonly nint _display = XOpenDisplay(null);

    /// <summary>
    /// While this is true, ScreenLoss doesn't take an error about a missing window as the loss of
    /// the game's own.
    /// </summary>
    public static bool IsSearching { get; private set; } // the windows of other programs may vanish meanwhile

    /// <summary>
    /// Sorted by width, height and rate. Empty without a display or screen information.
    /// </summary>
    public IReadOnlyList<ScreenMode> ReadModes()
    {
        var modes = new List<ScreenMode>();
        var info = _display == 0 ? 0 : XRRGetScreenInfo(_display, XDefaultRootWindow(_display));
        if (info == 0)
            return modes;
        var sizes = XRRConfigSizes(info, out var count);
        for (var i = 0; i < count; i++)
        {
            var rates = XRRConfigRates(info, i, out var rateCount);
            for (var rate = 0; rate < rateCount; rate++)
                modes.Add(new ScreenMode(sizes[i].Width, sizes[i].Height, rates[rate]));
            // A size without known rates is still listed, with 0 as its rate.
            if (rateCount == 0)
                modes.Add(new ScreenMode(sizes[i].Width, sizes[i].Height, 0));
        }
        // The sizes and rates point into this memory, so it is freed only after the loop has
        // copied them.
        XRRFreeScreenConfigInfo(info);
        modes.Sort(static (one, other) => (one.Width, one.Height, one.Rate).CompareTo((other.Width, other.Height, other.Rate)));
        return modes;
    }

    public void KeepAwake()
    {
        if (_display == 0)
            return;
        _ = XResetScreenSaver(_display); // like a key press
        // No reply is awaited here, so without this the request could stay in Xlib's buffer.
        _ = XFlush(_display);
    }

    // Null if there is no window manager that can do it.
    public bool? IsFullScreen() => FindWindow() is var window and not 0 ? Read(window, Atom(State)).Contains(Atom(FullScreen)) : null;

    // Asks the window manager. False if there is none that can do it.
    public bool FillScreen(bool on)
    {
        var window = FindWindow();
        if (window == 0)
            return false;
        // The layout that _NET_WM_STATE prescribes: action 1 adds the state and 0 removes it, and
        // source 1 stands for a normal application.
        var message = new ClientMessage
        {
            Type = ClientMessage.Kind,
            Window = window,
            MessageType = Atom(State),
            Format = 32,
            Action = on ? 1 : 0,
            State = Atom(FullScreen),
            Source = 1,
        };
        // With these masks, the message to the root window reaches the window manager, which
        // listens there.
        const nint substructureNotify = 1 << 19, substructureRedirect = 1 << 20;
        _ = XSendEvent(_display, XDefaultRootWindow(_display), 0, substructureNotify | substructureRedirect, &message);
        _ = XFlush(_display);
        // The request is only sent by now; the window may change later.
        return true;
    }

    public void Dispose()
    {
        if (_display != 0)
            _ = XCloseDisplay(_display);
    }

    // 0 if no window manager can change the window to full screen.
    private nint FindWindow()
    {
        if (_display == 0)
            return 0;
        var root = XDefaultRootWindow(_display);
        IsSearching = true;
        var window = Read(root, Atom("_NET_SUPPORTED")).Contains(Atom(FullScreen)) ? FindWindow(root) : 0;
        // The calls in between wait for the server's replies, so their errors have arrived before
        // this is reset.
        IsSearching = false;
        return window;
    }

    // The window of this process. Not every window manager lists it, and most put it into a frame.
    private nint FindWindow(nint root)
    {
        var pid = Atom("_NET_WM_PID");
        // Searched breadth first, in a list that grows during the loop. With the listed windows a
        // and b it starts as a, b, root; the children of a and b come next, then those of the
        // root, which lead to windows that aren't listed.
        List<nint> windows = [.. Read(root, Atom("_NET_CLIENT_LIST")), root];
        for (var i = 0; i < windows.Count; i++)
        {
            // A window without this property gives an empty array, which doesn't match.
            if (Read(windows[i], pid) is [var id, ..] && id == Environment.ProcessId)
                return windows[i];
            // 0 if the query failed, for example because the window has just closed. The search
            // goes on with the others.
            if (XQueryTree(_display, windows[i], out _, out _, out var children, out var count) == 0)
                continue;
            windows.AddRange(new ReadOnlySpan<nint>(children, (int)count));
            _ = XFree(children);
        }
        return 0;
    }

    /// <summary>
    /// Empty if the property is missing or can't be read. Fits only properties of format 32, such
    /// as atoms, windows and numbers.
    /// </summary>
    private nint[] Read(nint window, nint property)
    {
        // The length counts units of 32 bits, so at most 1024 values are returned.
        const nint any = 0, most = 1024;
        if (XGetWindowProperty(_display, window, property, 0, most, 0, any, out _, out _, out var count, out _, out var data) != 0 || data == null)
            return [];
        // Xlib stores values of format 32 as C longs, which take 8 bytes on 64-bit Linux, hence
        // nint and not int.
        nint[] values = [.. new ReadOnlySpan<nint>(data, (int)count)];
        _ = XFree(data);
        return values;
    }

    /// <summary>
    /// The 0 has the server create an atom for a name that it doesn't know yet.
    /// </summary>
    private nint Atom(string name) => XInternAtom(_display, name, 0);

    [LibraryImport(Xlib)]
    private static partial nint XOpenDisplay(byte* name);

    [LibraryImport(Xlib)]
    private static partial nint XDefaultRootWindow(nint display);

    [LibraryImport(Xlib)]
    private static partial int XResetScreenSaver(nint display);

    [LibraryImport(Xlib)]
    private static partial int XSendEvent(nint display, nint window, int propagate, nint mask, ClientMessage* message);

    [LibraryImport(Xlib)]
    private static partial int XFlush(nint display);

    [LibraryImport(Xlib)]
    private static partial int XCloseDisplay(nint display);

    [LibraryImport(Xlib, StringMarshalling = StringMarshalling.Utf8)]
    private static partial nint XInternAtom(nint display, string name, int onlyIfExists);

    [LibraryImport(Xlib)]
    private static partial int XGetWindowProperty(nint display, nint window, nint property, nint from, nint length, int delete, nint type,
        out nint actualType, out int format, out nint count, out nint rest, out nint* data);

    [LibraryImport(Xlib)]
    private static partial int XQueryTree(nint display, nint window, out nint root, out nint parent, out nint* children, out uint count);

    [LibraryImport(Xlib)]
    private static partial int XFree(void* data);

    [LibraryImport(Modes)]
    private static partial nint XRRGetScreenInfo(nint display, nint window);

    [LibraryImport(Modes)]
    private static partial Size* XRRConfigSizes(nint info, out int count);

    [LibraryImport(Modes)]
    private static partial short* XRRConfigRates(nint info, int size, out int count);

    [LibraryImport(Modes)]
    private static partial void XRRFreeScreenConfigInfo(nint info);

    [StructLayout(LayoutKind.Sequential)]
    private struct Size
    {
        public int Width, Height, WidthMillimetres, HeightMillimetres;
    }

    // As large as Xlib's XEvent.
    [StructLayout(LayoutKind.Sequential, Size = 192)]
    private struct ClientMessage
    {
        public const int Kind = 33;

        public int Type;
        public nint Serial;
        public int IsSent;
        public nint Display, Window, MessageType;
        public int Format;
        /// <summary>
        /// The first four of the event's five data values. State2 stays 0, since only one state is
        /// changed.
        /// </summary>
        public nint Action, State, State2, Source;
    }
}
