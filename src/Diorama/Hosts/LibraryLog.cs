using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using Raylib_cs;

namespace Diorama.Hosts;

/// <summary>Receives raylib's log. If no window can be opened, raylib only logs an error and crashes later; this class ends the program first.</summary>
internal static unsafe class LibraryLog
{
    private const string NoScreen = "No window can be opened: there is no X11 screen. On Wayland, please install Xwayland.";

    // No X11, no OpenGL, OpenGL too old, no pixel format, no context, no driver on Windows.
    private static readonly string[] Ends = ["Failed to initialize GLFW", "Error: 65542", "Error: 65543", "Error: 65545", "create OpenGL context", "dummy context"];

    private static AppOptions? _opening;
    private static bool _hasNoScreen; // or only that of another user, or of Wayland

    public static void Listen() => Raylib.SetTraceLogCallback(&Write);

    public static void OpenWindow(AppOptions options)
    {
        _opening = options;
        Listen();
        Raylib.InitWindow(options.Width, options.Height, options.Title);
        _opening = null;
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    private static void Write(int level, sbyte* format, sbyte* arguments)
    {
        var text = Logging.GetLogMessage((nint)format, (nint)arguments);
        Log.WarnOnce(text);
        _hasNoScreen |= text.Contains("Error: 65550", StringComparison.Ordinal);
        if (_opening == null || !Array.Exists(Ends, end => text.Contains(end, StringComparison.Ordinal)))
            return;
        PlainMessage.Show(_opening.Title, _hasNoScreen ? NoScreen : $"{_opening.TextOf(StartProblem.NoGraphics)}{MissingPackage()}");
        Environment.Exit(1);
    }

    // Names a library that may be missing on a minimal Linux.
    private static string MissingPackage()
    {
        if (!OperatingSystem.IsLinux())
            return "";
        foreach (var (library, package) in new[] { ("libX11.so.6", "libx11-6"), ("libGL.so.1", "libgl1") })
            if (!NativeLibrary.TryLoad(library, out _))
                return $"\n{library} ({package})";
        return "";
    }
}
