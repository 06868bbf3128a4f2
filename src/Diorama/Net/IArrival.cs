namespace Diorama.Net;

/// <summary>An answer that arrives in pieces.</summary>
internal interface IArrival
{
    /// <summary>Nothing more will come.</summary>
    bool IsOver { get; }

    /// <summary>Why it broke off; null when it didn't.</summary>
    string? Error { get; }

    /// <returns>False when nothing more is here in this frame.</returns>
    bool TryTake(out ReadOnlyMemory<byte> piece);
}
