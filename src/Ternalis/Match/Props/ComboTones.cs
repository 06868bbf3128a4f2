namespace Ternalis;

internal static class ComboTones
{
    private const int Turning = 3; // the last notes, which long combos repeat

    private static readonly int[] Tones =
    [
        AudioParams.AUDIO_COMBO_01, AudioParams.AUDIO_COMBO_02, AudioParams.AUDIO_COMBO_03, AudioParams.AUDIO_COMBO_04, AudioParams.AUDIO_COMBO_05,
        AudioParams.AUDIO_COMBO_06, AudioParams.AUDIO_COMBO_07, AudioParams.AUDIO_COMBO_08, AudioParams.AUDIO_COMBO_09, AudioParams.AUDIO_COMBO_10,
    ];

    public static void Play(int combos) // the first step has no note
    {
        if (combos > 1)
            Sounds.Play(Of(combos - 1));
    }

    // 1 is the lowest note.
    public static int Of(int step) => Tones[step <= Tones.Length ? step - 1 : Tones.Length - Turning + (step - Tones.Length - 1) % Turning];
}
