namespace Diorama.Content;

/// <summary>Finds, reads, decodes and keeps assets. Decoding happens beside the main thread, delivery at the start of a later frame.</summary>
internal sealed class AssetStore : IDisposable
{
    /// <summary>Teaches the store a kind of asset. <paramref name="decode"/> gets the file's bytes and the asset's path, works on any thread, and throws or returns null for damaged data.</summary>
    public void Register<T>(string[] endings, Func<byte[], string, T?> decode) where T : class { }

    /// <summary>Hands over what has arrived since the last frame, in the order of asking.</summary>
    public void Deliver() { }

    public void Dispose() { }
}
