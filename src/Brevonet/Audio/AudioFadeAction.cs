/*
 * Plays a sound once, letting AudioActionBase fade it in and out.
 */
using Diorama.Scenes;

namespace Brevonet;

public sealed class AudioFadeAction(Node root, int audioId) : AudioActionBase(root, audioId)
{
    protected override bool Fades => true;
}
