using Diorama;
using Diorama.Ui;

namespace Brevonet;

/// <summary>Plays the game's sounds by id. Sounds without a table row or a clip are silent.</summary>
public sealed class UIAudioManager : BaseInstance<UIAudioManager>
{
    private readonly Dictionary<AudioCompositeType, AudioCompositeBase> _nodes = [];
    private long _answered = -1;

    /// <summary>The sound of all buttons; 0 for none. A window can play it as well, because equal sounds in one frame play only once.</summary>
    public int ButtonSound
    {
        get;
        set
        {
            Button.AnyClicked -= OnClick;
            field = value;
            if (value != 0)
                Button.AnyClicked += OnClick;
        }
    }

    /// <summary>The sound of opening windows; 0 for none.</summary>
    public int WindowSound { get; set; }

    /// <summary>Replaces the click of the button that is being tapped with other sounds.</summary>
    public void Answer(params int[] audioIds)
    {
        _answered = Clock.Frame;
        Play(audioIds);
    }

    /// <summary>Plays the sounds at once, together with others that are still playing.</summary>
    public void Play(params int[] audioIds) => Play(AudioCompositeType.Parallel, audioIds);

    /// <returns>For <see cref="AudioCompositeType.Parallel"/> an id for each sound, for stopping it.</returns>
    public int[]? Play(AudioCompositeType type, params int[] audioIds)
    {
        if (!_nodes.TryGetValue(type, out var node) && AudioManager.Instance.CreateNode(type) is { } made)
            _nodes.Add(type, node = made);
        return node?.Play(audioIds);
    }

    public void PauseAll(bool pause)
    {
        foreach (var node in _nodes.Values)
            node.Pause(pause);
    }

    /// <summary>Pauses sounds, but not music.</summary>
    public void PauseParallerNode(bool pause) => Find(AudioCompositeType.Parallel)?.Pause(pause);

    public void StopAll()
    {
        foreach (var node in _nodes.Values)
            AudioManager.Instance.DestroyNode(node.GetNodeId());
        _nodes.Clear();
    }

    /// <summary>Stops the music.</summary>
    public void StopSingleNode(bool stop = true)
    {
        if (stop && _nodes.Remove(AudioCompositeType.Single, out var node))
            AudioManager.Instance.DestroyNode(node.GetNodeId());
    }

    /// <param name="voiceType">A <see cref="VoiceType"/>; 0: sounds and music.</param>
    public void StopParallelNode(int voiceType = 0)
    {
        CLog.AudioLog($"StopParallelNode==StopParallelNode[{voiceType}]");
        Find(AudioCompositeType.Parallel)?.Stop(voiceType);
    }

    public void StopParallelAudioByGUID(int playId) => Find(AudioCompositeType.Parallel)?.StopByGUID(playId);

    /// <summary>Removes the nodes; new ones are created with the next sound.</summary>
    public void Destroy() => _nodes.Clear();

    private void OnClick(Button button)
    {
        if (_answered != Clock.Frame)
            Play(ButtonSound);
    }

    internal void PlayWindow()
    {
        if (WindowSound != 0)
            Play(WindowSound);
    }

    private AudioCompositeBase? Find(AudioCompositeType type) => _nodes.GetValueOrDefault(type);
}
