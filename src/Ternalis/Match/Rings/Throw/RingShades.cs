/*
 * Records the ring's recent positions and turns each late frame, and places each shade where the
 * ring was one, two or three gaps earlier. RingManager removes the component when the ring lands,
 * which destroys the shades.
 */
using System.Numerics;
using Diorama;
using Diorama.Content;
using Diorama.Drawing;
using Diorama.Scenes;

namespace Ternalis;

// Three fading copies that trail behind a flying ring.
public sealed class RingShades : Component
{
    private const float Gap = 0.034f;

    private static readonly float[] Strengths = [0.36f, 0.22f, 0.12f];

    private readonly Queue<(double Time, Vector3 Place, Quaternion Turn)> _past = [];
    private readonly Node[] _shades = new Node[Strengths.Length];

    protected override void OnAdded()
    {
        var ring = Node.Get<Figure>()!;
        var material = Assets.Now<Material>("materials/shade");
        for (var i = 0; i < _shades.Length; i++)
        {
            // Shades are siblings of the ring, not children, so they don't move along with it and
            // must be destroyed separately.
            _shades[i] = new Node("shade", Node.Parent) { Active = false, LocalScale = Node.LocalScale };
            _shades[i].Add(new Figure { Model = ring.Model, Material = material, Tint = ring.Tint.Fade(Strengths[i]), CastsShadow = false });
        }
    }

    protected override void OnRemoved()
    {
        foreach (var shade in _shades)
            shade.Destroy();
    }

    protected override void OnLateFrame(float delta)
    {
        _past.Enqueue((Clock.Now, Node.Position, Node.Rotation));
        // Keeps four gaps, about 0.136 seconds, while the last shade looks back 0.102. The entry
        // just added keeps the queue from running empty.
        while (_past.Peek().Time < Clock.Now - Gap * (_shades.Length + 1))
            _past.Dequeue();
        for (var i = 0; i < _shades.Length; i++)
            Show(_shades[i], Clock.Now - Gap * (i + 1));
    }

    private void Show(Node shade, double time)
    {
        // Hidden until the record reaches back far enough: 0.05 seconds after the first entry,
        // only the first shade shows.
        shade.Active = _past.Peek().Time <= time;
        foreach (var (when, place, turn) in _past)
        {
            if (when > time)
                break;
            (shade.Position, shade.Rotation) = (place, turn);
        }
    }
}
