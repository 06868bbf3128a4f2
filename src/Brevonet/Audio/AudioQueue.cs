/*
 * Plays the first entry of Actions while the others wait; when it ends, the base class removes it
 * and OnEnded starts the next.
 */
using Diorama.Scenes;

namespace Brevonet;

public abstract class AudioQueue : AudioCompositeBase
{
    private protected AudioQueue(Node parent, int nodeId, string name) : base(parent, nodeId, name) { }

    public override void Stop(int voiceType = 0)
    {
        if (Actions is not [var current, ..])
            return;
        // The waiting sounds go first, or the end of the current one would start them.
        Actions.RemoveRange(1, Actions.Count - 1);
        current.Stop();
    }

    private protected override void OnEnded()
    {
        if (Actions is [var next, ..])
            next.Play();
    }
}
