using Diorama.Scenes;

namespace Brevonet;

/// <summary>Plays a sound once, fading in and out.</summary>
public sealed class AudioFadeAction(Node root, int audioId) : AudioActionBase(root, audioId)
{
    protected override bool Fades => true;
}
