using System.Numerics;
using Diorama.Inputs;

namespace Diorama.Ui;

/// <summary>Turns touches into presses, clicks, drags and scrolling.</summary>
internal sealed class PointerRouter(UiTree tree)
{
    private UiNode? _pressed;
    private UiNode? _dragged;
    private UiNode? _hovered;
    private Vector2 _from;
    private Vector2 _pointer;

    public void Route()
    {
        var touches = Input.Touches;
        for (var i = 0; i < touches.Count; i++)
        {
            if (touches[i].Id == 0)
                Route(touches[i]);
        }
        Hover(Input.Pointer);
        if (Input.Wheel != 0 && Open(tree.At(_pointer)) is { } below)
            ScrollBox.Above(below, null)?.Roll(Input.Wheel);
    }

    private void Route(Touch touch)
    {
        switch (touch.Phase)
        {
            case TouchPhase.Began:
                Press(touch);
                break;
            case TouchPhase.Moved:
                Move(touch);
                break;
            case TouchPhase.Ended:
                Release(touch, true);
                break;
            case TouchPhase.Cancelled:
                Release(touch, false);
                break;
        }
    }

    private void Press(Touch touch)
    {
        var node = Open(tree.At(touch.Position));
        if (tree.Focus != null && tree.Focus != node)
            tree.Focus.HasFocus = false;
        if (node == null)
            return;
        _pressed = node;
        _from = touch.Position;
        for (var box = ScrollBox.Above(node, null); box != null; box = ScrollBox.Above(box.Parent, null))
        {
            // A touch that stops a fling means the list, not what happens to pass by.
            if (box.Hold())
                _pressed = box;
        }
        _pressed.OnPressed(Event(touch, _pressed));
    }

    private void Move(Touch touch)
    {
        if (Alive(_dragged) is { } dragged)
        {
            dragged.OnDragged(Event(touch, _pressed ?? dragged));
            return;
        }
        if (Alive(_pressed) is not { } pressed)
            return;

        var way = (touch.Position - _from) / View.PixelsPerUnit;
        for (var node = pressed; node != null; node = node.Parent as UiNode)
        {
            if (!node.TakesDrag(way))
                continue;
            _dragged = node;
            // What is dragged follows from where it was taken; a list starts softly.
            var delta = node is ScrollBox ? touch.Delta : touch.Position - _from;
            var pointer = new PointerEvent(touch.Id, touch.Position, delta, pressed);
            if (node is ScrollBox)
            {
                _pressed = null;
                pressed.OnReleased(pointer);
            }
            node.OnDragBegan(pointer);
            node.OnDragged(pointer);
            return;
        }
    }

    private void Release(Touch touch, bool clicks)
    {
        var pressed = Alive(_pressed);
        var dragged = Alive(_dragged);
        _pressed = null;
        _dragged = null;
        clicks &= dragged == null && pressed != null && Open(tree.At(touch.Position)) == pressed;

        dragged?.OnDragEnded(Event(touch, pressed ?? dragged));
        pressed?.OnReleased(Event(touch, pressed));
        if (clicks)
            Alive(pressed)?.Click();
    }

    private void Hover(Vector2 pointer)
    {
        if (pointer == _pointer)
            return;
        var delta = pointer - _pointer;
        _pointer = pointer;
        var node = Open(tree.At(pointer));
        if (node == _hovered)
            return;
        var left = Alive(_hovered);
        _hovered = node;
        left?.OnExited(new PointerEvent(0, pointer, delta, left));
        node?.OnEntered(new PointerEvent(0, pointer, delta, node));
    }

    private UiNode? Open(UiNode? node) =>
        node != null && (DrawOrder.LayerOf(node) == UiLayer.System || tree.TakesInput && !Session.Current.IsSuspended) ? node : null;

    private static UiNode? Alive(UiNode? node) => node is { IsActiveInTree: true, IsAlive: true } ? node : null;

    private static PointerEvent Event(Touch touch, UiNode node) => new(touch.Id, touch.Position, touch.Delta, node);
}
