using Diorama.Scenes;

namespace Ternalis;

public sealed class ResourcePoolRootMono : Component
{
    protected override void OnAdded()
    {
        Node.SetParent(MineGameMain.Root); // kept when the scene changes
        ResourceManager.SetNodeRoot(this);
    }
}
