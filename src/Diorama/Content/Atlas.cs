#pragma warning disable // Signatures of the contract; the file is still to be filled.

namespace Diorama.Content;

public sealed class Atlas
{
    public Sprite? Get(string name) => throw new NotImplementedException();
    public IReadOnlyList<string> Names { get; } = default!;
}
