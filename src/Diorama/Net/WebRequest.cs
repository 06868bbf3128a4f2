namespace Diorama.Net;

/// <param name="Url">An http address, a "file://" address or a path.</param>
public sealed record WebRequest(string Url, string Method = "GET", byte[]? Body = null)
{
    public Dictionary<string, string> Headers { get; } = [];

    /// <summary>Seconds until the response arrives, or the next piece of it with <see cref="Receive"/>.</summary>
    public float Timeout { get; init; } = 30;

    /// <summary>
    /// Receives a successful response in pieces of at most 4096 bytes, on the main thread. <see cref="WebCall.Body"/> then stays empty, so
    /// large files need no memory.
    /// </summary>
    public Action<WebCall, ReadOnlyMemory<byte>>? Receive { get; init; }
}
