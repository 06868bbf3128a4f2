using System.Numerics;

namespace Diorama.Ui;

// Pointer events. A node receives them as soon as it has a listener.
public partial class UiNode
{
    private Action? _clicked;
    private Action<PointerEvent>? _pressed, _released, _entered, _exited, _dragBegan, _dragged, _dragEnded;

    public event Action? Clicked { add => Listen(ref _clicked, value); remove => _clicked -= value; }
    public event Action<PointerEvent>? Pressed { add => Listen(ref _pressed, value); remove => _pressed -= value; }
    public event Action<PointerEvent>? Released { add => Listen(ref _released, value); remove => _released -= value; }
    public event Action<PointerEvent>? Entered { add => Listen(ref _entered, value); remove => _entered -= value; }
    public event Action<PointerEvent>? Exited { add => Listen(ref _exited, value); remove => _exited -= value; }
    public event Action<PointerEvent>? DragBegan { add => Listen(ref _dragBegan, value); remove => _dragBegan -= value; }
    public event Action<PointerEvent>? Dragged { add => Listen(ref _dragged, value); remove => _dragged -= value; }
    public event Action<PointerEvent>? DragEnded { add => Listen(ref _dragEnded, value); remove => _dragEnded -= value; }

    public bool Hit { get; set; } // receives pointers, which then don't reach the nodes behind it
    public bool Touchable { get; set; } = true; // if not, neither the node nor its children receive pointers
    public Action<Action>? ClickGate { get; set; } // runs before Clicked, and must call the given action to continue
    public IReadOnlyList<Vector2>? HitShape { get; set; } // the corners of the area for pointers, from the pivot; null: the whole rectangle

    public void Click() // works like a tap
    {
        if (IsAlive)
            OnClick();
    }

    // Whether a press that has moved by this distance, in UI units, becomes a drag of this node instead of a click.
    internal virtual bool TakesDrag(Vector2 way) =>
        (_dragBegan != null || _dragged != null || _dragEnded != null) && way.LengthSquared() >= 10 * 10;

    internal virtual Area HitRect => RectNow; // the area for pointers

    internal virtual bool Covers(Vector2 local, Vector2 world) => HitShape is not { } corners || HitTest.IsWithin(corners, local);

    private protected virtual void OnClick()
    {
        if (ClickGate is { } gate)
            gate(() => Guard.Raise(_clicked));
        else
            Guard.Raise(_clicked);
    }

    internal virtual void OnPressed(PointerEvent pointer) => Guard.Raise(_pressed, pointer);

    internal virtual void OnReleased(PointerEvent pointer) => Guard.Raise(_released, pointer);

    internal virtual void OnEntered(PointerEvent pointer) => Guard.Raise(_entered, pointer);

    internal virtual void OnExited(PointerEvent pointer) => Guard.Raise(_exited, pointer);

    internal virtual void OnDragBegan(PointerEvent pointer) => Guard.Raise(_dragBegan, pointer);

    internal virtual void OnDragged(PointerEvent pointer) => Guard.Raise(_dragged, pointer);

    internal virtual void OnDragEnded(PointerEvent pointer) => Guard.Raise(_dragEnded, pointer);

    private void Listen<T>(ref T? listeners, T? listener) where T : Delegate
    {
        if (listeners == null && listener != null)
            Hit = true;
        listeners = (T?)Delegate.Combine(listeners, listener);
    }
}
