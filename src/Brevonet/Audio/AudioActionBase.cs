using Diorama;
using Diorama.Scenes;

namespace Brevonet;

/// <summary>One playing of one sound. What has no row or no clip ends at once, in silence.</summary>
/// <param name="root">Below it the sound has its place.</param>
public abstract class AudioActionBase(Node root, int audioId)
{
    private const float FadeTime = 1;

    private static readonly PerSession<int> LastId = new(() => 0);

    private readonly AudioData? _data = AudioManager.Instance.GetAudioData(audioId);
    private AudioSource? _source;
    private float _length;
    private float _start;
    private float _share = 1;
    private float _swelled;
    private bool _isFadingOut;
    private bool _isPaused;

    public event Action<AudioActionBase>? Ended;

    public int AudioId => audioId;

    /// <summary>The frame in which it was asked for.</summary>
    public long Birth { get; } = Clock.Frame;

    public VoiceType S_VoiceType => _data?.VoiceType ?? VoiceType.Sound;

    public bool IsOver { get; private set; }

    /// <summary>Swells in its first second and fades in its last, and when it is stopped.</summary>
    protected virtual bool Fades => false;

    protected virtual bool Loops => false;

    private int PlayId { get; } = NextId();

    /// <summary>What its place in the tree is called.</summary>
    private string Kind => (Fades, Loops) switch
    {
        (false, false) => "once",
        (false, true) => "loop",
        (true, false) => "fade",
        (true, true) => "loopFade",
    };

    private float End => _data!.EndTime > 0 ? _data.EndTime : _length;

    public static int NextId() => ++LastId.Value;

    /// <summary>Names this playing, for whoever wants to stop it.</summary>
    public int GetAudioGuid() => PlayId;

    /// <summary>Null until it can be heard.</summary>
    public AudioSource? GetAudioSource() => _source;

    public bool IsPlaying() => _source?.IsPlaying == true;

    /// <summary>Sounds within the call when the clip is loaded.</summary>
    public void Play() => Begin().Watch($"sound {audioId}");

    public void Pause(bool pause)
    {
        _isPaused = pause;
        if (_source is not null)
            _source.IsPaused = pause;
        OnPause(pause);
    }

    public void Mute(bool mute)
    {
        if (_source is not null)
            _source.IsMuted = mute;
    }

    /// <summary>A fading sound fades out. A second call ends it at once.</summary>
    public void Stop()
    {
        if (Fades && _source is not null && !_isFadingOut)
        {
            // One that still swells doesn't get louder first.
            _swelled = Swell(_source.Time);
            _isFadingOut = true;
        }
        else
        {
            Dispose();
        }
    }

    /// <summary>At once, without fading.</summary>
    public void Dispose()
    {
        if (IsOver)
            return;
        IsOver = true;
        OnDispose();
        AudioSourceHelper.DestroyAudioSource(_source);
        if (_source is not null)
            MsgDispatcher.SendMessage(GlobalEventType.AudioPlayEnd, PlayId, audioId);
        Guard.Raise(Ended, this);
    }

    public float GetSettingVolume() => S_VoiceType == VoiceType.Music ? GlobalData.MusicGameVolume : GlobalData.SoundGameVolume;

    /// <summary>The sound's own loudness beside the player's two volumes.</summary>
    protected float Vol => _data is { Vol: > 0 } row ? row.Vol : 1;

    /// <summary>The player has changed one of his two volumes.</summary>
    public virtual void RefreshAudioVolume(VoiceType type, float volume)
    {
        if (type == S_VoiceType)
            _source?.SetVolume(Volume);
    }

    protected virtual void OnPause(bool pause) { }

    protected virtual void OnDispose() { }

    /// <summary>Just before the clip sounds.</summary>
    /// <returns>False when somebody else lets it be heard: then the clip only keeps the time.</returns>
    protected virtual bool OnPlay(AudioData row) => true;

    internal void Update()
    {
        // A paused sound that was stopped goes on fading, or the music that waits for its end would never begin.
        if (_source is null || (_isPaused && !_isFadingOut))
            return;
        if (_isFadingOut)
            _share -= Clock.RealDelta / FadeTime;
        if (_share <= 0 || !_source.IsAlive || _source.IsOver || (!Loops && _source.Time >= End))
            Dispose();
        else
            _source.SetVolume(Volume);
    }

    private float Volume => Vol * GetSettingVolume() * _share * (!Fades ? 1 : _isFadingOut ? _swelled : Swell(_source?.Time ?? _start));

    private async Task Begin()
    {
        AudioManager.Instance.Follow(this);
        var clip = _data is null ? null : await AudioSourceHelper.LoadAudioClip(_data.ResPath);
        if (IsOver)
            return;
        var source = clip is null ? null : AudioSourceHelper.CreateAudioSource(root, $"{Kind}_{PlayId}", _data!.Atype == AudioMode.A3D);
        if (source is null)
        {
            Dispose();
            return;
        }

        (_source, _length, _start) = (source, clip!.Length, _data!.StartTime);
        source.IsMuted = !OnPlay(_data);
        source.Play(clip, Fades ? 0 : Volume, Loops, _start);
        source.IsPaused = _isPaused;
        MsgDispatcher.SendMessage(GlobalEventType.AudioPlayStart, PlayId, audioId);
    }

    /// <summary>Rises in the first second and falls in the last; a loop begins anew at the clip's start.</summary>
    private float Swell(float time)
    {
        if (time < _start)
            _start = 0;
        return Math.Clamp(Math.Min(time - _start, End - time) / FadeTime, 0, 1);
    }
}
