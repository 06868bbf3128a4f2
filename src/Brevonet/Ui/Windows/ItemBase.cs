/*
 * Contract for an item with an optional node; subclasses must implement every step.
 */
using Diorama.Scenes;

namespace Brevonet;

public abstract class ItemBase
{
    protected Node? _self { get; set; }

    public abstract void InitComponents();

    public abstract void InitEvents();

    public abstract void UpdateView(object data);
}
