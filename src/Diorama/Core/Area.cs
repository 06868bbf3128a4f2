#pragma warning disable // Signatures of the contract; the file is still to be filled.
using System.Numerics;

namespace Diorama;

public readonly record struct Area(float X, float Y, float Width, float Height)
{
    public bool Contains(Vector2 point) => throw new NotImplementedException();
    public Vector2 Center { get; } = default!;
}
