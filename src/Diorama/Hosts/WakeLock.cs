/*
 * Keeps the display awake from construction until Dispose: by an execution state on Windows, a
 * caffeinate process on macOS, and elsewhere a timer that resets X11's screen saver.
 */
using System.Diagnostics;
using System.Runtime.InteropServices;

namespace Diorama.Hosts;

internal sealed partial class WakeLock : IDisposable
{
    private const uint Continuous = 0x80000000, DisplayNeeded = 2;

    private readonly X11Screen? _screen;
    private readonly Timer? _reminder;
    /// <summary>
    /// Only on macOS. Its -w option ends it with this process, even if Dispose is never reached.
    /// </summary>
    private readonly Process? _helper;

    public WakeLock()
    {
        // Windows keeps this state per thread, so Dispose must run on the same one.
        if (OperatingSystem.IsWindows())
            _ = SetThreadExecutionState(Continuous | DisplayNeeded);
        else if (OperatingSystem.IsMacOS())
            _helper = Process.Start("caffeinate", $"-d -w {Environment.ProcessId}");
        else
        {
            // The shortest screen saver delay on any system is a minute.
            _screen = new X11Screen();
            _reminder = new Timer(_ => _screen.KeepAwake(), null, TimeSpan.Zero, TimeSpan.FromSeconds(30));
        }
    }

    public void Dispose()
    {
        if (OperatingSystem.IsWindows())
            _ = SetThreadExecutionState(Continuous);
        _helper?.Kill();
        _helper?.Dispose();
        if (_reminder == null)
            return;
        // A callback may still be running, and it must not use the display after it is closed.
        using (var ended = new ManualResetEvent(false))
            if (_reminder.Dispose(ended))
                ended.WaitOne();
        _screen!.Dispose();
    }

    [LibraryImport("kernel32")]
    private static partial uint SetThreadExecutionState(uint state);
}
