using System.Numerics;
using Diorama.Motion;
using Diorama.Scenes;

namespace Brevonet;

/// <summary>Flies straight to a target in world coordinates, with its top ahead, and disappears there.</summary>
public sealed class FlyEffect(EffectData config, Vector3 position, Vector3 rotation, Vector3 target, float flyTime, Node parent, bool sorts)
    : BaseEffect(config, position, rotation, parent, sorts)
{
    public override void Play()
    {
        var place = sceneObject!;
        place.Rotation = Aim(target - place.Position);
        place.Move(target, flyTime).Then(OnFlyComplete);
    }

    public void OnFlyComplete() => End();
}
