/*
 * Repeats a sound and lets AudioActionBase fade every round in and out.
 */
using Diorama.Scenes;

namespace Brevonet;

public sealed class AudioLoopFadeAction(Node root, int audioId) : AudioActionBase(root, audioId)
{
    protected override bool Fades => true;

    protected override bool Loops => true;
}
