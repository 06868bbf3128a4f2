using Diorama.Scenes;

namespace Brevonet;

/// <summary>A row that is given the data to show.</summary>
public abstract class ItemBase
{
    protected Node? _self { get; set; }

    public abstract void InitComponents();

    public abstract void InitEvents();

    public abstract void UpdateView(object data);
}
