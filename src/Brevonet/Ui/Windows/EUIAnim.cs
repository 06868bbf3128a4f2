namespace Brevonet;

/// <summary>The animation with which a window opens or closes.</summary>
public enum EUIAnim
{
    None,
    FadeIn,
    FadeOut,
    ScaleIn,
    ScaleOut,

    /// <summary>Uses <see cref="BaseUI.OpenAnimCustomize"/> and <see cref="BaseUI.CloseAnimCustomize"/>.</summary>
    Customize,
}
