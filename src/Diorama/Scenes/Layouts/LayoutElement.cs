namespace Diorama.Scenes;

/// <summary>A parsed element of a layout file. It can be built any number of times.</summary>
internal sealed class LayoutElement
{
    public required string Name { get; init; }
    public required ElementKind Kind { get; init; }
    public List<Action<object>> Setters { get; } = []; // of the attributes, in order
    public List<PageRule> Rules { get; } = [];
    public List<LayoutElement> Children { get; } = [];
    public List<(Action<Node, Attributes> Add, LayoutSource Source)> Additions { get; } = []; // run after the whole layout is built
    public LayoutSpace? Space { get; set; } // null: the element uses its parent's namespace
    public bool IsComponent { get; init; } // of the parent element, instead of a node
    public bool IsTemplate { get; init; } // only used as a source for duplicates
}
