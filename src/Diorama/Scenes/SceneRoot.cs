namespace Diorama.Scenes;

/// <summary>The root of a 3D tree.</summary>
internal sealed class SceneRoot(string name) : Node(name)
{
    private protected override Node? DefaultParent => null;
}
