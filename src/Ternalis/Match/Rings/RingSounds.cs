using Brevonet;

namespace Ternalis;

/// <summary>What rings sound like. Every hit in a row is a tone higher, and from the third on a bell rings with it.</summary>
internal static class RingSounds
{
    private const int HitsForBell = 3;

    private static readonly int[] Tones =
    [
        AudioParams.AUDIO_COMBO_01, AudioParams.AUDIO_COMBO_02, AudioParams.AUDIO_COMBO_03,
        AudioParams.AUDIO_COMBO_04, AudioParams.AUDIO_COMBO_05, AudioParams.AUDIO_COMBO_06,
    ];

    public static void Play(params int[] sounds) => UIAudioManager.Instance.Play(AudioCompositeType.Parallel, sounds);

    public static void PlayHit(int hitsInARow)
    {
        Play(AudioParams.AUDIO_RingHit, Tones[Math.Clamp(hitsInARow, 1, Tones.Length) - 1]);
        if (hitsInARow >= HitsForBell)
            Play(AudioParams.AUDIO_RingBell);
    }
}
