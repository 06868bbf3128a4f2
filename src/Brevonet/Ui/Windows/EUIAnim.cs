namespace Brevonet;

/// <summary>How a window comes and goes.</summary>
public enum EUIAnim
{
    None,
    FadeIn,
    FadeOut,
    ScaleIn,
    ScaleOut,

    /// <summary>The window's own: <see cref="BaseUI.OpenAnimCustomize"/> and <see cref="BaseUI.CloseAnimCustomize"/>.</summary>
    Customize,
}
