namespace Diorama.Net;

public sealed record WebReply(int Status, byte[] Body)
{
    /// <summary>How much of the body arrives in one frame, for requests that take it in pieces.</summary>
    public int BytesPerFrame { get; init; } = int.MaxValue;

    /// <summary>The length that the server announced. A shorter body is a connection that broke off.</summary>
    public int Length { get; init; } = Body.Length;

    /// <summary>The rest of an answer that is still arriving; null when the body is all.</summary>
    internal IArrival? Arrival { get; init; }
}
