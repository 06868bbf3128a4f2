/*
 * Searches the tree by name or type, without changing it. Searches that go down work depth first
 * in the order of the children, so the first match in that order wins, and single results are null
 * if nothing fits. Only All can leave out inactive nodes, and does so by default.
 */
using System.Collections.ObjectModel;

namespace Diorama.Scenes;

// Finding nodes and components. Names are case-sensitive, and inactive nodes are included.
public partial class Node
{
    /// <summary>
    /// Every part must match a direct child of the node before it, so "Title" alone doesn't find
    /// "Frame/Title".
    /// </summary>
    public Node? Child(string path) // direct children, like "Frame/Title"
    {
        var node = this;
        foreach (var part in path.AsSpan().Split('/'))
        {
            node = node.DirectChild(path.AsSpan(part));
            if (node == null)
                return null;
        }
        return node;
    }

    /// <summary>
    /// Prefers a direct child, then searches one branch after the other. With "A/B/X" and "C/X", it
    /// returns the one below A, although the other is nearer. The node itself isn't tested.
    /// </summary>
    public Node? Find(string name)
    {
        var direct = DirectChild(name);
        if (direct != null)
            return direct;
        foreach (var child in _children)
            if (child.Find(name) is { } found)
                return found;
        return null;
    }

    public T? Named<T>(string name) where T : class => Scope?.Named<T>(name); // by name in the node's layout

    // Of the node's layout; empty for nodes made by code.
    public IReadOnlyDictionary<string, Node> Names => Scope?.Nodes ?? ReadOnlyDictionary<string, Node>.Empty;

    /// <summary>The node itself if it is a <typeparamref name="T"/>, otherwise its first such component.</summary>
    public T? Get<T>() where T : class
    {
        if (this is T self)
            return self;
        foreach (var component in _components)
            if (component is T found)
                return found;
        return null;
    }

    /// <summary>
    /// Starts with the node itself, not with its parent.
    /// </summary>
    public T? GetAbove<T>() where T : class
    {
        for (var node = this; node != null; node = node._parent)
            if (node.Get<T>() is { } found)
                return found;
        return null;
    }

    public T? First<T>() where T : class
    {
        if (Get<T>() is { } own)
            return own;
        foreach (var child in _children)
            if (child.First<T>() is { } found)
                return found;
        return null;
    }

    public IReadOnlyList<T> All<T>(bool inactive = false) where T : class
    {
        var found = new List<T>();
        Collect(found, inactive);
        return found;
    }

    /// <summary>
    /// Takes a span so that Child can compare parts of its path without making strings.
    /// </summary>
    private Node? DirectChild(ReadOnlySpan<char> name)
    {
        foreach (var child in _children)
            if (name.SequenceEqual(child.Name))
                return child;
        return null;
    }

    private void Collect<T>(List<T> found, bool inactive) where T : class
    {
        // Ends the whole branch, since nothing below an inactive node is active. Called on an
        // inactive node, All is therefore empty.
        if (!inactive && !IsActiveInTree)
            return;
        // Unlike Get, goes on after a match, so a node can add itself and several components.
        if (this is T self)
            found.Add(self);
        foreach (var component in _components)
            if (component is T match)
                found.Add(match);
        foreach (var child in _children)
            child.Collect(found, inactive);
    }
}
