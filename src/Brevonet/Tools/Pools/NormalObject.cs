using Diorama.Scenes;

namespace Brevonet;

/// <summary>A node in a pool. It returns to its last parent when it is used again.</summary>
public sealed class NormalObject(string name, Node node, Node? root, object? template = null) : ObjectBase(name, node)
{
    private Node? _parent;

    public object? Template => template; // null if it wasn't kept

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
