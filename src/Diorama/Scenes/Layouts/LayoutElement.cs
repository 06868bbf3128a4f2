namespace Diorama.Scenes;

/// <summary>A parsed element of a layout file. It can be built any number of times.</summary>
internal sealed class LayoutElement
{
    public required string Name { get; init; }

    public required ElementKind Kind { get; init; }

    /// <summary>Set the attributes, in order.</summary>
    public List<Action<object>> Setters { get; } = [];

    public List<PageRule> Rules { get; } = [];

    public List<LayoutElement> Children { get; } = [];

    /// <summary>Callbacks of the game's own elements. They run after the whole layout has been built.</summary>
    public List<(Action<Node, Attributes> Add, LayoutSource Source)> Additions { get; } = [];

    /// <summary>The states and transitions of the namespace that starts here. Null: the element uses its parent's namespace.</summary>
    public LayoutSpace? Space { get; set; }

    /// <summary>Creates a component of the parent element instead of a node.</summary>
    public bool IsComponent { get; init; }

    /// <summary>Only used as a source for duplicates.</summary>
    public bool IsTemplate { get; init; }
}
