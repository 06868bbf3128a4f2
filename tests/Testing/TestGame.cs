using Diorama;
using Diorama.Tools;

namespace Testing;

/// <summary>The whole game without a window, with its own content. The player's files lie in a folder of their own, so it can be killed and started again.</summary>
public abstract class TestGame : IDisposable
{
    private readonly TestFolder _folder = new();
    private HeadlessSession _session = null!;

    /// <summary>The start is over.</summary>
    protected abstract bool IsReady { get; }

    /// <summary>A file of the player.</summary>
    public string this[string path] => _folder[$"user/{path}"];

    public IReadOnlyList<string> TakeErrors() => _session.TakeErrors();

    /// <summary>Ends the process as a kill would, and starts the next one on the same files.</summary>
    /// <param name="later">The time between the two.</param>
    /// <param name="between">Happens meanwhile.</param>
    public void Restart(TimeSpan later = default, Action? between = null)
    {
        var now = Clock.Wall;
        _session.Dispose();
        between?.Invoke();
        Begin(now + later);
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

    /// <param name="start">Where the wall clock starts; null: now.</param>
    protected void Begin(DateTimeOffset? start)
    {
        _session = Headless.Start(new AppOptions
        {
            Name = "Ternalis",
            Host = HostKind.Headless,
            ContentFolder = Repository.Content,
            DataFolder = _folder["user"],
            Seed = 1,
            WallStart = start,
        }, Boot);
        if (!App.AdvanceUntil(() => IsReady))
            throw new TimeoutException("The game doesn't start:\n" + Pilot.Dump());
    }

    /// <summary>Runs in the first frame.</summary>
    protected abstract void Boot();
}
