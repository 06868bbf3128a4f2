namespace Diorama.Scenes;

/// <summary>The game's own words in layout files. They are taught before the first layout that uses them is built.</summary>
public static class Markup
{
    /// <param name="add">Gets the node around the element, when the whole layout stands.</param>
    public static void Element(string name, Action<Node, Attributes> add) => Session.Current.Words.Elements[name] = add;

    /// <param name="apply">Gets the node and the attribute's value. Comes after the built-in attributes.</param>
    public static void Attribute(string name, Action<Node, string> apply) => Session.Current.Words.Attributes[name] = apply;
}
