using Diorama.Scenes;

namespace Ternalis;

/// <summary>Makes its node the place of all objects that wait in the pool, in every scene.</summary>
public sealed class ResourcePoolRootMono : Component
{
    protected override void OnAdded()
    {
        Node.SetParent(MineGameMain.Root);
        ResourceManager.SetNodeRoot(this);
    }
}
