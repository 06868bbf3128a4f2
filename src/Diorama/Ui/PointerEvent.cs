using System.Numerics;
using Diorama.Inputs;

namespace Diorama.Ui;

/// <summary>A pointer event of a node. Positions are in pixels of the view.</summary>
public sealed class PointerEvent
{
    public PointerEvent(PointerKind kind, int id, Vector2 position, Vector2 delta, UiNode node)
    {
        Kind = kind;
        Id = id;
        Position = position;
        Delta = delta;
        Node = node;
    }

    public PointerKind Kind { get; }

    /// <summary>0 is the mouse or the first finger.</summary>
    public int Id { get; }

    public Vector2 Position { get; }
    public Vector2 Delta { get; }

    /// <summary>The node that was pressed; without a press, the one below the pointer.</summary>
    public UiNode Node { get; }

    /// <summary>Creates an event with the position of a click, for listeners of <see cref="UiNode.Clicked"/>.</summary>
    public static PointerEvent Click(UiNode node)
    {
        foreach (var touch in Input.Touches)
            if (touch.Phase == TouchPhase.Ended)
                return new PointerEvent(PointerKind.Clicked, touch.Id, touch.Position, default, node);
        // The node was clicked with a key.
        return new PointerEvent(PointerKind.Clicked, 0, node.ToScreen(node.Rect.Center), default, node);
    }

    /// <summary>Sends the same event to another node. <see cref="UiRoot.AllAt"/> finds the nodes below.</summary>
    public void PassTo(UiNode node)
    {
        if (!node.IsAlive)
            return;
        switch (Kind)
        {
            case PointerKind.Pressed:
                node.OnPressed(this);
                break;
            case PointerKind.Released:
                node.OnReleased(this);
                break;
            case PointerKind.Clicked:
                node.Click();
                break;
            case PointerKind.Entered:
                node.OnEntered(this);
                break;
            case PointerKind.Exited:
                node.OnExited(this);
                break;
            case PointerKind.DragBegan:
                node.OnDragBegan(this);
                break;
            case PointerKind.Dragged:
                node.OnDragged(this);
                break;
            case PointerKind.DragEnded:
                node.OnDragEnded(this);
                break;
        }
    }
}
