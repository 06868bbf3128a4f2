using System.Collections.ObjectModel;

namespace Diorama.Scenes;

// Finding nodes and components. Names are case-sensitive, and inactive nodes are seen.
public partial class Node
{
    /// <summary>Looks along a path of direct children, like "Frame/Title".</summary>
    public Node? Child(string path)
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

    /// <summary>Looks through everything below, each node's own children before its grandchildren.</summary>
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

    /// <summary>Looks up a name of the layout the node comes from.</summary>
    public T? Named<T>(string name) where T : class => Scope?.Named<T>(name);

    /// <summary>All names of the layout the node comes from. Empty for nodes made by code.</summary>
    public IReadOnlyDictionary<string, Node> Names => Scope?.Nodes ?? ReadOnlyDictionary<string, Node>.Empty;

    /// <summary>The node itself when it is a <typeparamref name="T"/>, else its first such component.</summary>
    public T? Get<T>() where T : class
    {
        if (this is T self)
            return self;
        foreach (var component in _components)
            if (component is T found)
                return found;
        return null;
    }

    /// <summary>As <see cref="Get{T}"/>, on this node or the nearest one above that has it.</summary>
    public T? GetAbove<T>() where T : class
    {
        for (var node = this; node != null; node = node._parent)
            if (node.Get<T>() is { } found)
                return found;
        return null;
    }

    /// <summary>As <see cref="Get{T}"/>, on this node or the first one below, depth first.</summary>
    public T? First<T>() where T : class
    {
        if (Get<T>() is { } own)
            return own;
        foreach (var child in _children)
            if (child.First<T>() is { } found)
                return found;
        return null;
    }

    /// <summary>All of a kind on this node and below, depth first.</summary>
    public IReadOnlyList<T> All<T>(bool inactive = false) where T : class
    {
        var found = new List<T>();
        Collect(found, inactive);
        return found;
    }

    private Node? DirectChild(ReadOnlySpan<char> name)
    {
        foreach (var child in _children)
            if (name.SequenceEqual(child.Name))
                return child;
        return null;
    }

    private void Collect<T>(List<T> found, bool inactive) where T : class
    {
        if (!inactive && !IsActiveInTree)
            return;
        if (this is T self)
            found.Add(self);
        foreach (var component in _components)
            if (component is T match)
                found.Add(match);
        foreach (var child in _children)
            child.Collect(found, inactive);
    }
}
