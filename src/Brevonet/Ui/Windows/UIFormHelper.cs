/*
 * Creates and destroys form nodes through GlobalEngineAPI; releasing destroys the instance and
 * ignores the asset.
 */
using Diorama.Scenes;

namespace Brevonet;

public static class UIFormHelper
{
    public static Node InstantiateUIForm(Node asset) => GlobalEngineAPI.Instantiate(asset);

    public static void ReleaseUIForm(Node? asset, Node? instance) => GlobalEngineAPI.Destroy(instance);
}
