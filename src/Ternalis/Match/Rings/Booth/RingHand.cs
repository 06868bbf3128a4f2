/*
 * Animates the ring that is ready to be thrown. Take starts a hop from a given place to the hand,
 * and OnFrame carries it on. Both use Place, which works out the whole pose from the hop, the lean
 * and the clock.
 */
using System.Numerics;
using Diorama;
using Diorama.Drawing;
using Diorama.Motion;
using Diorama.Scenes;

namespace Ternalis;

/// <summary>The ring in the player's hand.</summary>
public sealed class RingHand(Vector3 place) : Component
{
    private const float HopTime = 0.25f;
    private const float HopHeight = 2.5f;
    private const float FloatTime = 1.6f;
    private const float FloatWay = 0.1f; // six pixels at a width of 1080
    private const float Lean = 20;
    private const float LeanTime = 0.08f;
    private const float Facing = -28; // degrees towards the player
    private const float SpareSize = 0.47f;

    private float _lean;
    private float _leanSpeed;
    /// <summary>
    /// Progress of the hop from 0 to 1, where 1 means that the ring has arrived.
    /// </summary>
    private float _hop = 1;
    private Vector3 _from;

    public float Side { get; set; } // from -1 (far left) to 1 (far right)
    public Rgba Color { get; private set; } // changes before the ring has arrived in the hand

    public void Take(Rgba color, Vector3 from)
    {
        Node.Active = true;
        Node.Get<Figure>()!.Tint = Color = color;
        (_from, _hop) = (from, 0);
        // Poses the ring at its start at once, so that it can't appear at its previous place.
        Place(0);
    }

    protected override void OnFrame(float delta)
    {
        _hop = MathF.Min(1, _hop + delta / HopTime);
        Place(delta);
    }

    private void Place(float delta)
    {
        _lean = Tweens.Chase(_lean, Side * Lean, ref _leanSpeed, LeanTime, delta);
        var floating = FloatWay * MathF.Sin((float)Clock.Now * MathF.Tau / FloatTime);
        // Fast at first, then slower: at a _hop of 0.5 the ring has covered 1 - 0.25 = 0.75 of the
        // way.
        var way = 1 - (1 - _hop) * (1 - _hop);
        // The floating grows with _hop, so the ring starts exactly at _from. The arc peaks at
        // HopHeight halfway through.
        Node.Position = Vector3.Lerp(_from, place, way) + new Vector3(0, floating * _hop + HopHeight * 4 * _hop * (1 - _hop), 0);
        Node.LocalScale = new Vector3(RingItem.Size * float.Lerp(SpareSize, 1, way));
        Node.Angles = new Vector3(Facing * way, 0, -_lean);
    }
}
