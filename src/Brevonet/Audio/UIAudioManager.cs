/*
 * Keeps one audio node per composite type, creates it when something is first played, and passes
 * pause and stop calls on to it. Clicks arrive through Button.AnyClicked, which is subscribed only
 * while ButtonSound is nonzero. Answer notes the current frame, and OnClick stays quiet if it runs
 * in that same frame. StopAll destroys the nodes and empties the table, so a later Play starts
 * with new ones.
 */
using Diorama;
using Diorama.Ui;

namespace Brevonet;

/// <summary>Plays the game's sounds by id. Sounds without a table row or a clip are silent.</summary>
public sealed class UIAudioManager : BaseInstance<UIAudioManager>
{
    private readonly Dictionary<AudioCompositeType, AudioCompositeBase> _nodes = [];
    private long _answered = -1;

    public int ButtonSound // 0: none
    {
        get;
        set
        {
            // Removing first keeps a single subscription: a change from 5 to 7 leaves one handler,
            // a change to 0 none.
            Button.AnyClicked -= OnClick;
            field = value;
            if (value != 0)
                Button.AnyClicked += OnClick;
        }
    }

    public int WindowSound { get; set; } // 0: none

    /// <summary>Replaces the click of the button that is being tapped with other sounds.</summary>
    public void Answer(params int[] audioIds)
    {
        // Noted before OnClick runs, or the ordinary click would sound as well.
        _answered = Clock.Frame;
        Play(audioIds);
    }

    public void Play(params int[] audioIds) => Play(AudioCompositeType.Parallel, audioIds);

    public int[]? Play(AudioCompositeType type, params int[] audioIds)
    {
        // A node that could not be created is not stored, so this call returns null and the next
        // one tries again.
        if (!_nodes.TryGetValue(type, out var node) && AudioManager.Instance.CreateNode(type) is { } made)
            _nodes.Add(type, node = made);
        return node?.Play(audioIds);
    }

    public void PauseAll(bool pause)
    {
        foreach (var node in _nodes.Values)
            node.Pause(pause);
    }

    public void PauseParallerNode(bool pause) => Find(AudioCompositeType.Parallel)?.Pause(pause); // pauses sounds, but not music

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

    public void StopParallelNode(int voiceType = 0)
    {
        CLog.AudioLog($"StopParallelNode==StopParallelNode[{voiceType}]");
        Find(AudioCompositeType.Parallel)?.Stop(voiceType);
    }

    public void StopParallelAudioByGUID(int playId) => Find(AudioCompositeType.Parallel)?.StopByGUID(playId);

    /// <summary>
    /// Only forgets the nodes; unlike StopAll, it does not ask AudioManager to destroy them.
    /// </summary>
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
