#pragma warning disable // Signatures of the contract; the file is still to be filled.

namespace Diorama.Content;

public sealed class Model
{
    public string Name { get; } = default!;
    public Bounds Bounds { get; } = default!;
}
