using Diorama.Scenes;

namespace Brevonet;

/// <summary>Plays sounds one after another, each of them once.</summary>
public sealed class AudioSequence(Node parent, int nodeId, string name) : AudioQueue(parent, nodeId, name)
{
    public override int[]? Play(params int[] audioIds)
    {
        foreach (var audioId in audioIds)
        {
            var type = GetAudioType(audioId);
            Actions.Add(NewAudio(type == AudioActionType.Loop ? AudioActionType.Once : type, audioId));
            if (Actions.Count == 1)
                Actions[0].Play();
        }
        return null;
    }
}
