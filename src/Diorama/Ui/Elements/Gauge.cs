using Diorama.Scenes;

namespace Diorama.Ui;

/// <summary>A progress bar or ring. If a child is named "Bar", that is cut to the value instead of the picture itself.</summary>
public class Gauge : Picture
{
    private float _max = 1;
    private float _value;

    public Gauge(string name = "", Node? parent = null) : base(name, parent) { }

    public float Max { get => _max; set => Show(_value, value); }
    public float Value { get => _value; set => Show(value, _max); }

    internal override void OnBuilt()
    {
        base.OnBuilt();
        Show(_value, _max);
    }

    private void Show(float value, float max)
    {
        _value = value;
        _max = max;
        var share = max > 0 ? Math.Clamp(value / max, 0, 1) : 0;
        ShareBar.Show(this, share);
    }
}
