using Diorama;
using Xunit;

namespace Testing;

/// <summary>A running game without a window. Disposing of it fails the test if errors were logged, except those read with <see cref="TakeErrors"/>.</summary>
public sealed class HeadlessSession : IDisposable
{
    private const int LinesToKeep = 200;

    private readonly IDisposable _session;
    private readonly List<string> _errors = [];
    private readonly Queue<string> _lines = [];

    internal HeadlessSession(IDisposable session)
    {
        _session = session;
        Log.Written += Keep;
    }

    /// <summary>Returns the errors logged so far and clears the list.</summary>
    public IReadOnlyList<string> TakeErrors()
    {
        string[] taken = [.. _errors];
        _errors.Clear();
        return taken;
    }

    public void Dispose()
    {
        _session.Dispose();
        // Shown only if the test fails.
        TestContext.Current.TestOutputHelper?.WriteLine(string.Join('\n', _lines));
        if (_errors.Count > 0)
            throw new InvalidOperationException("Errors were logged:\n" + string.Join("\n", _errors));
    }

    private void Keep(LogEntry entry)
    {
        if (_lines.Count == LinesToKeep)
            _lines.Dequeue();
        _lines.Enqueue($"{entry.Frame} {entry.Kind}: {entry.Text}");
        if (entry.Kind is LogKind.Error or LogKind.Exception)
            _errors.Add(entry.Kind == LogKind.Exception ? entry.Trace! : entry.Text);
    }
}
