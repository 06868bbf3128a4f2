/*
 * Poses a single toy in the booth as it grows, hops and wobbles. Hop and Wobble merely set a
 * progress value back to 0; OnFrame then advances both values to 1. Pose combines them with
 * _grown, which a tween drives, into position, angles and scale, so the movements can overlap.
 */
using System.Numerics;
using Diorama.Bodies;
using Diorama.Drawing;
using Diorama.Motion;
using Diorama.Scenes;

namespace Ternalis;

public sealed class RingToy(RingPlace place) : Component
{
    private const float Size = 1.24f; // compared to the normal levels
    private const float Floor = 0.12f;
    private const float HopTime = 0.34f;
    private const float HopHeight = 0.5f;
    private const float WobbleTime = 0.5f;
    private const float WobbleAngle = 9;
    private const float GrowTime = 0.35f;
    private const float Delay = 0.02f; // seconds per unit of distance

    private static readonly Outline Aimed = Outlines.Marked;

    private Figure _figure = null!;
    /// <summary>
    /// Like _wobble, runs from 0 to 1, and 1 means at rest.
    /// </summary>
    private float _hop = 1;
    private float _wobble = 1;
    private float _grown;
    private float _turn;

    public RingPlace Place => place;
    public float Height { get; private set; }

    /// <summary>
    /// Puts the lowest point of the model on the floor, wherever its origin is. With a centre at
    /// 0.5 and a height of 2 the bottom is at -0.5, so the toy is raised by 0.12 + 0.5 * 1.24 =
    /// 0.74.
    /// </summary>
    private Vector3 Foot => place.Spot + new Vector3(0, Floor - (_figure.Model!.Bounds.Center.Y - _figure.Model.Bounds.Size.Y / 2) * Size, 0);

    public void PointAt(bool on) => _figure.Outline = on ? Aimed : null;

    public void Hop() => _hop = 0;

    public void Wobble()
    {
        // A running wobble goes on, otherwise repeated calls from Brush would hold it at its
        // start.
        if (_wobble >= 1)
            _wobble = 0;
    }

    protected override void OnAdded()
    {
        _figure = Node.Get<Figure>()!;
        _figure.Outline = null;
        _turn = 180 - 1.6f * place.Spot.X;
        Height = Floor + _figure.Model!.Bounds.Size.Y * Size;
        if (Node.Get<Solid>() is { } body)
            (body.Kind, body.Enabled) = (SolidKind.Held, true);
        // _grown is still 0, so the toy waits at a hundredth of its size. At Z = 5 it waits 0.02 *
        // 15 = 0.3 seconds.
        Pose();
        // The nearest toys appear first.
        Tweens.Number(0, 1, GrowTime, Grow, this).With(Ease.OutBack).After(Delay * (place.Spot.Z + 10));
    }

    /// <summary>
    /// The node goes back to the pool and mustn't take the outline along.
    /// </summary>
    protected override void OnRemoved() => _figure.Outline = null;

    protected override void OnFrame(float delta)
    {
        if (_hop >= 1 && _wobble >= 1)
            return;
        _hop = MathF.Min(1, _hop + delta / HopTime);
        _wobble = MathF.Min(1, _wobble + delta / WobbleTime);
        Pose();
    }

    private void Grow(float share)
    {
        _grown = share;
        Pose();
    }

    private void Pose()
    {
        // A parabola that is 0 at both ends and 1 halfway.
        var hop = 4 * _hop * (1 - _hop);
        Node.Position = Foot + new Vector3(0, HopHeight * hop, 0);
        // Two full swings that fade out: the first peak, at a _wobble of 0.125, is 9 * 0.875 = 7.9
        // degrees.
        Node.Angles = new Vector3(0, _turn, WobbleAngle * (1 - _wobble) * MathF.Sin(_wobble * 2 * MathF.Tau));
        // The toy stretches while hopping and grows at the start.
        var size = Size * MathF.Max(0.01f, _grown);
        Node.LocalScale = new Vector3(size * (1 - 0.06f * hop), size * (1 + 0.08f * hop), size * (1 - 0.06f * hop));
    }
}
