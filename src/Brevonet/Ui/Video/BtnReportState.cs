namespace Brevonet;

/// <summary>What has been reported to analytics about a visible button.</summary>
public enum BtnReportState
{
    None,
    Create,

    /// <summary>A video was available.</summary>
    Ready,
}
