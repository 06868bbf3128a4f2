namespace Diorama.Net;

/// <param name="Url">An address, "file://" with a path, or a plain path.</param>
public sealed record WebRequest(string Url, string Method = "GET", byte[]? Body = null)
{
    public Dictionary<string, string> Headers { get; } = [];

    /// <summary>Seconds until the answer is here, or the next piece of it if it is taken in pieces.</summary>
    public float Timeout { get; init; } = 30;

    /// <summary>
    /// Set: takes a good answer piece by piece as it arrives, at most 4096 bytes each, on the main thread. <see cref="WebCall.Body"/> then stays
    /// empty, so a file of any size needs no memory.
    /// </summary>
    public Action<WebCall, ReadOnlyMemory<byte>>? Receive { get; init; }
}
