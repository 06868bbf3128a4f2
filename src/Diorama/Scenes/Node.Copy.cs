/*
 * Makes a new node, from the layout if it has a Source, then lets Follow walk both branches and
 * carry over the current values.
 */
using Diorama.Ui;

namespace Diorama.Scenes;

public partial class Node
{
    /// <summary>Copies the branch as it is now, except for its components, which are made from the layout file.</summary>
    public Node Copy(Node? parent = null)
    {
        // Held until the method returns, so until Follow has brought the whole branch up to date.
        using var hold = HoldHooks();
        var copy = Source == null ? NewLike(parent ?? _parent) : Duplicate(parent, _active);
        copy.Follow(this);
        return copy;
    }

    private protected virtual void TakeOver(Node original)
    {
        (Name, Tag, Layer, Active) = (original.Name, original.Tag, original.Layer, original.Active);
        (LocalPosition, LocalRotation, LocalScale) = (original.LocalPosition, original.LocalRotation, original.LocalScale);
    }

    /// <summary>
    /// Compares exact types, because a subclass made as its base would lose its own state.
    /// </summary>
    private Node NewLike(Node? parent) => GetType() == typeof(Node) ? new Node(Name, parent)
        : GetType() == typeof(UiNode) ? new UiNode(Name, parent)
        : throw new InvalidOperationException($"'{Name}' is a {GetType().Name} made by code, which can't be copied.");

    private void Follow(Node original)
    {
        TakeOver(original);
        var fresh = _children.ToList();
        foreach (var child in original._children)
        {
            // Layout children match by source and type, others by name as well. Each match leaves
            // the list, so two children from one element get different partners. Children without
            // a match are copied.
            if (fresh.Find(other => other.Source == child.Source && other.GetType() == child.GetType() && (child.Source != null || other.Name == child.Name)) is { } own)
            {
                fresh.Remove(own);
                own.Follow(child);
            }
            else
                child.Copy(this);
        }
        // These were removed from the original after it was built.
        foreach (var child in fresh)
            child.Destroy();
    }
}
