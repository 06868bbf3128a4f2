namespace CommonGameModule.Debugger;

/// <summary>A window, and how to open it with sample data if it needs any.</summary>
/// <param name="Moment">Seconds until the best moment for a picture.</param>
public sealed record WindowSample(string Window, Action? Open = null, float Moment = 0)
{
    /// <summary>Runs before the window opens. May take several frames, for example to wait for the server or another window.</summary>
    public Func<Task>? Prepare { get; init; }
}
