using Brevonet;

namespace Ternalis;

/// <summary>What rings sound like. Every hit in a row is a tone higher, and from the third on a bell rings with it.</summary>
internal static class RingSounds
{
    private const int HitsForBell = 3;

    public static void Play(params int[] sounds) => UIAudioManager.Instance.Play(AudioCompositeType.Parallel, sounds);

    public static void PlayHit(int hitsInARow)
    {
        Play(AudioParams.AUDIO_RingHit, ComboTones.Of(Math.Max(1, hitsInARow)));
        if (hitsInARow >= HitsForBell)
            Play(AudioParams.AUDIO_RingBell);
    }
}
