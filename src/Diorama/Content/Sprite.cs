#pragma warning disable // Signatures of the contract; the file is still to be filled.
using System.Numerics;

namespace Diorama.Content;

public sealed class Sprite(Texture texture, Area area, Vector2 pivot)
{
    public string Name { get; } = default!;
    public Vector2 Size { get; } = default!;
}
