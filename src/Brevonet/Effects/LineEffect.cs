using System.Numerics;
using Diorama.Scenes;

namespace Brevonet;

/// <summary>Stretches its layout from one point to another, in world coordinates.</summary>
public sealed class LineEffect(EffectData config, Vector3 position, Vector3 rotation, Vector3 from, Vector3 to, Node parent, bool sorts)
    : BaseEffect(config, position, rotation, parent, sorts)
{
    private const float Length = 256; // how far each layout in "effect/line/" extends straight up from its origin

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
