using Diorama;
using Diorama.Scenes;

namespace Brevonet;

/// <summary>Distinguishes clicks, double clicks and long presses, in game time. Subclasses define what is pressed: an element or a 3D object.</summary>
public abstract class PressCounter : Component
{
    private bool _isDown;
    private bool _hasPressed;
    private float _pressTime;
    private float _clickTime;
    private int _clicks;

    /// <summary>Seconds until a press counts as long.</summary>
    public float pressDurationTime { get; set; } = 1;

    /// <summary>Reports a long press once instead of every frame.</summary>
    public bool responseOnceByPress { get; set; }

    /// <summary>Maximum seconds between the clicks of a double click.</summary>
    public float doubleClickIntervalTime { get; set; } = 0.5f;

    public event Action? onPress;

    /// <summary>Called when no second click has followed.</summary>
    public event Action? onClick;

    public event Action? onDoubleClick;

    protected void Press() => (_isDown, _pressTime, _hasPressed) = (true, 0, false);

    protected void Release() => _isDown = false;

    protected void Leave() => _isDown = _hasPressed = false;

    /// <summary>The click that ends a long press is ignored.</summary>
    protected void Click()
    {
        if (!_hasPressed)
            _clicks++;
        _hasPressed = false;
    }

    protected override void OnFrame(float delta)
    {
        if (_isDown)
        {
            if (responseOnceByPress && _hasPressed)
                return;
            _pressTime += delta;
            if (_pressTime > pressDurationTime)
            {
                _hasPressed = true;
                Guard.Raise(onPress);
            }
        }
        if (_clicks > 0)
            CountClicks(delta);
    }

    private void CountClicks(float delta)
    {
        _clickTime += delta;
        if (_clickTime < doubleClickIntervalTime)
            return;
        var listeners = _clicks < 2 ? onClick : onDoubleClick;
        (_clicks, _clickTime) = (0, 0);
        Guard.Raise(listeners);
    }
}
