namespace Brevonet;

public enum AudioActionType
{
    Once = 1,
    Loop = 2,

    /// <summary>Once, fading in and out.</summary>
    Fade = 3,

    /// <summary>Repeatedly, fading in and out at each repetition.</summary>
    LoopFade = 4,
}
