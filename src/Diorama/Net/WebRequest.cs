#pragma warning disable // Signatures of the contract; the file is still to be filled.

namespace Diorama.Net;

public sealed record WebRequest(string Url, string Method = "GET", byte[]? Body = null)
{
    public Dictionary<string, string> Headers { get; } = default!;
    public float Timeout { get; init; } = default!;
}
