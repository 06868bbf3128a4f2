namespace Diorama.Net;

/// <summary>The body of a response that arrives in pieces.</summary>
internal interface IArrival
{
    /// <summary>True when everything has arrived.</summary>
    bool IsOver { get; }

    /// <summary>The reason if the connection broke off; otherwise null.</summary>
    string? Error { get; }

    /// <returns>False if nothing more is available in this frame.</returns>
    bool TryTake(out ReadOnlyMemory<byte> piece);
}
