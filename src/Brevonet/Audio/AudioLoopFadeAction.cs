using Diorama.Scenes;

namespace Brevonet;

/// <summary>Plays a sound over and over, silent where it begins anew.</summary>
public sealed class AudioLoopFadeAction(Node root, int audioId) : AudioActionBase(root, audioId)
{
    protected override bool Fades => true;

    protected override bool Loops => true;
}
