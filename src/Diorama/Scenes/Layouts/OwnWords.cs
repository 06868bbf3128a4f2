namespace Diorama.Scenes;

/// <summary>What the game has taught the layout reader.</summary>
internal sealed class OwnWords
{
    public Dictionary<string, Action<Node, Attributes>> Elements { get; } = [];
    public Dictionary<string, Action<Node, string>> Attributes { get; } = [];
}
