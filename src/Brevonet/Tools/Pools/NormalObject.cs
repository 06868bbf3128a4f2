using Diorama.Scenes;

namespace Brevonet;

/// <summary>A pooled node. While idle it is inactive and below the pool's root; when used it returns to its previous parent.</summary>
public sealed class NormalObject(string name, Node node, Node? root, object? template = null) : ObjectBase(name, node)
{
    private Node? _parent;

    /// <summary>The template of the node; null if it wasn't kept.</summary>
    public object? Template => template;

    protected internal override void OnSpawn()
    {
        if (_parent.OrNull() is not null)
            node.SetParent(_parent);
        node.Active = true;
    }

    protected internal override void OnUnspawn()
    {
        _parent = node.Parent;
        node.Active = false;
        if (root.OrNull() is not null)
            node.SetParent(root);
    }

    protected internal override void Release() => UIFormHelper.ReleaseUIForm(null, node);
}
