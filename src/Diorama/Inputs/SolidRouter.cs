/*
 * Turns this frame's touches and the pointer into the events of SolidPointer. InputState calls
 * Route after the UI has routed its input. Follow keeps one Finger per touch id, which remembers
 * the solid under it and the one it pressed, and Find casts rays to choose that solid.
 */
using System.Numerics;

namespace Diorama.Inputs;

internal sealed class SolidRouter(Session session)
{
    private readonly List<Finger> _fingers = [new Finger(0)];

    public int Listeners { get; set; }

    public void Route()
    {
        // While suspended, it still runs as long as a finger has a pressed solid, so that its
        // cancelled touch can raise Released.
        if (Listeners == 0 || session.IsSuspended && _fingers.TrueForAll(static finger => finger.Pressed == null))
            return;
        var touches = session.Input.Touches;
        for (var i = 0; i < touches.Count; i++)
            Follow(touches[i]);
        if (touches.Count > 0 && touches[0].Id == 0)
            return;
        var pointer = session.Input.Pointer;
        _fingers[0].GoTo(Find(pointer, session.Ui.At(pointer) != null));
    }

    private void Follow(in Touch touch)
    {
        var finger = FingerOf(touch.Id);
        // A cancelled touch is over nothing, so it can raise Left and Released, but not Clicked.
        var found = touch.Phase == TouchPhase.Cancelled ? null : Find(touch.Position, touch.OverUi);
        finger.GoTo(found);
        if (touch.Phase == TouchPhase.Began)
        {
            finger.Pressed = found;
            found?.Press();
        }
        if (touch.IsDown)
            return;
        var pressed = finger.Pressed;
        finger.Pressed = null;
        if (pressed is { IsOn: true } && pressed == found)
            pressed.Click();
        if (pressed is { IsOn: true })
            pressed.Release();
        // Finger 0 must stay, since Route uses the first entry for the pointer even without a
        // touch.
        if (touch.Id != 0)
            _fingers.Remove(finger);
    }

    private Finger FingerOf(int id)
    {
        foreach (var finger in _fingers)
            if (finger.Id == id)
                return finger;
        _fingers.Add(new Finger(id));
        return _fingers[^1];
    }

    // Searches the cameras from front to back.
    private SolidPointer? Find(Vector2 place, bool isOverUi)
    {
        SolidPointer? found = null;
        var depth = int.MinValue;
        foreach (var camera in session.Scenery.Cameras)
        {
            // At equal depth, the later camera wins.
            if (camera.Depth < depth || !session.Bodies.Cast(camera.RayAt(place), camera.Far, camera.Layers, out var hit))
                continue;
            // A solid without SolidPointer gives null here and so hides what cameras of lower
            // depth show.
            found = hit.Node.Get<SolidPointer>();
            depth = camera.Depth;
        }
        return found is { IsOn: true } && (!isOverUi || found.HearsThroughUi) ? found : null;
    }

    private sealed class Finger(int id)
    {
        private SolidPointer? _over;

        public int Id => id;
        public SolidPointer? Pressed { get; set; }

        public void GoTo(SolidPointer? solid)
        {
            if (solid == _over)
                return;
            var left = _over;
            _over = solid;
            if (left is { IsOn: true })
                left.Leave();
        }
    }
}
