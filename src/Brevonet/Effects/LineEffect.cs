using System.Numerics;
using Diorama.Scenes;

namespace Brevonet;

/// <summary>
/// An effect that is stretched between two points. Its layout in "effect/line/" starts at the origin and extends 256 units straight up.
/// </summary>
/// <param name="from">In world coordinates, like <paramref name="to"/>.</param>
public sealed class LineEffect(EffectData config, Vector3 position, Vector3 rotation, Vector3 from, Vector3 to, Node parent, bool sorts)
    : BaseEffect(config, position, rotation, parent, sorts)
{
    private const float Length = 256;

    public override void Play()
    {
        var effects = GameFrameEntry.GetModule<EffectModule>();
        var length = Vector2.Distance(effects.WorldToRectLocalPoint(from), effects.WorldToRectLocalPoint(to));
        var place = sceneObject!;
        (place.Position, place.Rotation) = (from, Aim(to - from));
        place.LocalScale = place.LocalScale with { Y = length / Length };
        base.Play();
    }
}
