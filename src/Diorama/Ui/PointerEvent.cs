#pragma warning disable // Signatures of the contract; the file is still to be filled.
using System.Numerics;
using Diorama.Scenes;

namespace Diorama.Ui;

public sealed class PointerEvent
{
    public int Id { get; } = default!;
    public Vector2 Position { get; } = default!;
    public Vector2 Delta { get; } = default!;
    public UiNode Node { get; } = default!;
}
