using Diorama.Motion;

namespace Diorama.Ui;

/// <summary>The movement of a scroll box along one axis: it follows the finger, continues after a fling, and springs back at the ends.</summary>
internal sealed class ScrollMotion
{
    // The rate at which a fling loses speed, per second.
    private const float Friction = 2.4f;

    private const float SpringTime = 1 / 7f;
    private const float WheelRate = 16;
    private const float SlowestSpeed = 12;

    private bool _isHeld;
    private float _speed;
    private float _pulled;
    private float _glide;

    public float Offset { get; private set; }

    public void Jump(float offset)
    {
        Offset = offset;
        _speed = _pulled = _glide = 0;
    }

    public bool Hold()
    {
        var wasFlung = MathF.Abs(_speed) > 200;
        _speed = _glide = 0;
        return wasFlung;
    }

    public void Drag(float way, float room, float view)
    {
        _isHeld = true;
        _pulled += way;
        // Beyond the ends, the content moves less and less.
        var beyond = Offset < 0 ? -Offset : MathF.Max(0, Offset - room);
        var outwards = Offset < 0 && way < 0 || Offset > room && way > 0;
        Offset += outwards ? way * 0.5f * MathF.Max(0, 1 - beyond / (view * 0.4f)) : way;
    }

    public void Release() => _isHeld = false;

    public void Glide(float way, float room) => _glide = Math.Clamp(Offset + _glide + way, 0, room) - Offset;

    public bool Advance(float seconds, float room) // false when the movement has finished
    {
        if (seconds <= 0)
            return true;
        if (_isHeld || _pulled != 0) // also if the finger has left in the frame of its last movement
        {
            _speed = float.Lerp(_speed, _pulled / seconds, 1 - MathF.Exp(-30 * seconds));
            _pulled = 0;
            return true;
        }
        if (_glide != 0)
        {
            var step = MathF.Abs(_glide) < 0.5f ? _glide : _glide * (1 - MathF.Exp(-WheelRate * seconds));
            Offset += step;
            _glide -= step;
            return true;
        }
        var end = Math.Clamp(Offset, 0, room);
        if (Offset != end)
            SpringBack(end, seconds);
        else
            Fling(seconds);
        return _speed != 0 || Offset < 0 || Offset > room;
    }

    private void Fling(float seconds)
    {
        var slower = MathF.Exp(-Friction * seconds);
        Offset += _speed * (1 - slower) / Friction;
        _speed *= slower;
        if (MathF.Abs(_speed) < SlowestSpeed)
            _speed = 0;
    }

    private void SpringBack(float end, float seconds)
    {
        Offset = Tweens.Chase(Offset, end, ref _speed, SpringTime, seconds);
        if (MathF.Abs(Offset - end) < 0.5f && MathF.Abs(_speed) < SlowestSpeed)
        {
            Offset = end;
            _speed = 0;
        }
    }
}
