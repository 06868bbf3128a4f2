/*
 * Adds nothing to the base effect: loading, sorting order and ending come from there.
 */
using System.Numerics;
using Diorama.Scenes;

namespace Brevonet;

public sealed class UIEffect : BaseEffect
{
    public UIEffect(EffectData config, Vector3 position, Vector3 rotation, Node parent, bool sorts) : base(config, position, rotation, parent, sorts) { }
}
