using Diorama.Scenes;

namespace Brevonet;

/// <summary>Plays a sound over and over.</summary>
public sealed class AudioLoopAction(Node root, int audioId) : AudioActionBase(root, audioId)
{
    protected override bool Loops => true;
}
