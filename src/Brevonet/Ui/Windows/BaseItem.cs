using Diorama.Ui;

namespace Brevonet;

/// <summary>A row or another part of a window that appears several times.</summary>
public abstract class BaseItem : UIObject
{
    public virtual string UIPath => UIModule.PathOf(GetType());

    public void Instantiate(UiNode template, UiNode? parent = null) => Bind((UiNode)template.Duplicate(parent));

    public void Instantiate(UIOutlet outlet, UiNode? parent = null) => Instantiate((UiNode)outlet.Node, parent);

    public void InstantiateNoNewItem(UiNode node) => Bind(node);

    public override void Dispose()
    {
        if (IsBound)
            sceneObject.Destroy();
        base.Dispose();
    }
}
