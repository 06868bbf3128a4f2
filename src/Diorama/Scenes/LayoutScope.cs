using Diorama.Ui;

namespace Diorama.Scenes;

/// <summary>One instance of a layout: its name space, states and transitions.</summary>
internal sealed class LayoutScope
{
    public T? Named<T>(string name) where T : class => null;

    public StateSet? State(string name) => null;

    public Transition? Transition(string name) => null;

    /// <summary>Builds a fresh copy of a node of this instance from its layout source. Throws when it has none.</summary>
    public Node Duplicate(Node original, Node? parent, bool active) =>
        throw new InvalidOperationException($"Node '{original.Name}' does not come from a layout and cannot be duplicated.");
}
