using Diorama.Scenes;

namespace Brevonet;

/// <summary>For music: a new sound waits until the current one has faded out. A loop gives way at once, and resumes when it is requested again.</summary>
public sealed class AudioSingle(Node parent, int nodeId, string name) : AudioQueue(parent, nodeId, name)
{
    private readonly Dictionary<int, AudioActionBase> _loops = [];

    public override int[]? Play(params int[] audioIds)
    {
        var audioId = audioIds.FirstOrDefault(); // 0, if there is none, only ends the current sound
        if (Actions is [AudioLoopAction playing, ..])
        {
            if (playing.AudioId == audioId)
            {
                playing.Pause(false);
                return null;
            }
            Actions.Remove(playing);
            playing.Rest();
        }

        var next = _loops.GetValueOrDefault(audioId) is { IsOver: false } known ? known : NewAudio(GetAudioType(audioId), audioId);
        if (next is AudioLoopAction)
            _loops[audioId] = next;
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

    public override void Stop(int voiceType = 0)
    {
        foreach (var loop in _loops.Values.Except(Actions).ToList())
            loop.Dispose();
        base.Stop(voiceType);
    }
}
