namespace Diorama.Net;

/// <summary>The body of a response that arrives in pieces.</summary>
internal interface IArrival
{
    bool IsOver { get; } // everything has arrived
    string? Error { get; } // why the connection broke off, or null
    bool TryTake(out ReadOnlyMemory<byte> piece); // false if nothing more is available in this frame
}
