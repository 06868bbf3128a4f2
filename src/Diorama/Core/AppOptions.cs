namespace Diorama;

public sealed record AppOptions
{
    private string _title = "";

    public required string Name { get; init; } // also names the data folder, so it must be a valid file name

    public string Title { get => _title.Length > 0 ? _title : Name; init => _title = value; }

    public HostKind Host { get; init; }

    public string ContentFolder { get; init; } = "content"; // relative paths start at the program's folder
    public string? FirstLayout { get; init; } // loaded while the window opens

    /// <summary>Runs the first frames without drawing them, while the window opens, until <see cref="App.Appear"/>. No effect when headless.</summary>
    public bool StartsUnseen { get; init; }

    public Func<StartProblem, string?>? Explain { get; init; } // the message in the player's language; null: English
    public bool IsQuiet { get; init; } // writes only errors to the console; the log file is always complete
    public string? DataFolder { get; init; } // null: the user's application data folder; headless: a new temporary one

    public int Width { get; init; } = 540;
    public int Height { get; init; } = 960;

    public ulong Seed { get; init; } // of Rng.Game; 0: random and logged, headless: 1
    public DateTimeOffset? WallStart { get; init; } // headless: the initial time of the wall clock

    internal Hosts.WindowPlace? Place { get; init; }

    internal string TextOf(StartProblem problem) => Explain?.Invoke(problem) ?? problem switch
    {
        StartProblem.AlreadyRunning => $"{Title} is already running.",
        _ => $"{Title} needs a graphics card with OpenGL 3.3.",
    };
}
