namespace Ternalis;

/// <summary>Looks of the slot row.</summary>
public enum PanelLook
{
    Normal,
    Hard,

    /// <summary>Matches the chosen background.</summary>
    Background,
}
