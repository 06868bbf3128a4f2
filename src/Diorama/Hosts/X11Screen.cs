using System.Runtime.InteropServices;
using Diorama.Tools;

namespace Diorama.Hosts;

/// <summary>X11 functions that raylib lacks, over a separate connection.</summary>
internal sealed unsafe partial class X11Screen : IDisposable
{
    private const string Xlib = "libX11.so.6", Modes = "libXrandr.so.2";

    private readonly nint _display = XOpenDisplay(null);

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
            if (rateCount == 0)
                modes.Add(new ScreenMode(sizes[i].Width, sizes[i].Height, 0));
        }
        XRRFreeScreenConfigInfo(info);
        modes.Sort(static (one, other) => (one.Width, one.Height, one.Rate).CompareTo((other.Width, other.Height, other.Rate)));
        return modes;
    }

    public void KeepAwake()
    {
        if (_display == 0)
            return;
        _ = XResetScreenSaver(_display); // like a key press
        _ = XFlush(_display);
    }

    public void Dispose()
    {
        if (_display != 0)
            _ = XCloseDisplay(_display);
    }

    [LibraryImport(Xlib)]
    private static partial nint XOpenDisplay(byte* name);

    [LibraryImport(Xlib)]
    private static partial nint XDefaultRootWindow(nint display);

    [LibraryImport(Xlib)]
    private static partial int XResetScreenSaver(nint display);

    [LibraryImport(Xlib)]
    private static partial int XFlush(nint display);

    [LibraryImport(Xlib)]
    private static partial int XCloseDisplay(nint display);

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
}
