/*
 * Writes the given files to a temporary content folder, starts a headless session on it and runs
 * one frame.
 */
using Testing;

namespace Diorama.Tests.Ui;

internal sealed class UiFiles : IDisposable
{
    private readonly TestFolder _folder = new();
    private readonly HeadlessSession _session;

    public UiFiles(params (string Path, string Text)[] files)
    {
        foreach (var (path, text) in files)
            _folder.Write(path, text);
        _session = Headless.Start(contentFolder: _folder.Path);
        App.Step();
    }

    public IReadOnlyList<string> TakeErrors() => _session.TakeErrors();

    public void Dispose()
    {
        // The session ends first, while its content folder still exists.
        _session.Dispose();
        _folder.Dispose();
    }
}
