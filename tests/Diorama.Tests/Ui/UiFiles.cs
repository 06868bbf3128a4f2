using Testing;

namespace Diorama.Tests.Ui;

/// <summary>A session over a few content files written by the test.</summary>
internal sealed class UiFiles : IDisposable
{
    private readonly string _folder = Directory.CreateTempSubdirectory("ui-test").FullName;
    private readonly HeadlessSession _session;

    public UiFiles(params (string Path, string Text)[] files)
    {
        foreach (var (path, text) in files)
        {
            var full = Path.Combine(_folder, path);
            Directory.CreateDirectory(Path.GetDirectoryName(full)!);
            File.WriteAllText(full, text);
        }
        _session = Headless.Start(contentFolder: _folder);
        App.Step();
    }

    public IReadOnlyList<string> TakeErrors() => _session.TakeErrors();

    public void Dispose()
    {
        _session.Dispose();
        Directory.Delete(_folder, true);
    }
}
