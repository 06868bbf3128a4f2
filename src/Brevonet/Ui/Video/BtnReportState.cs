namespace Brevonet;

/// <summary>How much analytics know of a button that is on the screen.</summary>
public enum BtnReportState
{
    None,
    Create,

    /// <summary>A video was ready for it.</summary>
    Ready,
}
