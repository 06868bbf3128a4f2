/*
 * Starts each requested sound at once, independently of the others, and returns ids by which they
 * can be stopped singly.
 */
using Diorama;
using Diorama.Scenes;

namespace Brevonet;

public sealed class AudioParallel(Node parent, int nodeId, string name) : AudioCompositeBase(parent, nodeId, name)
{
    public override int[]? Play(params int[] audioIds) => audioIds.Length == 0 ? null : Array.ConvertAll(audioIds, PlayOne);

    public override int[]? Play(Node? target, int[] audioIds)
    {
        if (target.OrNull() is null)
            return null;
        // Stays the parent for later calls without a target; once it is destroyed, NewAudio falls
        // back to the composite's own node.
        Place = target!;
        return Play(audioIds);
    }

    public override void Stop(int voiceType = 0)
    {
        // Stop may end a sound at once, which removes it from Actions, hence the copy.
        foreach (var action in Actions.ToArray())
            if (voiceType == 0 || voiceType == (int)action.S_VoiceType)
                action.Stop();
    }

    public override void StopByGUID(int playId) => Actions.Find(action => action.GetAudioGuid() == playId)?.Stop();

    private int PlayOne(int audioId)
    {
        // The same sound twice in one frame would only be louder.
        if (Actions.Exists(action => action.AudioId == audioId && action.Birth == Clock.Frame))
            return AudioActionBase.NextId();
        if (NewAudio(GetAudioType(audioId), audioId) is not { } action)
            return 0;
        // Added before Play, because a sound without a row ends within that call and must be found
        // to be removed.
        Actions.Add(action);
        action.Play();
        return action.GetAudioGuid();
    }
}
