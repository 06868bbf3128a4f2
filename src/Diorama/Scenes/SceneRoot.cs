namespace Diorama.Scenes;

/// <summary>The top of a tree of the 3D world.</summary>
internal sealed class SceneRoot(string name) : Node(name)
{
    private protected override Node? DefaultParent => null;
}
