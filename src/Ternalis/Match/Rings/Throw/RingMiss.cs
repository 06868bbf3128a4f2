using System.Numerics;
using Diorama.Bodies;
using Diorama.Scenes;

namespace Ternalis;

internal sealed class RingMiss(RingFlight flight, bool isLast, RingToys toys, Action<Node> landed, Action<Node> rested) : Component
{
    private const float Radius = 2.04f, Thickness = 0.417f; // of the centre line, and of the ring
    private const int Balls = 16;
    private const float Touch = 4.2f; // between the centres of a ring and a toy that touch each other

    // Balls along the ring, because a hull would close its hole.
    private static readonly Form[] Forms =
    [
        .. Enumerable.Range(0, Balls).Select(static i => MathF.SinCos(i * MathF.Tau / Balls))
            .Select(static way => new Form.Ball(Thickness, new Vector3(Radius * way.Cos, 0, Radius * way.Sin))),
    ];

    private readonly float _landing = flight.LandingTime;
    private RingItem _item = null!;
    private float _age;
    private bool _hasLanded;

    protected override void OnAdded()
    {
        var body = Node.Add(new Solid { Forms = Forms, Falls = false, Bounce = 0.3f, Friction = 0.5f, Damping = 0, TurnDamping = 1.2f });
        _item = Node.Add(new RingItem());
        _item.Init(body, flight.Gravity, isLast);
        body.Velocity = flight.Velocity;
        body.TurnSpeed = new Vector3(28 / _landing, 0, 0);
    }

    protected override void OnFrame(float delta)
    {
        _age += delta;
        if (_hasLanded && _item.IsAtRest)
        {
            // Each frame, because the ring falls again when a toy leaves on which it leaned.
            rested(Node);
            return;
        }
        toys.Brush(Node.Position, Touch);
        if (_hasLanded || _age < _landing)
            return;
        _hasLanded = true;
        landed(Node);
    }
}
