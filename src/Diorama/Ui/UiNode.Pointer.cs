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

    /// <summary>Whether the node receives pointers. They don't reach nodes behind it then.</summary>
    public bool Hit { get; set; }

    /// <summary>If false, neither the node nor its children receive pointers.</summary>
    public bool Touchable { get; set; } = true;

    /// <summary>Runs between a click and <see cref="Clicked"/>. It must call the given action to continue.</summary>
    public Action<Action>? ClickGate { get; set; }

    /// <summary>A polygon that limits the area for pointers, relative to the pivot. Null: the whole rectangle.</summary>
    public IReadOnlyList<Vector2>? HitShape { get; set; }

    /// <summary>Works like a tap.</summary>
    public void Click()
    {
        if (IsAlive)
            OnClick();
    }

    /// <summary>Whether a press that has moved by this distance, in UI units, becomes a drag of this node instead of a click.</summary>
    internal virtual bool TakesDrag(Vector2 way) =>
        (_dragBegan != null || _dragged != null || _dragEnded != null) && way.LengthSquared() >= 10 * 10;

    /// <summary>Whether a point inside the rectangle belongs to the node.</summary>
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
