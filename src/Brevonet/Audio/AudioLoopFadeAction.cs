using Diorama.Scenes;

namespace Brevonet;

/// <summary>Repeats a sound, fading in and out each time.</summary>
public sealed class AudioLoopFadeAction(Node root, int audioId) : AudioActionBase(root, audioId)
{
    protected override bool Fades => true;

    protected override bool Loops => true;
}
