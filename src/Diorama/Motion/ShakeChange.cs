using System.Numerics;
using Diorama.Scenes;

namespace Diorama.Motion;

/// <summary>Shakes a value with decreasing strength and restores it at the end, even if another tween replaces this one.</summary>
internal sealed class ShakeChange : Change
{
    private readonly Node _node;
    private readonly Vector2[] _swings;

    public ShakeChange(Node node, Channels channels, float strength, int swings, float randomness) : base(node, channels)
    {
        _node = node;
        _swings = new Vector2[Math.Max(swings, 1) + 1];
        var angle = Random.Shared.NextSingle() * MathF.Tau;
        for (var i = 1; i < _swings.Length - 1; i++)
        {
            angle += MathF.PI + (Random.Shared.NextSingle() * 2 - 1) * randomness * MathF.PI / 180;
            var (sine, cosine) = MathF.SinCos(angle);
            _swings[i] = new Vector2(cosine, sine) * (strength * (1 - (i - 1f) / (_swings.Length - 2)));
        }
    }

    private Vector3 _rest;

    public override void Begin() => _rest = Channels == Channels.Place ? _node.LocalPosition : _node.LocalScale;

    public override void Apply(float way)
    {
        var time = Math.Clamp(way, 0, 1) * (_swings.Length - 1);
        var swing = Math.Min((int)time, _swings.Length - 2);
        var offset = Vector2.Lerp(_swings[swing], _swings[swing + 1], Easing.Apply(Ease.InOutSine, time - swing));
        if (Channels == Channels.Place)
            // In the node's own plane, which for a camera is the plane of the picture.
            _node.LocalPosition = _rest + Vector3.Transform(new Vector3(offset, 0), _node.LocalRotation);
        else
            _node.LocalScale = _rest * (Vector3.One + new Vector3(offset, offset.X));
    }

    public override void Leave() => Apply(1);
}
