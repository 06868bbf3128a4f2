/*
 * Repeats a sound, without fades, until it is stopped or rested.
 */
using Diorama.Scenes;

namespace Brevonet;

public sealed class AudioLoopAction(Node root, int audioId) : AudioActionBase(root, audioId)
{
    protected override bool Loops => true;
}
