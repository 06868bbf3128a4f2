namespace Diorama;

/// <summary>The program is running already, with the same data folder.</summary>
public sealed class AlreadyRunningException(string name, string folder) : InvalidOperationException($"{name} is already running.")
{
    internal string Folder { get; } = folder;

    /// <summary>The running program has come to the front, so there was nothing to tell.</summary>
    public bool IsShown { get; internal set; }
}
