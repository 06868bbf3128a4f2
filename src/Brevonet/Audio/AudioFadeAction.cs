using Diorama.Scenes;

namespace Brevonet;

/// <summary>Plays a sound once; it swells at its start and fades at its end.</summary>
public sealed class AudioFadeAction(Node root, int audioId) : AudioActionBase(root, audioId)
{
    protected override bool Fades => true;
}
