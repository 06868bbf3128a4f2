using System.Numerics;
using Brevonet;
using Diorama.Scenes;

namespace Ternalis;

/// <summary>Tells where an object of the pool belongs and how it looked when it was new.</summary>
public sealed class ResourceBeanMono : Component
{
    /// <summary>What it was asked for by.</summary>
    public string AssetBundleName { get; private set; } = "";

    public ResourcesInfo? ResInfo { get; private set; }
    public Vector3 InitScale { get; private set; }
    public Quaternion InitRotation { get; private set; }

    /// <summary>Call it while the object is new.</summary>
    public void SetData(string name, ResourcesInfo info) =>
        (AssetBundleName, ResInfo, InitScale, InitRotation) = (name, info, Node.LocalScale, Node.LocalRotation);
}
