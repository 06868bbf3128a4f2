using Diorama;

namespace Brevonet;

/// <summary>Plays sounds together, one after another, or one at a time.</summary>
public sealed class AudioComposite(AudioCompositeType type)
{
    /// <summary>Unless all play together, the first one plays and the others wait.</summary>
    private readonly List<AudioAction> _actions = [];

    /// <returns>An id for each sound, in their order, before they can be heard.</returns>
    public int[] Play(params ReadOnlySpan<int> audioIds)
    {
        if (type == AudioCompositeType.Single)
            audioIds = audioIds[..Math.Min(audioIds.Length, 1)];

        var playIds = new int[audioIds.Length];
        for (var i = 0; i < audioIds.Length; i++)
            playIds[i] = Play(audioIds[i]);
        return playIds;
    }

    public void Pause(bool pause)
    {
        foreach (var action in _actions)
            action.Pause(pause);
    }

    /// <param name="voiceType">Null: sounds and music.</param>
    public void Stop(VoiceType? voiceType = null)
    {
        if (type != AudioCompositeType.Parallel)
            DropWaiting();
        foreach (var action in _actions.ToArray())
            if (voiceType is null || voiceType == action.VoiceType)
                action.Stop();
    }

    public void StopByGUID(int playId) => _actions.Find(action => action.PlayId == playId)?.Stop();

    internal void Update()
    {
        for (var i = _actions.Count - 1; i >= 0; i--)
            _actions[i].Update();
    }

    private int Play(int audioId)
    {
        // Two of a kind in one frame would only be louder.
        if (type == AudioCompositeType.Parallel && _actions.Find(action => action.AudioId == audioId && action.Birth == Clock.Frame) is { } twin)
            return twin.PlayId;

        var action = new AudioAction(audioId, loops: type != AudioCompositeType.Sequence);
        action.Ended += GoOnAfter;
        if (type == AudioCompositeType.Single)
            MakeRoom();
        _actions.Add(action);
        if (type == AudioCompositeType.Parallel || _actions.Count == 1)
            action.Play();
        return action.PlayId;
    }

    private void MakeRoom()
    {
        DropWaiting();
        if (_actions is [var current])
            current.Stop();
    }

    private void DropWaiting()
    {
        if (_actions.Count > 1)
            _actions.RemoveRange(1, _actions.Count - 1);
    }

    private void GoOnAfter(AudioAction ended)
    {
        _actions.Remove(ended);
        if (type != AudioCompositeType.Parallel && _actions is [var next, ..])
            next.Play();
    }
}
