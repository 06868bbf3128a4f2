using Diorama.Ui;

namespace Diorama.Scenes;

public partial class Node
{
    /// <summary>
    /// A copy of the branch as it is now: places, sizes, pictures, texts, layers, tags and activity. Components come from the layout file; those that
    /// code has added, and what it has changed in others, are not copied.
    /// </summary>
    /// <param name="parent">Null: beside this node.</param>
    /// <exception cref="InvalidOperationException">It holds an element of the interface that was made by code.</exception>
    public Node Copy(Node? parent = null)
    {
        using var hold = HoldHooks();
        var copy = Source == null ? NewLike(parent ?? _parent) : Duplicate(parent, _active);
        copy.Follow(this);
        return copy;
    }

    /// <summary>Takes over what the node itself shows, without its children.</summary>
    private protected virtual void TakeOver(Node original)
    {
        (Name, Tag, Layer, Active) = (original.Name, original.Tag, original.Layer, original.Active);
        (LocalPosition, LocalRotation, LocalScale) = (original.LocalPosition, original.LocalRotation, original.LocalScale);
    }

    private Node NewLike(Node? parent) => GetType() == typeof(Node) ? new Node(Name, parent)
        : GetType() == typeof(UiNode) ? new UiNode(Name, parent)
        : throw new InvalidOperationException($"'{Name}' is a {GetType().Name} made by code, which can't be copied.");

    private void Follow(Node original)
    {
        TakeOver(original);
        var fresh = _children.ToList();
        foreach (var child in original._children)
        {
            if (fresh.Find(other => other.Source == child.Source && other.GetType() == child.GetType() && (child.Source != null || other.Name == child.Name)) is { } own)
            {
                fresh.Remove(own);
                own.Follow(child);
            }
            else
                child.Copy(this);
        }
        // Removed from the original since it was built.
        foreach (var child in fresh)
            child.Destroy();
    }
}
