using Diorama.Scenes;

namespace Brevonet;

/// <summary>Plays several sounds. Created by <see cref="AudioManager.CreateNode"/>.</summary>
public abstract class AudioCompositeBase
{
    private readonly int _nodeId;
    private readonly Node _home;
    private bool _isOver;

    private protected AudioCompositeBase(Node parent, int nodeId, string name)
    {
        _nodeId = nodeId;
        Place = _home = new Node(name, parent);
    }

    // The parent of the next sounds.
    private protected Node Place { get; set; }

    // All sounds that are playing or waiting.
    private protected List<AudioActionBase> Actions { get; } = [];

    public int GetNodeId() => _nodeId;

    /// <returns>An id for each sound, immediately; 0 for a sound that can't be played. Null if sounds can't be stopped separately.</returns>
    public abstract int[]? Play(params int[] audioIds);

    /// <summary>Plays the sounds at the target's position.</summary>
    public virtual int[]? Play(Node? target, int[] audioIds) => null;

    /// <param name="voiceType">A <see cref="VoiceType"/>; 0: all.</param>
    public abstract void Stop(int voiceType = 0);

    public virtual void StopByGUID(int playId) { }

    public void Pause(bool pause)
    {
        foreach (var action in Actions)
            action.Pause(pause);
    }

    /// <summary>Ends all sounds at once.</summary>
    public void Destroy()
    {
        foreach (var action in Actions.ToArray())
            action.Dispose();
        Actions.Clear();
        _home.Destroy();
    }

    /// <summary>Ends all sounds, letting them fade out first.</summary>
    internal void Close()
    {
        _isOver = true;
        Stop();
        if (Actions.Count == 0)
            _home.Destroy();
    }

    /// <summary>Null for an unknown type.</summary>
    private protected AudioActionBase? NewAudio(AudioActionType type, int audioId)
    {
        var place = Place.OrNull() ?? _home;
        AudioActionBase? action = type switch
        {
            AudioActionType.Once => new AudioOnceAction(place, audioId),
            AudioActionType.Loop => new AudioLoopAction(place, audioId),
            AudioActionType.Fade => new AudioFadeAction(place, audioId),
            AudioActionType.LoopFade => new AudioLoopFadeAction(place, audioId),
            _ => null,
        };
        action?.Ended += ended =>
        {
            if (Actions.Remove(ended))
                OnEnded();
            if (_isOver && Actions.Count == 0)
                _home.Destroy();
        };
        return action;
    }

    private protected static AudioActionType GetAudioType(int audioId) => AudioManager.Instance.GetAudioData(audioId)?.Ptype ?? AudioActionType.Once;

    private protected virtual void OnEnded() { }
}
