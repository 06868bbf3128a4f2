using Diorama.Ui;

namespace Brevonet;

/// <summary>A row or another part of a window that appears several times.</summary>
public abstract class BaseItem : UIObject
{
    /// <summary>Path of the layout: the last part of the namespace and the class name, as for windows.</summary>
    public virtual string UIPath => UIModule.PathOf(GetType());

    /// <summary>Copies an element and binds this object to the copy.</summary>
    public void Instantiate(UiNode template, UiNode? parent = null) => Bind((UiNode)template.Duplicate(parent));

    public void Instantiate(UIOutlet outlet, UiNode? parent = null) => Instantiate((UiNode)outlet.Node, parent);

    /// <summary>Binds this object to an existing element.</summary>
    public void InstantiateNoNewItem(UiNode node) => Bind(node);

    public override void Dispose()
    {
        if (IsBound)
            sceneObject.Destroy();
        base.Dispose();
    }
}
