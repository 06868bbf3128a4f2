/*
 * Resets a node's transformation, and hides or shows nodes through their scale.
 */
using System.Numerics;
using Diorama.Scenes;

namespace Brevonet;

public static class ExtensionMethods
{
    public static void ResetTransformation(this Node node)
    {
        node.Position = default;
        node.LocalRotation = Quaternion.Identity;
        node.LocalScale = Vector3.One;
    }

    public static void SetVisible(this Node node, bool visible)
    {
        node.Active = true;
        // Showing sets the scale to one, so a different earlier scale is not restored.
        node.LocalScale = visible ? Vector3.One : Vector3.Zero; // a hidden node stays active
    }

    public static bool IsVisible(this Node node) => node.LocalScale != Vector3.Zero;
}
