using System.Numerics;
using Diorama.Scenes;

namespace Ternalis;

/// <summary>Tells where an object of the pool belongs and how it looked when it was new.</summary>
/// <param name="name">What it was asked for by.</param>
public sealed class ResourceBeanMono(string name) : Component
{
    public string AssetBundleName { get; } = name;
    public Vector3 InitScale { get; private set; }
    public Quaternion InitRotation { get; private set; }

    protected override void OnAdded() => (InitScale, InitRotation) = (Node.LocalScale, Node.LocalRotation);
}
