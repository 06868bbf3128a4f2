namespace Diorama.Net;

/// <param name="Url">An address, "file://" with a path, or a plain path.</param>
public sealed record WebRequest(string Url, string Method = "GET", byte[]? Body = null)
{
    public Dictionary<string, string> Headers { get; } = [];

    /// <summary>Seconds.</summary>
    public float Timeout { get; init; } = 30;
}
