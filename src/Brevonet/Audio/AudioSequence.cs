using Diorama.Scenes;

namespace Brevonet;

/// <summary>Plays sounds one after another, each of them once.</summary>
public sealed class AudioSequence(Node parent, int nodeId, string name) : AudioCompositeBase(parent, nodeId, name)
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

    public override void Stop(int voiceType = 0)
    {
        if (Actions is not [var current, ..])
            return;
        Actions.RemoveRange(1, Actions.Count - 1);
        current.Stop();
    }

    private protected override void OnEnded()
    {
        if (Actions is [var next, ..])
            next.Play();
    }
}
