namespace Brevonet;

public enum AudioActionType
{
    Once = 1,
    Loop = 2,
    Fade = 3, // once, fading in and out
    LoopFade = 4, // repeatedly, fading in and out each time
}
