using Diorama.Motion;

namespace Diorama.Ui;

/// <summary>The animation of a pressed button: fast on the way down, with a small bounce on the way up.</summary>
internal sealed class PressMotion
{
    private const float DownTime = 0.06f;
    private const float UpTime = 0.18f;

    private float _from;
    private float _time = UpTime;

    public bool IsDown { get; private set; }

    public float Share { get; private set; } // 0: up, 1: down; slightly negative during the bounce

    public void Begin(bool down)
    {
        if (down == IsDown)
            return;
        IsDown = down;
        _from = Share;
        _time = 0;
    }

    public bool Advance(float seconds) // false when the animation has finished
    {
        _time += seconds;
        var share = MathF.Min(1, _time / (IsDown ? DownTime : UpTime));
        Share = float.Lerp(_from, IsDown ? 1 : 0, Easing.Apply(IsDown ? Ease.OutQuad : Ease.OutBack, share));
        return share < 1;
    }
}
