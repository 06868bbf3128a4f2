using Diorama;
using Diorama.Ui;

namespace Brevonet;

/// <summary>Plays the game's sounds by their ids. What has no row or no clip is silent.</summary>
public sealed class UIAudioManager : BaseInstance<UIAudioManager>
{
    private readonly Dictionary<AudioCompositeType, AudioCompositeBase> _nodes = [];
    private long _answered = -1;

    /// <summary>What every button sounds like; 0: nothing. A window may play it as well: equal sounds that begin together are one.</summary>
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

    /// <summary>What windows sound like that spring open; 0: nothing.</summary>
    public int WindowSound { get; set; }

    /// <summary>Plays sounds in place of the click of the button that is being tapped.</summary>
    public void Answer(params int[] audioIds)
    {
        _answered = Clock.Frame;
        Play(AudioCompositeType.Parallel, audioIds);
    }

    /// <returns>For <see cref="AudioCompositeType.Parallel"/> an id of each sound, with which it can be stopped.</returns>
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

    /// <summary>Sounds, but no music.</summary>
    public void PauseParallerNode(bool pause) => Find(AudioCompositeType.Parallel)?.Pause(pause);

    public void StopAll()
    {
        foreach (var node in _nodes.Values)
            AudioManager.Instance.DestroyNode(node.GetNodeId());
        _nodes.Clear();
    }

    /// <summary>Ends the music.</summary>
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

    /// <summary>Begins anew with the next sound.</summary>
    public void Destroy() => _nodes.Clear();

    private void OnClick(Button button)
    {
        if (_answered != Clock.Frame)
            Play(AudioCompositeType.Parallel, ButtonSound);
    }

    internal void PlayWindow()
    {
        if (WindowSound != 0)
            Play(AudioCompositeType.Parallel, WindowSound);
    }

    private AudioCompositeBase? Find(AudioCompositeType type) => _nodes.GetValueOrDefault(type);
}
