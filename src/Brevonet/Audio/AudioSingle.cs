using Diorama.Scenes;

namespace Brevonet;

/// <summary>Plays one sound at a time: a new one waits until the present one has ended, and ends it. For music.</summary>
public sealed class AudioSingle(Node parent, int nodeId, string name) : AudioQueue(parent, nodeId, name)
{
    /// <param name="audioIds">Only the first counts. None: the present sound ends.</param>
    public override int[]? Play(params int[] audioIds)
    {
        var audioId = audioIds.FirstOrDefault();
        var next = NewAudio(GetAudioType(audioId), audioId);
        if (Actions is [var current, ..])
        {
            Actions.RemoveRange(1, Actions.Count - 1);
            if (next is not null)
                Actions.Add(next);
            current.Stop();
        }
        else if (next is not null)
        {
            Actions.Add(next);
            next.Play();
        }
        return null;
    }
}
