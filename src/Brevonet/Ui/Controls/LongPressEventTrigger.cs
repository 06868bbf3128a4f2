using Diorama;
using Diorama.Scenes;
using Diorama.Ui;

namespace Brevonet;

/// <summary>Tells once when an element has been held long enough. Layouts write <c>&lt;longpress time="0.7"/&gt;</c> inside it.</summary>
public class LongPressEventTrigger : Component
{
    private double _start;
    private bool _isDown;

    /// <summary>Seconds.</summary>
    public float durationThreshold { get; set; } = 0.7f;

    /// <summary>Pixels. Nothing depends on it: letting go ends a press in any case, and so does the list around the element when it is moved.</summary>
    public float moveDisCancel { get; set; } = 10;

    public event Action? onLongPress;

    /// <summary>It was told during the present or the last press.</summary>
    protected bool IsLong { get; private set; }

    /// <summary>For those who know of a click before the element does: it ends the press.</summary>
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
