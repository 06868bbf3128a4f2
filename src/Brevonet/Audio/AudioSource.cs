using Diorama.Scenes;
using Diorama.Sounds;

namespace Brevonet;

/// <summary>Plays a clip at its node's position. Removing the node ends the sound.</summary>
public sealed class AudioSource : Component
{
    private Voice? _voice;

    /// <summary>Makes distance and direction audible.</summary>
    public bool IsInSpace { get; init; }

    /// <summary>Silences the clip without stopping it.</summary>
    public bool IsMuted { get; set; }

    public bool IsPaused
    {
        get => _voice?.IsPaused == true;
        set
        {
            if (_voice is not null)
                _voice.IsPaused = value;
        }
    }

    public bool IsPlaying => _voice?.IsPlaying == true;

    public bool IsOver => _voice?.IsAlive != true;

    /// <summary>Seconds from the start of the clip.</summary>
    public float Time => _voice?.Time ?? 0;

    public float Volume => _voice?.Volume ?? 0;

    public void Play(SoundClip clip, float volume, bool loops, float from)
    {
        _voice?.Stop();
        _voice = Diorama.Sounds.Audio.Play(clip, volume, loops, from);
        if (IsInSpace)
            _voice.Source = Node;
        SetVolume(volume);
    }

    public void SetVolume(float volume)
    {
        if (_voice is not null)
            _voice.Volume = IsMuted ? 0 : volume;
    }

    protected override void OnRemoved() => _voice?.Stop();
}
