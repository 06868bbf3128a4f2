using System.Numerics;
using Diorama.Scenes;

namespace Ternalis;

// A well-aimed ring follows the throw almost to the end, then rises above the toy's head and drops straight down.
public sealed class RingFall(RingFlight flight, RingToy toy, bool isSlow, Action<RingToy, Node> landed) : Component
{
    private const float Turn = 0.42f; // seconds before landing when it leaves the path of the throw
    private const float Approach = 0.4f, Drop = 0.16f; // seconds until it is above the toy, and from there to the floor
    private const float Room = 0.75f;

    public const float Rest = 0.62f; // half a ring's thickness: its height when lying on the floor

    // The last hit is shown in slow motion.
    private const float SlowTime = 0.4f, SlowSpeed = 0.5f;

    private const float TurnsPerSecond = 2;
    private const float Wobble = 8;
    private const float Steep = -28;
    private const float RattleTime = 0.2f;
    private const float RattleAngle = 7;

    private readonly float _leaves = MathF.Max(0, flight.LandingTime - Turn);
    private float _age;
    private bool _hasLanded;

    private float Arrival => _leaves + Approach + Drop;

    protected override void OnFrame(float delta)
    {
        // The ring stops in the air while the level is paused.
        if (!_hasLanded && GameControl.I.GameState != GameState.Gaming)
            return;
        var speed = isSlow && _age > Arrival - SlowTime && !_hasLanded ? SlowSpeed : 1;
        _age += delta * speed;
        Node.Position = PlaceAt(_age);
        Node.Angles = AnglesAt(_age);
        if (_hasLanded || _age < Arrival)
            return;
        _hasLanded = true;
        landed(toy, Node);
    }

    private Vector3 PlaceAt(float age)
    {
        if (age <= _leaves)
            return flight.At(age);
        var over = toy.Place.Spot with { Y = toy.Height + Room };
        var share = (age - _leaves) / Approach;
        if (share < 1)
            return Curve(flight.At(_leaves), flight.VelocityAt(_leaves) * Approach, over, new Vector3(0, -2 * Approach, 0), share);
        var fall = Math.Clamp((age - _leaves - Approach) / Drop, 0, 1);
        return over with { Y = float.Lerp(over.Y, Rest, fall * (0.3f + 0.7f * fall)) };
    }

    private Vector3 AnglesAt(float age)
    {
        var rattle = (age - Arrival) / RattleTime;
        if (rattle >= 1)
            return default;
        if (rattle > 0)
            return new Vector3(RattleAngle * (1 - rattle) * MathF.Cos(rattle * 2.5f * MathF.Tau), 0, RattleAngle * (1 - rattle) * MathF.Sin(rattle * 2.5f * MathF.Tau));
        var left = Math.Clamp((Arrival - age) / Arrival, 0, 1);
        var (sine, cosine) = MathF.SinCos(age * TurnsPerSecond * MathF.Tau);
        return new Vector3(Steep * left * left + Wobble * sine * left, 0, Wobble * cosine * left);
    }

    // Interpolates smoothly between two points, with a given velocity at each.
    private static Vector3 Curve(Vector3 from, Vector3 leaving, Vector3 to, Vector3 arriving, float share)
    {
        var (second, third) = (share * share, share * share * share);
        return from * (2 * third - 3 * second + 1) + leaving * (third - 2 * second + share) + to * (3 * second - 2 * third) + arriving * (third - second);
    }
}
