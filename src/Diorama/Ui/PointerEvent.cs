using System.Numerics;

namespace Diorama.Ui;

/// <summary>What a pointer did to a node. Places are pixels of the view.</summary>
public sealed class PointerEvent
{
    internal PointerEvent(int id, Vector2 position, Vector2 delta, UiNode node)
    {
        Id = id;
        Position = position;
        Delta = delta;
        Node = node;
    }

    public int Id { get; }
    public Vector2 Position { get; }
    public Vector2 Delta { get; }

    /// <summary>The node under the pointer when it was pressed; without a press the one under it now.</summary>
    public UiNode Node { get; }
}
