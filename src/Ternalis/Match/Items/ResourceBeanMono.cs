using System.Numerics;
using Brevonet;
using Diorama.Scenes;

namespace Ternalis;

/// <summary>Stores a pooled object's name and original size.</summary>
public sealed class ResourceBeanMono : Component
{
    /// <summary>The name used to request the object.</summary>
    public string AssetBundleName { get; private set; } = "";

    public ResourcesInfo? ResInfo { get; private set; }
    public Vector3 InitScale { get; private set; }
    public Quaternion InitRotation { get; private set; }

    /// <summary>Call before the object is changed.</summary>
    public void SetData(string name, ResourcesInfo info) =>
        (AssetBundleName, ResInfo, InitScale, InitRotation) = (name, info, Node.LocalScale, Node.LocalRotation);
}
