using Diorama.Scenes;

namespace Diorama.Sounds;

public static class Audio
{
    public const int Rate = SoundSamples.Rate;

    private static Mixer Mixer => Session.Current.Sounds;

    /// <summary>The master volume. Each voice also has its own.</summary>
    public static float Volume { get => Mixer.Volume; set => Mixer.Volume = value; }

    /// <summary>The listener's position for voices with a <see cref="Voice.Source"/>. Null: the first camera.</summary>
    public static Node? Listener { get => Mixer.Listener; set => Mixer.Listener = value; }

    /// <param name="clip">Null: a silent voice that ends in the next frame.</param>
    /// <param name="from">Start position in seconds.</param>
    public static Voice Play(SoundClip? clip, float volume = 1, bool loops = false, float from = 0) => Mixer.Play(clip, volume, loops, from);

    /// <summary>Headless: fills the buffer with what a sound device would play next: stereo samples at <see cref="Rate"/>. Waits for decoding.</summary>
    public static void Record(Span<float> output) => Mixer.Record(output);

    public static void StopAll() => Mixer.StopAll();
}
