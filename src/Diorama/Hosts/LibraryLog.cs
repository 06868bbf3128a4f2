using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using Raylib_cs;

namespace Diorama.Hosts;

/// <summary>Takes what raylib has to say. When no window can be opened, raylib only says so, goes on and crashes; the program ends before that.</summary>
internal static unsafe class LibraryLog
{
    /// <summary>No X11, no OpenGL, too old an OpenGL, no picture format, no context.</summary>
    private static readonly string[] Ends = ["Failed to initialize GLFW", "Error: 65542", "Error: 65543", "Error: 65545", "create OpenGL context"];

    private static AppOptions? _opening;

    /// <summary>May be called more than once: sound is opened before the window.</summary>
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
        Log.Warn(text);
        if (_opening == null || !Array.Exists(Ends, end => text.Contains(end, StringComparison.Ordinal)))
            return;
        PlainMessage.Show(_opening.Title, $"{_opening.TextOf(StartProblem.NoGraphics)}{MissingPackage()}");
        Environment.Exit(1);
    }

    /// <summary>On a slim Linux it may be only a library that is missing.</summary>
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
