/*
 * Plays the sound of a hit, its tone chosen by the hits in a row, with a bell from the third on.
 */
namespace Ternalis;

internal static class RingSounds
{
    private const int HitsForBell = 3;

    public static void PlayHit(int hitsInARow)
    {
        Sounds.Play(AudioParams.AUDIO_RingHit, ComboTones.Of(Math.Max(1, hitsInARow)));
        if (hitsInARow >= HitsForBell)
            Sounds.Play(AudioParams.AUDIO_RingBell);
    }
}
