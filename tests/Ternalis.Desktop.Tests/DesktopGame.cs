using Diorama;
using Testing;

namespace Ternalis.Desktop.Tests;

/// <summary>The program as it runs on a desktop, without the window. It can be killed and started again.</summary>
internal sealed class DesktopGame : IDisposable
{
    private readonly TestFolder _folder = new();
    private HeadlessSession _session;

    /// <param name="settings">What the player has put into the file of settings.</param>
    public DesktopGame(string? settings = null)
    {
        if (settings is not null)
            _folder.Write("user/Services/settings.json", settings);
        _session = Begin(null);
    }

    /// <summary>A file of the player.</summary>
    public string this[string path] => _folder[$"user/{path}"];

    public IReadOnlyList<string> TakeErrors() => _session.TakeErrors();

    /// <summary>Kills the program and starts it on the same files.</summary>
    public void Restart(TimeSpan later = default, Action? between = null)
    {
        var now = Clock.Wall;
        _session.Dispose();
        between?.Invoke();
        _session = Begin(now + later);
    }

    public void Dispose()
    {
        try
        {
            _session.Dispose();
        }
        finally
        {
            _folder.Dispose();
        }
    }

    private HeadlessSession Begin(DateTimeOffset? start)
    {
        var session = Headless.Start(new AppOptions
        {
            Name = "Ternalis",
            Host = HostKind.Headless,
            ContentFolder = Repository.Content,
            DataFolder = _folder["user"],
            WallStart = start,
        }, Boot);
        Assert.True(App.AdvanceUntil(() => MineGameMain.EnterGame));
        return session;
    }

    private static void Boot()
    {
        DesktopServices.Start();
        MineGameMain.Boot();
    }
}
