using Diorama.Scenes;

namespace Diorama.Sounds;

public static class Audio
{
    private static Mixer Mixer => Session.Current.Sounds;

    /// <summary>Of everything. Each voice has its own volume beside it.</summary>
    public static float Volume { get => Mixer.Volume; set => Mixer.Volume = value; }

    /// <summary>Whose ears hear the voices that have a <see cref="Voice.Source"/>. Null: the first camera's.</summary>
    public static Node? Listener { get => Mixer.Listener; set => Mixer.Listener = value; }

    /// <param name="clip">Null is silent and ends in the next frame.</param>
    /// <param name="from">Seconds from the clip's start.</param>
    public static Voice Play(SoundClip? clip, float volume = 1, bool loops = false, float from = 0) => Mixer.Play(clip, volume, loops, from);

    public static void StopAll() => Mixer.StopAll();
}
