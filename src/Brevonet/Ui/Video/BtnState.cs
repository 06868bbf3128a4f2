namespace Brevonet;

/// <summary>Whether a video button can play.</summary>
public enum BtnState
{
    Hide,

    /// <summary>Visible, but no video is available.</summary>
    ActiveNotClick,

    Active,
}
