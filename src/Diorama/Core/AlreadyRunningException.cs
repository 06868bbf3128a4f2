namespace Diorama;

public sealed class AlreadyRunningException(string name, string folder) : InvalidOperationException($"{name} is already running.")
{
    internal string Folder { get; } = folder;

    public bool IsShown { get; internal set; } // the running program came to the front, so no message is needed
}
