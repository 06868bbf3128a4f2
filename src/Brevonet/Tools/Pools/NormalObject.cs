using Diorama.Scenes;

namespace Brevonet;

/// <summary>A pooled node. Idle it waits, switched off, below the pool's root; handed out it returns to where it was.</summary>
public sealed class NormalObject(string name, Node node, Node? root, object? template = null) : ObjectBase(name, node)
{
    private Node? _parent;

    /// <summary>What the node was made from; null when nobody has kept it.</summary>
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
