using System.Numerics;
using Brevonet;
using Diorama.Scenes;

namespace Ternalis;

/// <summary>Stores a pooled object's name and original size.</summary>
public sealed class ResourceBeanMono : Component
{
    public string AssetBundleName { get; private set; } = "";
    public ResourcesInfo? ResInfo { get; private set; }
    public Vector3 InitScale { get; private set; }
    public Vector3 InitRotation { get; private set; } // degrees

    public void SetData(string name, ResourcesInfo info) => // call it before the object is changed
        (AssetBundleName, ResInfo, InitScale, InitRotation) = (name, info, Node.LocalScale, Node.LocalAngles);
}
