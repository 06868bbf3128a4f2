using Diorama.Scenes;

namespace Brevonet;

/// <summary>Repeats a sound.</summary>
public sealed class AudioLoopAction(Node root, int audioId) : AudioActionBase(root, audioId)
{
    protected override bool Loops => true;
}
