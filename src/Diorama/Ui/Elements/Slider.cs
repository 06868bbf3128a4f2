/*
 * Lets the player choose a number between two limits, by pointer or arrow keys. Both ways end in
 * the Value setter, which has Show clamp the number and update the bar and knob, and then raises
 * Changed. New limits go directly to Show, so they don't raise it.
 */
using System.Numerics;
using Diorama.Scenes;

namespace Diorama.Ui;

public class Slider : Picture
{
    private float _min;
    private float _max = 1;
    private float _value;

    public Slider(string name = "", Node? parent = null) : base(name, parent) => Hit = TakesFocus = true;

    public event Action<float>? Changed;

    public float Min { get => _min; set => Show(_value, _min = value, _max); }
    public float Max { get => _max; set => Show(_value, _min, _max = value); }

    public float Value
    {
        get => _value;
        set
        {
            var former = _value;
            Show(value, _min, _max);
            // Compared after clamping, so pushing on at a limit raises nothing.
            if (_value != former)
                Guard.Raise(Changed, _value);
        }
    }

    // At both ends, half of the knob lies outside the slider.
    internal override Area HitRect
    {
        get
        {
            var knob = (Child("Knob") as UiNode)?.RectNow.Width ?? 0;
            return RectNow with { X = RectNow.X - knob / 2, Width = RectNow.Width + knob };
        }
    }

    internal override bool OnArrow(Vector2 way)
    {
        base.OnArrow(way);
        if (way.X == 0)
            return false;
        // With limits 0 and 10, one arrow press moves the value by 0.5.
        Value += way.X * (_max - _min) / 20;
        return true;
    }

    internal override void OnPressed(PointerEvent pointer)
    {
        Follow(pointer);
        base.OnPressed(pointer);
    }

    internal override bool TakesDrag(Vector2 way) => true;

    internal override void OnDragged(PointerEvent pointer)
    {
        Follow(pointer);
        base.OnDragged(pointer);
    }

    /// <summary>
    /// Repeats Show, since a value set before the children existed couldn't reach them.
    /// </summary>
    internal override void OnBuilt()
    {
        base.OnBuilt();
        Show(_value, _min, _max);
    }

    private void Follow(PointerEvent pointer)
    {
        var rect = Rect;
        Value = float.Lerp(_min, _max, Math.Clamp((FromScreen(pointer.Position).X - rect.X) / rect.Width, 0, 1));
    }

    private void Show(float value, float min, float max)
    {
        // Min may be greater than Max, for a reversed slider. Clamp would throw then, so the
        // limits are sorted first.
        _value = Math.Clamp(value, MathF.Min(min, max), MathF.Max(min, max));
        ShareBar.Show(this, max == min ? 0 : (_value - min) / (max - min));
    }
}
