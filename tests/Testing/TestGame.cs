using Diorama;
using Diorama.Tools;

namespace Testing;

/// <summary>The whole game with its real content, but without a window. It can be killed and restarted with the same user files.</summary>
public abstract class TestGame : IDisposable
{
    private readonly TestFolder _folder = new();
    private HeadlessSession _session = null!;

    protected abstract bool IsReady { get; }

    public string this[string path] => _folder[$"user/{path}"]; // a file of the player

    public static void Until(Func<bool> done, double limit = 30)
    {
        if (!App.AdvanceUntil(done, limit))
            throw new TimeoutException($"It doesn't happen within {limit} seconds:\n{Pilot.Dump()}");
    }

    public IReadOnlyList<string> TakeErrors() => _session.TakeErrors();

    /// <summary>Kills the process and starts a new one with the same files.</summary>
    /// <param name="later">Time in between.</param>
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

    /// <param name="start">Initial wall clock time; null: noon in Greenwich on a Monday.</param>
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
        Until(() => IsReady);
    }

    protected abstract void Boot(); // runs in the first frame
}
