using System.Numerics;
using Diorama.Inputs;
using Diorama.Scenes;

namespace Diorama.Ui;

internal sealed class PointerRouter(UiTree tree)
{
    // Many people tap twice. For a moment, a tap this close to the last click, in UI units, reaches nothing else that has appeared there.
    private const float SamePlace = 60;

    private readonly List<Finger> _fingers = [];
    private Vector2 _pointer;
    private (LayoutElement? Source, Vector2 Place, double Time) _click; // the last one on a button

    public UiNode? Hovered { get; private set; }

    public void Route()
    {
        var touches = Input.Touches;
        for (var i = 0; i < touches.Count; i++)
            Route(touches[i]);
        Hover(Input.Pointer);
        if (Input.Wheel != 0 && tree.OpenAt(_pointer) is { } below)
            ScrollBox.Above(below)?.Roll(Input.Wheel);
    }

    public bool IsSecondTap(Vector2 place) =>
        Session.Current.Input.ArrivedAt - _click.Time < KeyRouter.ReadTime && Vector2.Distance(place, _click.Place) < SamePlace * View.PixelsPerUnit;

    private void Route(Touch touch)
    {
        switch (touch.Phase)
        {
            case TouchPhase.Began:
                Press(touch);
                break;
            case TouchPhase.Moved when FingerOf(touch) is { } finger:
                Move(touch, finger);
                break;
            case TouchPhase.Ended or TouchPhase.Cancelled when FingerOf(touch) is { } finger:
                // A slow frame may contain a whole swipe. A click with an unsteady hand stays a click.
                if (touch.Phase == TouchPhase.Ended && finger.Dragged == null && Vector2.Distance(touch.Position, finger.From) > SamePlace * View.PixelsPerUnit)
                    Move(touch, finger);
                _fingers.Remove(finger);
                Release(touch, finger);
                break;
        }
    }

    private void Press(Touch touch)
    {
        var node = tree.OpenAt(touch.Position);
        tree.EndKeys(node);
        if (node == null)
            return;
        for (var box = ScrollBox.Above(node); box != null; box = ScrollBox.Above(box.Parent))
        {
            // If a touch stops a fling, it doesn't press the row below.
            if (box.Hold())
                node = box;
        }
        _fingers.Add(new Finger(touch.Id, touch.Position, IsSecondTap(touch.Position)) { Pressed = node });
        Tell(PointerKind.Pressed, touch, node);
    }

    private void Move(Touch touch, Finger finger)
    {
        if (Alive(finger.Dragged) is { } dragged)
        {
            Tell(PointerKind.Dragged, touch, dragged, finger.Pressed);
            return;
        }
        if (Alive(finger.Pressed) is not { } pressed)
            return;

        var way = (touch.Position - finger.From) / View.PixelsPerUnit;
        for (var node = pressed; node != null; node = node.Parent as UiNode)
        {
            if (!node.TakesDrag(way) || IsDragged(node))
                continue;
            finger.Dragged = node;
            // A dragged node catches up with the finger's movement before the drag was recognised. A list doesn't, so that it starts smoothly.
            var started = node is ScrollBox ? touch : touch with { Delta = touch.Position - finger.From };
            if (node is ScrollBox)
            {
                finger.Pressed = null;
                Tell(PointerKind.Released, started, pressed);
            }
            Tell(PointerKind.DragBegan, started, node, pressed);
            Tell(PointerKind.Dragged, started, node, pressed);
            return;
        }
    }

    private void Release(Touch touch, Finger finger)
    {
        // Also if the node was disabled meanwhile, so that it isn't pressed when it returns.
        var pressed = finger.Pressed.OrNull();
        var dragged = finger.Dragged.OrNull();
        var clicks = touch.Phase == TouchPhase.Ended && dragged == null && pressed != null && tree.OpenAt(touch.Position) == pressed;

        if (dragged != null)
            Tell(PointerKind.DragEnded, touch, dragged, pressed);
        if (pressed != null)
            Tell(PointerKind.Released, touch, pressed);
        // In all rows of a list, a button has the same source, so that they can be taken as fast as they move up.
        if (!clicks || pressed!.Source != _click.Source && finger.IsSecondTap)
            return;
        // Whoever has just missed a button may try again at once.
        if (pressed is Button { Interactable: true })
            _click = (pressed.Source, touch.Position, Clock.SeenNow);
        Alive(pressed)?.Click();
    }

    private void Hover(Vector2 pointer)
    {
        if (pointer == _pointer)
            return;
        var delta = pointer - _pointer;
        _pointer = pointer;
        var node = tree.OpenAt(pointer);
        if (node == Hovered)
            return;
        var left = Alive(Hovered);
        Hovered = node;
        left?.OnExited(new PointerEvent(PointerKind.Exited, 0, pointer, delta, left));
        node?.OnEntered(new PointerEvent(PointerKind.Entered, 0, pointer, delta, node));
    }

    private Finger? FingerOf(Touch touch)
    {
        foreach (var finger in _fingers)
            if (finger.Id == touch.Id)
                return finger;
        return null;
    }

    // Each node can be dragged by only one finger.
    private bool IsDragged(UiNode node)
    {
        foreach (var finger in _fingers)
            if (finger.Dragged == node)
                return true;
        return false;
    }

    private static UiNode? Alive(UiNode? node) => node is { IsActiveInTree: true, IsAlive: true } ? node : null;

    private static void Tell(PointerKind kind, Touch touch, UiNode node, UiNode? pressed = null) =>
        new PointerEvent(kind, touch.Id, touch.Position, touch.Delta, pressed ?? node).PassTo(node);

    // The state of a finger or the mouse between press and release.
    private sealed class Finger(int id, Vector2 from, bool isSecondTap)
    {
        public int Id => id;
        public Vector2 From => from;
        public bool IsSecondTap => isSecondTap;
        public UiNode? Pressed { get; set; }
        public UiNode? Dragged { get; set; }
    }
}
