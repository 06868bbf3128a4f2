namespace Ternalis;

/// <summary>What happens around the win streak.</summary>
public enum ContinuousReportType
{
    OpenMenu,
    ShowUI,
    Enter,
    MaxCount,
    Reward,
}
