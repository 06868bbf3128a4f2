#pragma warning disable // Signatures of the contract; the file is still to be filled.

namespace Diorama.Scenes;

public static class Markup
{
    public static void Element(string name, Action<Node, Attributes> add) { }
    public static void Attribute(string name, Action<Node, string> apply) { }
}
