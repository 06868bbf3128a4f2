using Diorama.Motion;

namespace Diorama.Ui;

/// <summary>The way of a button down and up again: quick under the finger, with a little bounce when let go.</summary>
internal sealed class PressMotion
{
    private const float DownTime = 0.06f;
    private const float UpTime = 0.18f;

    private float _from;
    private float _time = UpTime;

    public bool IsDown { get; private set; }

    /// <summary>0: up, 1: down; a little below 0 in the bounce.</summary>
    public float Share { get; private set; }

    public void Begin(bool down)
    {
        if (down == IsDown)
            return;
        IsDown = down;
        _from = Share;
        _time = 0;
    }

    /// <returns>False when it has come to rest.</returns>
    public bool Advance(float seconds)
    {
        _time += seconds;
        var share = MathF.Min(1, _time / (IsDown ? DownTime : UpTime));
        Share = float.Lerp(_from, IsDown ? 1 : 0, Easing.Apply(IsDown ? Ease.OutQuad : Ease.OutBack, share));
        return share < 1;
    }
}
