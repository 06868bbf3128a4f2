using Brevonet;

namespace Ternalis;

/// <summary>Sounds of the rings. Each consecutive hit plays a higher note, from the third on together with a bell.</summary>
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
