using Diorama;
using Diorama.Scenes;

namespace Brevonet;

/// <summary>Plays one sound. Without a table row or a clip it ends at once, silently.</summary>
public abstract class AudioActionBase(Node root, int audioId)
{
    private const float FadeTime = 1;

    // Seconds in which music fades out, or in again, when the player switches to another program.
    private const float HushTime = 0.4f;

    private static readonly PerSession<int> LastId = new(() => 0);

    private readonly AudioData? _data = AudioManager.Instance.GetAudioData(audioId);
    private AudioSource? _source;
    private float _length;
    private float _start;
    private float _presence = 1;
    private float _fading = 1;
    private float _fadesFrom;
    private bool _isFadingOut;
    private bool _isPaused;
    private bool _isResting;

    public event Action<AudioActionBase>? Ended;

    public int AudioId => audioId;

    public long Birth { get; } = Clock.Frame;

    public VoiceType S_VoiceType => _data?.VoiceType ?? VoiceType.Sound;

    public bool IsOver { get; private set; }

    protected virtual bool Fades => false;

    protected virtual bool Loops => false;

    private int PlayId { get; } = NextId();

    // For the name of the sound's node.
    private string Kind => (Fades, Loops) switch
    {
        (false, false) => "once",
        (false, true) => "loop",
        (true, false) => "fade",
        (true, true) => "loopFade",
    };

    private bool IsWanted => !_isResting && (S_VoiceType != VoiceType.Music || AudioManager.HasListener);

    private float End => _data!.EndTime > 0 ? _data.EndTime : _length;

    public static int NextId() => ++LastId.Value;

    public int GetAudioGuid() => PlayId; // for stopping just this sound

    public AudioSource? GetAudioSource() => _source.OrNull();

    public bool IsPlaying() => _source?.IsPlaying == true;

    public void Play()
    {
        if (!_isResting)
        {
            Begin().Watch($"sound {audioId}");
            return;
        }
        (_isResting, _isPaused) = (false, false);
        MsgDispatcher.SendMessage(GlobalEventType.AudioPlayStart, PlayId, audioId);
    }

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

    public void Stop()
    {
        if (Fades && _source is not null && !_isFadingOut)
        {
            // Starts at the current volume, so that a sound that is still fading in doesn't get louder first.
            (_isFadingOut, _fadesFrom) = (true, Swell(_source.Time));
        }
        else
        {
            Dispose();
        }
    }

    /// <summary>Fades out and pauses until the next <see cref="Play"/>.</summary>
    public void Rest()
    {
        if (_source is null)
        {
            Dispose();
            return;
        }
        _isResting = true;
        MsgDispatcher.SendMessage(GlobalEventType.AudioPlayEnd, PlayId, audioId);
    }

    public void Dispose()
    {
        if (IsOver)
            return;
        IsOver = true;
        OnDispose();
        AudioSourceHelper.DestroyAudioSource(_source);
        if (_source is not null && !_isResting)
            MsgDispatcher.SendMessage(GlobalEventType.AudioPlayEnd, PlayId, audioId);
        Guard.Raise(Ended, this);
    }

    public float GetSettingVolume() => S_VoiceType == VoiceType.Music ? GlobalData.MusicGameVolume : GlobalData.SoundGameVolume;

    protected float Vol => _data is { Vol: > 0 } row ? row.Vol : 1;

    public virtual void RefreshAudioVolume(VoiceType type, float volume)
    {
        if (type == S_VoiceType)
            Sound();
    }

    protected virtual void OnPause(bool pause) { }

    protected virtual void OnDispose() { }

    /// <summary>Called just before the clip starts. False: something else plays the sound, and the clip only measures the time.</summary>
    protected virtual bool OnPlay(AudioData row) => true;

    internal void Update()
    {
        // A paused sound that was stopped must finish fading, because the next music waits for its end.
        if (_source is null || (_isPaused && !_isFadingOut))
            return;
        if (_isFadingOut)
            _fading -= Clock.RealDelta / FadeTime;
        _presence = Math.Clamp(_presence + Clock.RealDelta / (IsWanted ? HushTime : _isResting ? -FadeTime : -HushTime), 0, 1);
        if (_fading <= 0 || !_source.IsAlive || _source.IsOver || (!Loops && _source.Time >= End))
            Dispose();
        else
            Sound();
    }

    private float Volume => Vol * GetSettingVolume() * _presence * (_isFadingOut ? _fadesFrom * _fading : Swell(_source?.Time ?? _start));

    private void Sound()
    {
        if (_source is null)
            return;
        _source.SetVolume(Volume);
        // Silent music pauses, so that it resumes where it was.
        _source.IsPaused = _isPaused || (Loops && GetSettingVolume() * _presence == 0);
    }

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

        (_length, _start, _presence) = (clip!.Length, _data!.StartTime, IsWanted ? 1 : 0);
        source.IsMuted = !OnPlay(_data);
        source.Play(clip, Volume, Loops, _start);
        _source = source;
        Sound();
        MsgDispatcher.SendMessage(GlobalEventType.AudioPlayStart, PlayId, audioId);
    }

    // Fades in during the first second and out during the last; a loop restarts the clip.
    private float Swell(float time)
    {
        if (!Fades)
            return 1;
        if (time < _start)
            _start = 0;
        return Math.Clamp(Math.Min(time - _start, End - time) / FadeTime, 0, 1);
    }
}
