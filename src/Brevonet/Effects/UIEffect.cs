using System.Numerics;
using Diorama.Scenes;

namespace Brevonet;

/// <summary>An effect of the interface.</summary>
public sealed class UIEffect : BaseEffect
{
    public UIEffect(EffectData config, Vector3 position, Vector3 rotation, Node parent, bool sorts) : base(config, position, rotation, parent, sorts) { }
}
