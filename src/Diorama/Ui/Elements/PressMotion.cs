namespace Diorama.Ui;

/// <summary>The way of a button down and up again: quick under the finger, with a little bounce when let go.</summary>
internal sealed class PressMotion
{
    private const float DownTime = 0.06f;
    private const float UpTime = 0.18f;
    private const float Bounce = 1.7f;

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
        var left = 1 - MathF.Min(1, _time / (IsDown ? DownTime : UpTime));
        var way = IsDown ? 1 - left * left : 1 - (Bounce + 1) * left * left * left + Bounce * left * left;
        Share = left == 0 ? (IsDown ? 1 : 0) : float.Lerp(_from, IsDown ? 1 : 0, way);
        return left > 0;
    }
}
