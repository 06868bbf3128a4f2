namespace CommonGameModule.Debugger;

/// <summary>A window, and how it opens if it needs sample data.</summary>
/// <param name="Moment">The seconds until there is most to see, for pictures.</param>
public sealed record WindowSample(string Window, Action? Open = null, float Moment = 0)
{
    /// <summary>Comes first and may take some frames, for it waits for the server or for another window.</summary>
    public Func<Task>? Prepare { get; init; }
}
