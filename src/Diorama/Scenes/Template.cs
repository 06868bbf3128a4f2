#pragma warning disable // Signatures of the contract; the file is still to be filled.

namespace Diorama.Scenes;

public sealed class Template
{
    public string Path { get; } = default!;
    public Node Create(Node? parent = null, bool active = true) => throw new NotImplementedException();
}
