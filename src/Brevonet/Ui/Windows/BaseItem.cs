using Diorama.Ui;

namespace Brevonet;

/// <summary>A row or another part of a window that appears several times.</summary>
public abstract class BaseItem : UIObject
{
    /// <summary>As for windows: the last part of the namespace and the class.</summary>
    public virtual string UIPath => UIModule.PathOf(GetType());

    /// <summary>Makes a copy of an element and takes it over.</summary>
    public void Instantiate(UiNode template, UiNode? parent = null) => Bind((UiNode)template.Duplicate(parent));

    public void Instantiate(UIOutlet outlet, UiNode? parent = null) => Instantiate((UiNode)outlet.Node, parent);

    /// <summary>Takes over an element that is there already.</summary>
    public void InstantiateNoNewItem(UiNode node) => Bind(node);

    public override void Dispose()
    {
        if (IsBound)
            sceneObject.Destroy();
        base.Dispose();
    }
}
