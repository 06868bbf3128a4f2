#pragma warning disable // Signatures of the contract; the file is still to be filled.

namespace Diorama.Content;

public sealed class TextFile
{
    public string Text { get; } = default!;
    public byte[] Bytes { get; } = default!;
}
