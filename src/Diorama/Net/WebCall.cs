#pragma warning disable // Signatures of the contract; the file is still to be filled.

namespace Diorama.Net;

public sealed class WebCall : IDisposable
{
    public WebRequest Request { get; } = default!;
    public bool IsDone { get; } = default!;
    public int Status { get; } = default!;
    public string? Error { get; } = default!;
    public byte[] Body { get; } = default!;
    public string Text { get; } = default!;
    public Task<WebCall> Done { get; } = default!;
    public void Dispose() { }
}
