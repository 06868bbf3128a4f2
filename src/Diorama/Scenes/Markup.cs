namespace Diorama.Scenes;

/// <summary>Adds elements and attributes to the layout language. Must be called before the first layout that uses them is built.</summary>
public static class Markup
{
    /// <param name="add">Receives the parent node, after the whole layout has been built.</param>
    public static void Element(string name, Action<Node, Attributes> add) => Session.Current.Words.Elements[name] = add;

    /// <param name="apply">Receives the node and the attribute's value. Runs after the built-in attributes.</param>
    public static void Attribute(string name, Action<Node, string> apply) => Session.Current.Words.Attributes[name] = apply;
}
