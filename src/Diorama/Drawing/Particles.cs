/*
 * Simulates one particle effect: Play resets the state and registers the component with the
 * session's particles, and Advance moves the living particles, sends out new ones and decides
 * whether the effect is over. Living particles fill the first _count places of _particles, in no
 * fixed order. Stop only ends the sending, whereas End, which also runs when the component is
 * disabled, drops all particles at once and unregisters it.
 */
using System.Numerics;
using Diorama.Drawing.Effects;
using Diorama.Scenes;

namespace Diorama.Drawing;

/// <summary>Shows a particle effect, like sparks, confetti or smoke. In the 3D world it is drawn on top of all figures.</summary>
public sealed class Particles : Component
{
    private Particle[] _particles = [];
    private int _count;
    private float _age;
    /// <summary>
    /// The fraction of a particle that Rate has earned but Send has not yet added.
    /// </summary>
    private float _owed;
    private bool _hasBurst;
    private bool _isSending;

    public bool IsPlaying { get; private set; }
    public float Length => Spec.TotalLength; // seconds until the last particle is gone; -1: endless
    public bool PlayOnStart { get; set; } = true; // each time the node becomes active

    internal ParticleSpec Spec { get; set; } = new();

    /// <summary>
    /// Use it only until the next Play or Advance, since Add may replace the array and Move
    /// reorders it.
    /// </summary>
    internal ReadOnlySpan<Particle> Alive => _particles.AsSpan(0, _count);

    private bool IsFlat => Node.Realm != Realm.World;

    public void Play()
    {
        if (!IsOn)
            return;
        (_count, _age, _owed, _hasBurst) = (0, 0, 0, false);
        _isSending = IsPlaying = true;
        Session.Current.Particles.Add(this);
    }

    public void Stop() => _isSending = false; // existing particles continue

    /// <summary>
    /// With a Length of 2, an effect whose particles are gone after 1.5 seconds still plays until
    /// 2, unless Stop was called. An endless one ends here only after Stop, once no particle is
    /// left.
    /// </summary>
    internal void Advance(float delta)
    {
        Move(delta);
        _age += delta;
        if (_isSending)
            Send(delta);

        // An effect of known length ends exactly then, since callers wait for it.
        if (Length >= 0 ? _age < Length - Timekeeper.Slack && (_isSending || _count > 0) : _isSending || _count > 0)
            return;
        End();
    }

    protected override void OnEnabled()
    {
        if (PlayOnStart)
            Play();
    }

    protected override void OnDisabled() => End();

    private void End()
    {
        _count = 0;
        _isSending = IsPlaying = false;
        Session.Current.Particles.Remove(this);
    }

    private void Send(float delta)
    {
        var sendingTime = _age - Spec.Delay;
        if (sendingTime < 0)
            return;
        // Comes before the check of the length, so that the burst isn't lost if the first frame
        // after the delay is already past it.
        if (!_hasBurst)
        {
            _hasBurst = true;
            for (var i = 0; i < Spec.Burst; i++)
                Add();
        }

        if (!Spec.Loops && sendingTime > Spec.Length)
            return;
        // The frame in which the delay ends counts only from that moment. With Rate 10 and 0.125
        // seconds, 1.25 are owed: one is added and 0.25 waits for the next frame.
        for (_owed += Spec.Rate * MathF.Min(delta, sendingTime); _owed >= 1; _owed--)
            Add();
    }

    private void Move(float delta)
    {
        var kept = MathF.Exp(-Spec.Drag * delta);
        var fall = Spec.Gravity * delta;
        for (var i = 0; i < _count; i++)
        {
            ref var particle = ref _particles[i];
            particle.Age += delta;
            if (particle.Age >= particle.Life)
            {
                // The last particle fills the gap and hasn't moved in this frame yet, so the index
                // steps back to handle it.
                particle = _particles[--_count];
                i--;
                continue;
            }

            particle.Speed = particle.Speed * kept + fall;
            particle.Place += particle.Speed * delta;
            particle.Angle += particle.Turn * delta;
        }
    }

    private void Add()
    {
        if (_count == _particles.Length)
            Array.Resize(ref _particles, Math.Max(16, _count * 2));
        var random = Session.Current.Particles.Random;
        var place = Spec.Shape.Pick(random, IsFlat);
        var speed = WayFrom(place, random) * Between(Spec.Speed);
        var scale = 1 - Spec.Vary * random.NextSingle();
        // Converted to world space once, at birth, so that later moves of the node don't change
        // the particle's path.
        if (Spec.Trails)
        {
            var size = Node.WorldScale.X;
            (place, speed, scale) = (Node.ToWorld(place), Vector3.Transform(speed, Node.Rotation) * size, scale * size);
        }

        _particles[_count++] = new Particle
        {
            Place = place,
            Speed = speed,
            Life = Between(Spec.Life),
            Angle = Spec.IsUpright ? 0 : random.NextSingle() * MathF.Tau,
            Turn = float.DegreesToRadians(Between(Spec.Turn)),
            Scale = scale,
            Sprite = random.Next(Math.Max(Spec.Sprites.Count, 1)),
            Tint = random.Next(Spec.Tints.Count),
        };

        float Between(Vector2 range) => range.X + (range.Y - range.X) * random.NextSingle();
    }

    // A direction within the cone around the y axis. Without a cone, particles fly away from the middle.
    private Vector3 WayFrom(Vector3 place, Random random)
    {
        if (Spec.Spread >= 360)
            return place == Vector3.Zero ? ParticleShape.Way(random, IsFlat) : Vector3.Normalize(place);
        var half = float.DegreesToRadians(Spec.Spread) / 2;
        if (IsFlat)
        {
            var (x, y) = MathF.SinCos((random.NextSingle() * 2 - 1) * half);
            return new Vector3(x, y, 0);
        }

        // Even picks between cos(half) and 1 spread directions evenly over the cone; even picks of
        // the angle would crowd them around the axis.
        var up = 1 - random.NextSingle() * (1 - MathF.Cos(half));
        var (side, ahead) = MathF.SinCos(random.NextSingle() * MathF.Tau);
        return new Vector3(side * MathF.Sqrt(1 - up * up), up, ahead * MathF.Sqrt(1 - up * up));
    }
}
