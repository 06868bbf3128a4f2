namespace Diorama.Net;

// The url is an http address, a "file://" address or a path.
public sealed record WebRequest(string Url, string Method = "GET", byte[]? Body = null)
{
    public Dictionary<string, string> Headers { get; } = [];

    public float Timeout { get; init; } = 30; // seconds until the response arrives, or the next piece of it

    /// <summary>Receives a successful response in pieces, so that large files need no memory. <see cref="WebCall.Body"/> stays empty.</summary>
    public Action<WebCall, ReadOnlyMemory<byte>>? Receive { get; init; }
}
