/*
 * Wraps one engine voice as a component, so that a sound belongs to a node and stops when it is
 * removed. Until Play is called there is no voice, and the properties return defaults.
 */
using Diorama.Scenes;
using Diorama.Sounds;

namespace Brevonet;

public sealed class AudioSource : Component
{
    private Voice? _voice;

    public bool IsInSpace { get; init; } // makes distance and direction audible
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

    /// <summary>
    /// True before the first Play as well, since a missing voice counts as over.
    /// </summary>
    public bool IsOver => _voice?.IsAlive != true;

    public float Time => _voice?.Time ?? 0; // seconds from the start of the clip

    public float Volume => _voice?.Volume ?? 0;

    public void Play(SoundClip clip, float volume, bool loops, float from)
    {
        _voice?.Stop();
        _voice = Diorama.Sounds.Audio.Play(clip, volume, loops, from);
        if (IsInSpace)
            _voice.Source = Node;
        // Applies IsMuted, which the voice itself knows nothing of; a later change of IsMuted is
        // heard only after the next SetVolume.
        SetVolume(volume);
    }

    public void SetVolume(float volume)
    {
        if (_voice is not null)
            _voice.Volume = IsMuted ? 0 : volume;
    }

    protected override void OnRemoved() => _voice?.Stop();
}
