namespace Ternalis;

/// <summary>How the plate with the slots looks.</summary>
public enum PanelLook
{
    Normal,
    Hard,

    /// <summary>Goes with the chosen background.</summary>
    Background,
}
