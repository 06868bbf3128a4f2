namespace Diorama.Net;

public sealed record WebReply(int Status, byte[] Body)
{
    public int BytesPerFrame { get; init; } = int.MaxValue; // for requests with WebRequest.Receive
    public int Length { get; init; } = Body.Length; // announced by the server; if the body is shorter, the connection broke off
    internal IArrival? Arrival { get; init; } // still arriving; null if the body is complete
}
