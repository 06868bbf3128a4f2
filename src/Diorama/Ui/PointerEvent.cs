using System.Numerics;
using Diorama.Inputs;

namespace Diorama.Ui;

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
    public int Id { get; } // 0 is the mouse or the first finger
    public Vector2 Position { get; } // in pixels of the view
    public Vector2 Delta { get; }
    public UiNode Node { get; } // the pressed node; without a press, the one below the pointer

    // For listeners of Clicked that need its position.
    public static PointerEvent Click(UiNode node)
    {
        foreach (var touch in Input.Touches)
            if (touch.Phase == TouchPhase.Ended)
                return new PointerEvent(PointerKind.Clicked, touch.Id, touch.Position, default, node);
        // The node was clicked with a key.
        return new PointerEvent(PointerKind.Clicked, 0, node.ToScreen(node.Rect.Center), default, node);
    }

    // Sends the same event to another node. UiRoot.AllAt finds the nodes below.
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
