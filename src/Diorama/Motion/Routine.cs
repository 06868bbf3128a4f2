#pragma warning disable // Signatures of the contract; the file is still to be filled.
using Diorama.Scenes;

namespace Diorama.Motion;

public sealed class Routine
{
    public bool IsRunning { get; } = default!;
    public Task Ended { get; } = default!;
    public void Stop() { }
    public static Routine Run(Func<CancellationToken, Task> body, IAlive? owner = null) => throw new NotImplementedException();
}
