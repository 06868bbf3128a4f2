namespace Diorama;

public sealed record AppOptions
{
    private string _title = "";

    /// <summary>A word that may stand in a path: it names the data folder.</summary>
    public required string Name { get; init; }

    public string Title { get => _title.Length > 0 ? _title : Name; init => _title = value; }

    public HostKind Host { get; init; }

    /// <summary>Where the assets lie; "content" beside the program unless given.</summary>
    public string ContentFolder { get; init; } = "content";

    /// <summary>The layout that the player sees first. It is read while the window opens.</summary>
    public string? FirstLayout { get; init; }

    /// <summary>The game starts while its window opens: frames follow each other without being drawn until <see cref="App.Appear"/>. Headless it makes no difference.</summary>
    public bool StartsUnseen { get; init; }

    /// <summary>Why there is no game, in the player's language. Null, or an answer of null: in English.</summary>
    public Func<StartProblem, string?>? Explain { get; init; }

    /// <summary>Only errors are written to the console. The log file has everything.</summary>
    public bool IsQuiet { get; init; }

    /// <summary>Null: the user's application data; headless: a new temporary folder.</summary>
    public string? DataFolder { get; init; }

    public int Width { get; init; } = 540;
    public int Height { get; init; } = 960;

    /// <summary>Of <see cref="Rng.Game"/>. 0: drawn and logged; headless 1.</summary>
    public ulong Seed { get; init; }

    /// <summary>Where the wall clock of a headless session starts.</summary>
    public DateTimeOffset? WallStart { get; init; }

    /// <summary>Null when headless.</summary>
    internal Hosts.WindowPlace? Place { get; init; }

    internal string TextOf(StartProblem problem) => Explain?.Invoke(problem) ?? problem switch
    {
        StartProblem.AlreadyRunning => $"{Title} is already running.",
        _ => $"{Title} needs a graphics card with OpenGL 3.3.",
    };
}
