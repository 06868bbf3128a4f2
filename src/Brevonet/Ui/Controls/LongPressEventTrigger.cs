using Diorama;
using Diorama.Scenes;
using Diorama.Ui;

namespace Brevonet;

/// <summary>Reports a long press once. Written in layouts as <c>&lt;longpress time="0.7"/&gt;</c> inside the element.</summary>
public class LongPressEventTrigger : Component
{
    private double _start;
    private bool _isDown;

    public float durationThreshold { get; set; } = 0.7f; // seconds
    public float moveDisCancel { get; set; } = 10; // not used: releasing ends a press, and so does scrolling the list around the element

    public event Action? onLongPress;

    protected bool IsLong { get; private set; } // whether the current or the last press was reported as long

    public void OnPointerClick(PointerEvent data)
    {
        if (!IsLong)
            _isDown = false; // the caller may notice a click before the element does
    }

    protected override void OnAdded()
    {
        if (Node is not UiNode element)
            return;
        element.Pressed += _ => (_start, _isDown, IsLong) = (Clock.Now, true, false);
        element.Released += _ => _isDown = false;
        element.Exited += _ => _isDown = false;
    }

    protected override void OnFrame(float delta)
    {
        if (!_isDown || IsLong || Clock.Now - _start <= durationThreshold)
            return;
        IsLong = true;
        Guard.Raise(onLongPress);
    }
}
