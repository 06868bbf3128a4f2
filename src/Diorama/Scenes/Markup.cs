namespace Diorama.Scenes;

/// <summary>Adds elements and attributes to the layout language. Must be called before the first layout that uses them is built.</summary>
public static class Markup
{
    // Called with the parent node, after the whole layout has been built.
    public static void Element(string name, Action<Node, Attributes> add) => Session.Current.Words.Elements[name] = add;

    // Called with the node and the attribute's value, after the built-in attributes.
    public static void Attribute(string name, Action<Node, string> apply) => Session.Current.Words.Attributes[name] = apply;
}
