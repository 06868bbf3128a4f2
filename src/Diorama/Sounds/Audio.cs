using Diorama.Scenes;

namespace Diorama.Sounds;

public static class Audio
{
    public const int Rate = SoundSamples.Rate; // samples a second

    private static Mixer Mixer => Session.Current.Sounds;

    public static float Volume { get => Mixer.Volume; set => Mixer.Volume = value; }

    // Voices with a source are heard from here. Null: the first camera.
    public static Node? Listener { get => Mixer.Listener; set => Mixer.Listener = value; }

    // Without a clip, the voice is silent and ends in the next frame. The start is in seconds.
    public static Voice Play(SoundClip? clip, float volume = 1, bool loops = false, float from = 0) => Mixer.Play(clip, volume, loops, from);

    // Headless: fills the buffer with the stereo samples that a sound device would play next. Waits for decoding.
    public static void Record(Span<float> output) => Mixer.Record(output);

    public static void StopAll() => Mixer.StopAll();
}
