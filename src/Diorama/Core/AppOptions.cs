namespace Diorama;

public sealed record AppOptions
{
    private string _title = "";

    /// <summary>Also names the data folder, so it must be a valid file name.</summary>
    public required string Name { get; init; }

    public string Title { get => _title.Length > 0 ? _title : Name; init => _title = value; }

    public HostKind Host { get; init; }

    /// <summary>The folder with the assets. Relative paths start at the program's folder.</summary>
    public string ContentFolder { get; init; } = "content";

    /// <summary>The first layout that the player sees. It is loaded while the window opens.</summary>
    public string? FirstLayout { get; init; }

    /// <summary>Runs the first frames without drawing them, while the window opens, until <see cref="App.Appear"/>. No effect when headless.</summary>
    public bool StartsUnseen { get; init; }

    /// <summary>Returns the error message in the player's language. Null, or a null result: English.</summary>
    public Func<StartProblem, string?>? Explain { get; init; }

    /// <summary>Writes only errors to the console. The log file is always complete.</summary>
    public bool IsQuiet { get; init; }

    /// <summary>Null: the user's application data folder; headless: a new temporary folder.</summary>
    public string? DataFolder { get; init; }

    public int Width { get; init; } = 540;
    public int Height { get; init; } = 960;

    /// <summary>Seed of <see cref="Rng.Game"/>. 0: random and logged; headless: 1.</summary>
    public ulong Seed { get; init; }

    /// <summary>The initial wall clock time of a headless session.</summary>
    public DateTimeOffset? WallStart { get; init; }

    internal Hosts.WindowPlace? Place { get; init; }

    internal string TextOf(StartProblem problem) => Explain?.Invoke(problem) ?? problem switch
    {
        StartProblem.AlreadyRunning => $"{Title} is already running.",
        _ => $"{Title} needs a graphics card with OpenGL 3.3.",
    };
}
