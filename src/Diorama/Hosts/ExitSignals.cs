/*
 * Turns the system's signals to end into a flag that the game's loop polls, and on Windows holds
 * the handler back until Dispose or until the patience runs out.
 */
using System.Runtime.InteropServices;

namespace Diorama.Hosts;

internal sealed class ExitSignals : IDisposable
{
    private static readonly TimeSpan Patience = TimeSpan.FromSeconds(4);

    private readonly ManualResetEventSlim _ended = new();
    private readonly PosixSignalRegistration[] _registrations;
    /// <summary>
    /// Volatile, because the handler runs on another thread than the loop that reads it.
    /// </summary>
    private volatile bool _came;

    public ExitSignals() =>
        _registrations = [.. new[] { PosixSignal.SIGINT, PosixSignal.SIGTERM, PosixSignal.SIGHUP, PosixSignal.SIGQUIT }.Select(signal => PosixSignalRegistration.Create(signal, Answer))];

    public bool Came => _came;

    public void Dispose()
    {
        // Releases a waiting Answer, so it must follow the saving.
        _ended.Set();
        foreach (var registration in _registrations)
            registration.Dispose();
    }

    private void Answer(PosixSignalContext context)
    {
        context.Cancel = true; // the game ends by itself, after saving
        _came = true;
        // Windows ends the process as soon as this returns.
        if (OperatingSystem.IsWindows())
            _ended.Wait(Patience);
    }
}
