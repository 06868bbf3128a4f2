namespace Ternalis;

/// <summary>Sounds of the rings. Each consecutive hit plays a higher note, from the third on together with a bell.</summary>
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
