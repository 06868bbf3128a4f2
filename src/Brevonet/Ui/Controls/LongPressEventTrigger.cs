using Diorama;
using Diorama.Scenes;
using Diorama.Ui;

namespace Brevonet;

/// <summary>Reports a long press once. Written in layouts as <c>&lt;longpress time="0.7"/&gt;</c> inside the element.</summary>
public class LongPressEventTrigger : Component
{
    private double _start;
    private bool _isDown;

    /// <summary>Seconds.</summary>
    public float durationThreshold { get; set; } = 0.7f;

    /// <summary>Pixels. Not used: releasing ends a press, and so does scrolling the list around the element.</summary>
    public float moveDisCancel { get; set; } = 10;

    public event Action? onLongPress;

    /// <summary>True if the current or the last press was reported as long.</summary>
    protected bool IsLong { get; private set; }

    /// <summary>Ends the press. For callers that notice a click before the element does.</summary>
    public void OnPointerClick(PointerEvent data)
    {
        if (!IsLong)
            _isDown = false;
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
