namespace Brevonet;

public enum EUIAnim
{
    None,
    FadeIn,
    FadeOut,
    ScaleIn,
    ScaleOut,
    Customize, // OpenAnimCustomize and CloseAnimCustomize of the window
}
