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

    public virtual int[]? Play(Node? target, int[] audioIds) => null;

    public abstract void Stop(int voiceType = 0); // a VoiceType; 0: all

    public virtual void StopByGUID(int playId) { }

    public void Pause(bool pause)
    {
        foreach (var action in Actions)
            action.Pause(pause);
    }

    public void Destroy()
    {
        foreach (var action in Actions.ToArray())
            action.Dispose();
        Actions.Clear();
        _home.Destroy();
    }

    internal void Close()
    {
        _isOver = true;
        Stop();
        // Sounds that are still fading out remove the node when the last one has ended.
        if (Actions.Count == 0)
            _home.Destroy();
    }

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
