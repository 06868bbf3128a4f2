/*
 * A node that begins a tree, having no default parent.
 */
namespace Diorama.Scenes;

internal sealed class SceneRoot(string name) : Node(name)
{
    private protected override Node? DefaultParent => null;
}
