using Diorama.Scenes;

namespace Ternalis;

/// <summary>Notes messages beside an animation. Nobody sends them yet.</summary>
public sealed class FsmOnExit : Component
{
    public List<string> MessageList { get; } = [];
}
