namespace Diorama.Scenes;

/// <summary>An element of a layout file, read and ready to be built any number of times.</summary>
internal sealed class LayoutElement
{
    public required string Name { get; init; }

    public required ElementKind Kind { get; init; }

    /// <summary>Put on the attributes, in their order.</summary>
    public List<Action<object>> Setters { get; } = [];

    public List<PageRule> Rules { get; } = [];

    public List<LayoutElement> Children { get; } = [];

    /// <summary>What the game's own words add, once the whole layout stands.</summary>
    public List<(Action<Node, Attributes> Add, LayoutSource Source)> Additions { get; } = [];

    /// <summary>States and transitions of the name space that begins here. Null: the element belongs to that of its parent.</summary>
    public LayoutSpace? Space { get; set; }

    /// <summary>Makes a component of the element around it, not a node.</summary>
    public bool IsComponent { get; init; }

    /// <summary>Only there to be duplicated.</summary>
    public bool IsTemplate { get; init; }
}
