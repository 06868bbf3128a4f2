using System.Numerics;
using Diorama.Scenes;

namespace Ternalis.UI.MainMenu;

/// <summary>Turns the wheel clockwise: faster with every slice for half of the way, then slower with every slice, and gently at the end.</summary>
/// <param name="start">Degrees at which the wheel rests now.</param>
/// <param name="way">Degrees to go.</param>
/// <param name="onSlice">The pointer has come to another slice.</param>
internal sealed class WheelSpin(float start, float way, Action onSlice, Action onEnd) : Component
{
    public const float Slice = 45;

    private const float UsualTime = 2;
    private const float Step = 1 / 60f;
    private const float Faster = 1.05f;
    private const float Slower = 0.92f;

    /// <summary>The last degrees, on which it comes to rest.</summary>
    private const float Rest = 60;

    private float _speed = way / UsualTime;
    private float _gone;
    private float _untilStep = Step;
    private int _slice = -1;

    protected override void OnFrame(float delta)
    {
        for (var left = delta; left > 0 && _gone < way;)
        {
            var time = Math.Min(left, _untilStep);
            left -= time;
            _untilStep -= time;
            _gone = Math.Min(way, _gone + SpeedNow * time);
            if (_untilStep > 0)
                continue;
            _untilStep = Step;
            PassSlices();
        }
        Node.LocalAngles = new Vector3(0, 0, -(start + _gone));
        if (_gone < way)
            return;
        Remove();
        onEnd();
    }

    /// <summary>Falls evenly with time on the last degrees, but never so low that the wheel would stand still before its end.</summary>
    private float SpeedNow => way - _gone is var left and < Rest ? _speed * Math.Max(0.08f, MathF.Sqrt(left / Rest)) : _speed;

    private void PassSlices()
    {
        var slice = (int)((start + _gone + Slice / 2) % 360 / Slice);
        if (slice == _slice)
            return;
        _slice = slice;
        onSlice();
        if (way - _gone > Rest)
            _speed *= _gone < way / 2 ? Faster : Slower;
    }
}
