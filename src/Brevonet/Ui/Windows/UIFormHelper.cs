using Diorama.Scenes;

namespace Brevonet;

/// <summary>Makes and destroys what the pools of windows keep.</summary>
public static class UIFormHelper
{
    public static Node InstantiateUIForm(Node asset) => GlobalEngineAPI.Instantiate(asset);

    public static void ReleaseUIForm(Node? asset, Node? instance) => GlobalEngineAPI.Destroy(instance);
}
