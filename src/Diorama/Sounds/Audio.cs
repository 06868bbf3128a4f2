#pragma warning disable // Signatures of the contract; the file is still to be filled.

namespace Diorama.Sounds;

public static class Audio
{
    public static Voice Play(SoundClip? clip, float volume = 1, bool loops = false, float from = 0) => throw new NotImplementedException();
    public static float Volume { get; set; } = default!;
    public static void StopAll() { }
}
