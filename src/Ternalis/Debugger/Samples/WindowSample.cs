namespace CommonGameModule.Debugger;

public sealed record WindowSample(string Window, Action? Open = null, float Moment = 0) // the moment is the best one for a picture, in seconds
{
    public Func<Task>? Prepare { get; init; } // may take several frames, for example to wait for the server
}
