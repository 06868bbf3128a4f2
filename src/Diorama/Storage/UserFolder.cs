namespace Diorama.Storage;

/// <summary>The player's folder, locked while the program runs.</summary>
internal sealed class UserFolder : IDisposable
{
    public void Dispose() { }
}
