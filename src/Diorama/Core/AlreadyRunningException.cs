namespace Diorama;

/// <summary>Thrown if the program is already running with the same data folder.</summary>
public sealed class AlreadyRunningException(string name, string folder) : InvalidOperationException($"{name} is already running.")
{
    internal string Folder { get; } = folder;

    /// <summary>True if the running program has come to the front. Then no message is needed.</summary>
    public bool IsShown { get; internal set; }
}
