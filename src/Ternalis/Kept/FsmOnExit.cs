using Diorama.Scenes;

namespace Ternalis;

/// <summary>A list of messages for an animation. No code sends them yet.</summary>
public sealed class FsmOnExit : Component
{
    public List<string> MessageList { get; } = [];
}
