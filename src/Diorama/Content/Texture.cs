#pragma warning disable // Signatures of the contract; the file is still to be filled.

namespace Diorama.Content;

public sealed class Texture
{
    public string Name { get; } = default!;
    public int Width { get; } = default!;
    public int Height { get; } = default!;
}
