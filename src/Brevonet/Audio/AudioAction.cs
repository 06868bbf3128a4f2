using Diorama;
using Diorama.Sounds;

namespace Brevonet;

/// <summary>One playing of one sound. What has no row or no clip ends at once, in silence.</summary>
internal sealed class AudioAction
{
    private const float FadeTime = 1;

    private static readonly PerSession<int> LastId = new(() => 0);

    private readonly AudioData? _data;
    private readonly AudioActionType _type;
    private SoundClip? _clip;
    private Voice? _voice;
    private float _start;
    private float _share = 1;
    private bool _isFadingOut;
    private bool _isPaused;

    /// <param name="loops">False: it comes to an end whatever its row says.</param>
    public AudioAction(int audioId, bool loops)
    {
        AudioId = audioId;
        _data = AudioManager.Instance.GetAudioData(audioId);
        _type = _data?.Ptype ?? AudioActionType.Once;
        if (!loops && _type == AudioActionType.Loop)
            _type = AudioActionType.Once;
    }

    public event Action<AudioAction>? Ended;

    public int PlayId { get; } = ++LastId.Value;
    public int AudioId { get; }

    /// <summary>The frame in which it was asked for.</summary>
    public long Birth { get; } = Clock.Frame;

    public VoiceType VoiceType => _data?.VoiceType ?? VoiceType.Sound;
    public bool IsOver { get; private set; }

    private bool Fades => _type is AudioActionType.Fade or AudioActionType.LoopFade;
    private bool Loops => _type is AudioActionType.Loop or AudioActionType.LoopFade;
    private float End => _data!.EndTime > 0 ? _data.EndTime : _clip!.Length;

    /// <summary>Sounds within the call when the clip is loaded.</summary>
    public void Play()
    {
        if (_data is null)
            Finish();
        else
            ResLoadHelper.LoadAssetNow(_data.ResPath, info => Begin(info.mainObject as SoundClip));
    }

    public void Pause(bool pause)
    {
        _isPaused = pause;
        if (_voice is not null)
            _voice.IsPaused = pause;
    }

    /// <summary>A sound that fades takes its time, unless it is told twice.</summary>
    public void Stop()
    {
        if (Fades && _voice is not null && !_isFadingOut)
            _isFadingOut = true;
        else
            Finish();
    }

    /// <summary>Call it once a frame.</summary>
    public void Update()
    {
        // A paused sound that was stopped goes on fading, or the music that waits for its end would never begin.
        if (_voice is null || (_isPaused && !_isFadingOut))
            return;
        if (_isFadingOut)
            _share -= Clock.RealDelta / FadeTime;
        if (_share <= 0 || !_voice.IsAlive || (!Loops && _voice.Time >= End))
            Finish();
        else
            _voice.Volume = Volume;
    }

    private float Volume
    {
        get
        {
            var own = _data!.Vol > 0 ? _data.Vol : 1;
            return own * AudioManager.VolumeOf(VoiceType) * _share * (Fades ? Swell(_voice?.Time ?? _start) : 1);
        }
    }

    private void Begin(SoundClip? clip)
    {
        if (IsOver)
            return;
        if (clip is null)
        {
            Finish();
            return;
        }

        _clip = clip;
        _start = _data!.StartTime;
        _voice = Audio.Play(clip, Volume, Loops, _start);
        _voice.IsPaused = _isPaused;
        MsgDispatcher.SendMessage(GlobalEventType.AudioPlayStart, PlayId, AudioId);
    }

    /// <summary>Rises in the first second and falls in the last; a loop begins anew at the clip's start.</summary>
    private float Swell(float time)
    {
        if (time < _start)
            _start = 0;
        return Math.Clamp(Math.Min(time - _start, End - time) / FadeTime, 0, 1);
    }

    private void Finish()
    {
        if (IsOver)
            return;
        IsOver = true;
        _voice?.Stop();
        if (_voice is not null)
            MsgDispatcher.SendMessage(GlobalEventType.AudioPlayEnd, PlayId, AudioId);
        Guard.Raise(Ended, this);
    }
}
