/*
 * Queues sounds to play one after another, in the order requested.
 */
using Diorama.Scenes;

namespace Brevonet;

public sealed class AudioSequence(Node parent, int nodeId, string name) : AudioQueue(parent, nodeId, name)
{
    public override int[]? Play(params int[] audioIds)
    {
        foreach (var audioId in audioIds)
        {
            var type = GetAudioType(audioId);
            // A plain loop wouldn't end by itself and would block the queue, so it plays once.
            if (NewAudio(type == AudioActionType.Loop ? AudioActionType.Once : type, audioId) is not { } action)
                continue;
            Actions.Add(action);
            if (Actions.Count == 1)
                action.Play();
        }
        return null;
    }
}
