using Diorama.Scenes;

namespace Ternalis;

/// <summary>Makes its node the parent of all pooled objects. It is kept when the scene changes.</summary>
public sealed class ResourcePoolRootMono : Component
{
    protected override void OnAdded()
    {
        Node.SetParent(MineGameMain.Root);
        ResourceManager.SetNodeRoot(this);
    }
}
