using System.Numerics;
using Diorama.Scenes;

namespace Ternalis.UI.MainMenu;

// Turns the wheel clockwise. It speeds up for half of the way, then slows down to a gentle stop. Start and way are in degrees, and onSlice runs when
// the pointer reaches another slice.
internal sealed class WheelSpin(float start, float way, Action onSlice, Action onEnd) : Component
{
    public const float Slice = 45; // degrees

    private const float UsualTime = 2;
    private const float Step = 1 / 60f; // fixed, so that the spin is the same at every frame rate
    private const float Faster = 1.05f;
    private const float Slower = 0.92f;

    // Length of the final slowdown in degrees.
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

    // In the final slowdown, the speed falls evenly with time. A minimum keeps the wheel from stopping before its end.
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
