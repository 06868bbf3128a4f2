using Diorama.Ui;

namespace Brevonet;

/// <summary>Plays the game's sounds by their ids. What has no row or no clip is silent.</summary>
public sealed class UIAudioManager : BaseInstance<UIAudioManager>
{
    private readonly AudioComposite _parallel = new(AudioCompositeType.Parallel);
    private readonly AudioComposite _sequence = new(AudioCompositeType.Sequence);
    private readonly AudioComposite _single = new(AudioCompositeType.Single);

    public UIAudioManager()
    {
        UpdateManager.Instance.AddHandle(Update);
        Button.AnyClicked += _ =>
        {
            if (ButtonSound != 0)
                _parallel.Play(ButtonSound);
        };
    }

    /// <summary>What every button sounds like. A window may play it as well: equal sounds that begin together are one.</summary>
    public int ButtonSound { get; set; }

    /// <returns>For <see cref="AudioCompositeType.Parallel"/> an id of each sound, with which it can be stopped.</returns>
    public int[]? Play(AudioCompositeType type, params int[] audioIds)
    {
        switch (type)
        {
            case AudioCompositeType.Parallel:
                return _parallel.Play(audioIds);
            case AudioCompositeType.Sequence:
                _sequence.Play(audioIds);
                return null;
            case AudioCompositeType.Single:
                _single.Play(audioIds);
                return null;
            default:
                return null;
        }
    }

    public void PauseAll(bool pause)
    {
        _parallel.Pause(pause);
        _sequence.Pause(pause);
        _single.Pause(pause);
    }

    public void StopAll()
    {
        _parallel.Stop();
        _sequence.Stop();
        _single.Stop();
    }

    /// <summary>Ends the music.</summary>
    public void StopSingleNode() => _single.Stop();

    /// <param name="type">Null: sounds and music.</param>
    public void StopParallelNode(VoiceType? type = null) => _parallel.Stop(type);

    public void StopParallelAudioByGUID(int playId) => _parallel.StopByGUID(playId);

    private void Update()
    {
        _parallel.Update();
        _sequence.Update();
        _single.Update();
    }
}
