namespace Diorama.Scenes;

/// <summary>Elements and attributes that the game has added to the layout language.</summary>
internal sealed class OwnWords
{
    public Dictionary<string, Action<Node, Attributes>> Elements { get; } = [];
    public Dictionary<string, Action<Node, string>> Attributes { get; } = [];
}
