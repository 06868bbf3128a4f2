namespace Brevonet;

/// <summary>How a sound runs.</summary>
public enum AudioActionType
{
    Once = 1,
    Loop = 2,

    /// <summary>Once, swelling at its start and fading at its end.</summary>
    Fade = 3,

    /// <summary>Again and again, silent where it begins anew.</summary>
    LoopFade = 4,
}
