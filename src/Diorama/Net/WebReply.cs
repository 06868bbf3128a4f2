namespace Diorama.Net;

public sealed record WebReply(int Status, byte[] Body)
{
    /// <summary>Bytes that arrive per frame, for requests with <see cref="WebRequest.Receive"/>.</summary>
    public int BytesPerFrame { get; init; } = int.MaxValue;

    /// <summary>The length announced by the server. If the body is shorter, the connection broke off.</summary>
    public int Length { get; init; } = Body.Length;

    /// <summary>The rest of a response that is still arriving; null if the body is complete.</summary>
    internal IArrival? Arrival { get; init; }
}
