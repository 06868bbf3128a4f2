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

    public float pressDurationTime { get; set; } = 1; // seconds until a press counts as long
    public bool responseOnceByPress { get; set; } // reports a long press once instead of every frame
    public float doubleClickIntervalTime { get; set; } = 0.5f; // seconds between the two clicks at most

    public event Action? onPress;

    public event Action? onClick; // no second click has followed
    public event Action? onDoubleClick;

    protected void Press() => (_isDown, _pressTime, _hasPressed) = (true, 0, false);

    protected void Release() => _isDown = false;

    protected void Leave() => _isDown = _hasPressed = false;

    protected void Click()
    {
        // The click that ends a long press doesn't count.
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
